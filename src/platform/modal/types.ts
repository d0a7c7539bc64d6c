import type { ModalProps } from 'react-native';

export interface SystemModalProps extends Omit<ModalProps, 'onRequestClose'> {
  /** The back key, or VoiceOver's gesture for it. */
  onRequestClose: () => void;
}
