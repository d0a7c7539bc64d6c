import { Modal, type ModalProps } from 'react-native';
import { useIsInView } from '@/platform/navigation/InViewContext';

/** Like a phone's, it waits while its screen is out of view. */
export function SystemModal({ visible = true, ...props }: ModalProps) {
  const isInView = useIsInView();
  return <Modal {...props} visible={isInView && visible} />;
}
