import type { StyleProp, ViewStyle } from 'react-native';

export type CameraStatus = 'READY' | 'NOT_AUTHORIZED';

/** The back camera's live view. It reads codes of every type for as long as it is mounted. */
export interface BarcodeCameraProps {
  /** Called again and again while a code is in sight. A UPC arrives as an EAN-13, led by a zero. */
  onBarCodeRead(text: string): void;
  onStatusChange(status: CameraStatus): void;
  style?: StyleProp<ViewStyle>;
}
