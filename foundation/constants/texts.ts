/** The top bar's default title. */
export const SCREEN_TITLE = 'Davrin Olvesk';

export const FOR_YOU_SCREEN_PATH_NAME = 'for-you';

/** The system's error message once the user has denied the app the use of biometry. */
export const FaceIdDeniedMessage =
  'Error Domain=com.apple.LocalAuthentication Code=-6 "User has denied the use of biometry for this app."';

/** The kinds of masked text input. */
export const TEXT_VARIABLES = { expDate: 'expDate', phoneNumber: 'phoneNumber', cvv: 'cvv' } as const;
