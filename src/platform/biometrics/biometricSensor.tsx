/*
 * Lets the phone's own biometric sensor identify the user through expo-local-authentication. One
 * method tells which kind of sensor the app can count on, and the other shows the system's prompt
 * and turns its result into true, false or a thrown error.
 */
import * as LocalAuthentication from 'expo-local-authentication';
import { os } from '@/platform/device/device';
import { FaceIdDeniedMessage } from './FaceIdDeniedMessage';
import type { BiometricSensor } from './types';

/**
 * Errors by which a prompt ends without a verdict; they give false instead of an exception.
 */
const CANCELLATIONS = ['user_cancel', 'app_cancel', 'system_cancel', 'user_fallback'];

export const biometricSensor: BiometricSensor = {
  async getType() {
    if (!(await LocalAuthentication.isEnrolledAsync())) return undefined;
    if (os === 'android') return 'Biometrics';
    const sensors = await LocalAuthentication.supportedAuthenticationTypesAsync();
    // A device that lists both kinds counts as FaceID.
    return sensors.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async prompt({ message, cancelText }) {
    const result = await LocalAuthentication.authenticateAsync({
      promptMessage: message,
      cancelLabel: cancelText,
      disableDeviceFallback: true,
      fallbackLabel: '',
    });
    // A cancelled result has success false, so this one return serves both answers.
    if (result.success || CANCELLATIONS.includes(result.error)) return result.success;
    // With a sensor that was there a moment ago, this is the answer "Don't Allow".
    const isDenied = os === 'ios' && result.error === 'not_available';
    throw new Error(isDenied ? FaceIdDeniedMessage : result.error);
  },
};
