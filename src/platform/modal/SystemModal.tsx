import { type ModalProps, Modal as NativeModal } from 'react-native';
import { os } from '@/platform/device/device';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { SystemEdges } from '@/platform/window/SystemEdges';
import { Presenter, useTurn } from './Presenter';

const LEAVING_MS = { none: 50, fade: 400, slide: 500 };

/** iOS never shows a modal that arrives while another one beside it is up or still leaving. So it waits. */
function IosModal({ visible = true, animationType = 'none', children, ...props }: ModalProps) {
  const hasTurn = useTurn(visible, LEAVING_MS[animationType]);
  return (
    <NativeModal {...props} animationType={animationType} visible={hasTurn}>
      <Presenter>{children}</Presenter>
    </NativeModal>
  );
}

/** Android itself ignores the two "translucent" props, and lets every modal run under its bars and the keyboard. */
function AndroidModal({ children, ...props }: ModalProps) {
  const { top, bottom } = getRootInsets();
  return (
    <NativeModal {...props}>
      <SystemEdges
        top={props.statusBarTranslucent ? 0 : top}
        bottom={props.navigationBarTranslucent ? 0 : bottom}
      >
        {children}
      </SystemEdges>
    </NativeModal>
  );
}

export const SystemModal = os === 'ios' ? IosModal : AndroidModal;
