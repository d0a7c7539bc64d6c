import { useEffect, useRef } from 'react';
import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';
import { os } from '@/platform/device/device';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Overlays } from '@/platform/navigation/views/Overlays';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { SystemEdges } from '@/platform/window/SystemEdges';
import { useDialog } from './dialogs';
import { Presenter, useTurn } from './Presenter';

const LEAVING_MS = { none: 50, fade: 400, slide: 500 };

/** Longer than a modal takes to come up. */
const REFUSED_AFTER_MS = 2000;

/**
 * iOS refuses a modal, without a word, while it is still removing another or shows a sheet of its own. So one that has not
 * come up in time is asked for again. The function returned is to be told that it has.
 */
function useRefusal(isAsked: boolean, askAgain: () => void): () => void {
  const isInView = useIsInView();
  const isUp = useRef(false);

  useEffect(() => {
    if (!isAsked) isUp.current = false;
    if (!isAsked || !isInView) return;
    const timer = setTimeout(() => !isUp.current && askAgain(), REFUSED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isAsked, isInView, askAgain]);

  return () => {
    isUp.current = true;
  };
}

/** iOS never shows a modal that arrives while another one beside it is up or still leaving. So it waits. */
function IosModal({ visible = true, animationType = 'none', children, ...props }: ModalProps) {
  const { hasTurn, joinAgain } = useTurn(visible, LEAVING_MS[animationType]);
  const onShow = useRefusal(hasTurn, joinAgain);
  return (
    <NativeModal {...props} animationType={animationType} visible={hasTurn} onShow={onShow}>
      <Presenter>{children}</Presenter>
    </NativeModal>
  );
}

/**
 * Android shows a modal over any other, and wherever the shopper has gone meanwhile; here it waits, as on iOS. Android also
 * ignores the two "translucent" props, and lets every modal run under its bars and the keyboard.
 */
function AndroidModal({ visible = true, children, ...props }: ModalProps) {
  const { top, bottom } = getRootInsets();
  const isInView = useIsInView();
  const { hasTurn } = useTurn(isInView && visible, 0);
  const dialog = useDialog(hasTurn);
  return (
    <NativeModal {...props} visible={hasTurn}>
      <SystemEdges
        top={props.statusBarTranslucent ? 0 : top}
        bottom={props.navigationBarTranslucent ? 0 : bottom}
      >
        <Presenter>{children}</Presenter>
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
