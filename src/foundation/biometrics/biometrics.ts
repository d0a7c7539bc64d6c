import { keys, string } from '@/foundation/i18n/i18n';
import { biometricSensor } from '@/platform/biometrics/biometricSensor';

export type BiometryType = 'FaceID' | 'TouchID';

const CANCEL_TEXT = 'Cancel';

function enrolmentQuestion(type: BiometryType): string {
  const name = string(type === 'FaceID' ? keys.biometrics.faceID : keys.biometrics.touchID);
  return string(keys.biometrics.allowUseBiometrics, { type: name });
}

export const biometrics = {
  /** Android's unnamed sensor counts as Touch ID. */
  async isAvailable(): Promise<BiometryType | undefined> {
    const type = await biometricSensor.getType();
    return type === 'Biometrics' ? 'TouchID' : type;
  },

  /** True when the shopper passed the prompt; rejects when the prompt itself fails. */
  simplePrompt(type: BiometryType, promptMessage = enrolmentQuestion(type)): Promise<boolean> {
    return biometricSensor.prompt({ message: promptMessage, cancelText: CANCEL_TEXT });
  },
};
