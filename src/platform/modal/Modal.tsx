import { useEffect } from 'react';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { noteChange } from '@/platform/press/doubleTapGuard';
import { SystemModal } from './SystemModal';
import type { SystemModalProps } from './types';

interface ModalProps extends Omit<SystemModalProps, 'onRequestClose'> {
  /** The shopper pressed the back key, or a screen below should be seen. Closing is up to the owner. */
  onRequestClose?: () => void;
  /** The back key does nothing. */
  ignoresBackKey?: boolean;
}

export function Modal({ ignoresBackKey = false, onRequestClose, ...props }: ModalProps) {
  useNavigationEvent('uncover', () => {
    if (props.visible !== false) onRequestClose?.();
  });
  useEffect(() => {
    if (props.visible !== false) noteChange();
  }, [props.visible]);
  return <SystemModal {...props} onRequestClose={() => !ignoresBackKey && onRequestClose?.()} />;
}
