import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';
import { os } from '@/platform/device/device';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Overlays } from '@/platform/navigation/views/Overlays';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { SystemEdges } from '@/platform/window/SystemEdges';
import { useDialog } from './dialogs';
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

/**
 * Android shows a modal wherever the shopper has gone meanwhile; iOS waits until its screen is back. Android also ignores
 * the two "translucent" props, and lets every modal run under its bars and the keyboard.
 */
function AndroidModal({ visible = true, children, ...props }: ModalProps) {
  const { top, bottom } = getRootInsets();
  const isShown = useIsInView() && visible;
  const dialog = useDialog(isShown);
  return (
    <NativeModal {...props} visible={isShown}>
      <SystemEdges
        top={props.statusBarTranslucent ? 0 : top}
        bottom={props.navigationBarTranslucent ? 0 : bottom}
      >
        {children}
      </SystemEdges>
      <View style={[styles.overlays, { top, bottom }]}>
        <Overlays dialog={dialog} />
      </View>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  overlays: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});

export const SystemModal = os === 'ios' ? IosModal : AndroidModal;
