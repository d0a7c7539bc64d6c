/*
 * Plays the part of a biometric sensor in the browser, with a dialog in place of the system's
 * prompt. The simulated system decides which sensor it is, and the button pressed decides the
 * outcome.
 */
import { AlertDialog } from '@/platform/alert/AlertDialog';
import { os } from '@/platform/device/device';
import { showDialog } from '@/platform/simulator/dialogs';
import { systemLook } from '@/platform/simulator/systemLook';
import type { BiometricSensor } from './types';

/**
 * Picked once, as the module loads, so that the reported type, the dialog's title and the drawing
 * belong to the same system.
 */
const sensor = (
  {
    ios: {
      type: 'FaceID',
      name: 'Face ID',
      drawing:
        'M3 8V6a3 3 0 0 1 3-3h2m8 0h2a3 3 0 0 1 3 3v2m0 8v2a3 3 0 0 1-3 3h-2m-8 0H6a3 3 0 0 1-3-3v-2M8 9v1.5M16 9v1.5M12 9v4h-1m-2.5 2.5q3.5 3 7 0',
    },
    android: {
      type: 'Biometrics',
      name: 'Fingerprint',
      drawing: 'M4 11a8 8 0 0 1 16 0v3M7 18v-7a5 5 0 0 1 10 0v7m-7 3V11a2 2 0 0 1 4 0v10m-2-9v5M4 14v2',
    },
  } as const
)[os];

const icon = (
  <svg aria-hidden="true" width={56} height={56} viewBox="0 0 24 24" style={{ alignSelf: 'center' }}>
    <path d={sensor.drawing} fill="none" stroke={systemLook.accent} strokeWidth={1.2} strokeLinecap="round" />
  </svg>
);

export const biometricSensor: BiometricSensor = {
  getType: async () => sensor.type,
  // Closing the dialog without a button counts as cancelling and gives false, like the cancel
  // button.
  prompt: ({ message, cancelText }) =>
    showDialog<boolean>((close) => (
      <AlertDialog
        title={sensor.name}
        message={message}
        icon={icon}
        buttons={[
          { text: cancelText, style: 'cancel', onPress: () => close(false) },
          { text: 'Authenticate', onPress: () => close(true) },
        ]}
        onDismiss={() => close(false)}
      />
    )),
};
