import { Modal } from 'react-native';
import { useIsInView } from '@/platform/navigation/InViewContext';
import type { SystemModalProps } from './types';

/** Like a phone's, a browser's modal waits while its screen is out of view. */
export function SystemModal({ visible = true, ...props }: SystemModalProps) {
  const isInView = useIsInView();
  return <Modal {...props} visible={isInView && visible} />;
}
