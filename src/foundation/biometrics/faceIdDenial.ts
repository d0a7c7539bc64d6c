import { alert } from '@/platform/alert/alert';
import { FaceIdDeniedMessage } from '@/platform/biometrics/FaceIdDeniedMessage';

const ENABLE_FACE_ID = 'Please enable Face ID in your device settings for the QM app to use this feature.';

export const isFaceIdDenial = (error: unknown): boolean =>
  error instanceof Error && error.message.includes(FaceIdDeniedMessage);

/** The system asks for Face ID only once, so every later try needs these words. */
export const explainFaceIdDenial = (): void => alert('', ENABLE_FACE_ID);
