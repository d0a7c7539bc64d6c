/** The system's error message once the user has denied the app the use of biometry. */
export const FaceIdDeniedMessage =
  'Error Domain=com.apple.LocalAuthentication Code=-6 "User has denied the use of biometry for this app."';
