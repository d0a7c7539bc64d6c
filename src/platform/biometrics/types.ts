/** Android does not say which sensor it will use, and reports "Biometrics". */
export type BiometryType = 'FaceID' | 'TouchID' | 'Biometrics';

export interface BiometricSensor {
  /** Nothing when the device has no sensor, or nobody is enrolled. */
  getType(): Promise<BiometryType | undefined>;
  /** True when the user passed, false when they cancelled; rejects with the system's error otherwise. */
  prompt(texts: { message: string; cancelText: string }): Promise<boolean>;
}
