import { type ComponentType, Fragment, type PropsWithChildren, useDeferredValue } from 'react';
import { Animated, Modal as NativeModal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useEntrance } from '@/platform/animation/useEntrance';
import { os } from '@/platform/device/device';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Overlays } from '@/platform/navigation/views/Overlays';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { claimFocus } from '@/platform/scroll/useFieldInSight';
import { SystemEdges } from '@/platform/window/SystemEdges';
import { useDialog, useTopDialog } from './dialogs';
import { Presenter, useTurn } from './Presenter';
import type { SystemModalProps } from './types';

/** React Native's types leave out `Context`. */
interface ModalStatics {
  Context?: ComponentType<PropsWithChildren>;
  prototype: object;
}

/** A list knows by it of the list around it, and would take what lies in a modal for a part of that. */
const { Context: ListContextReset = Fragment }: ModalStatics = NativeModal;

/** How long a modal takes to come in: as long as the system's own. */
const ENTRANCE_MS = { none: 0, fade: 250, slide: 350 };

/** iOS puts up together what is drawn together, the inner first, and what comes later lies on top. So that waits. */
function Content({ children }: PropsWithChildren) {
  const isUp = useDeferredValue(true, false);
  return <Presenter isCovered={!isUp}>{children}</Presenter>;
}

/**
 * A view in the app's own window, above all that has been presented so far. So UIKit has one presenter, the navigator:
 * between two, a controller could be left behind, unseen, and take every touch.
 */
function IosModal({
  visible = true,
  animationType = 'none',
  transparent,
  onRequestClose,
  children,
}: SystemModalProps) {
  const isInView = useIsInView();
  const hasTurn = useTurn(visible);
  const { progress, isDrawn } = useEntrance(hasTurn, ENTRANCE_MS[animationType]);
  const dialog = useDialog(hasTurn && isInView);
  const isOnTop = useTopDialog() === dialog;
  const { height } = useWindowDimensions();
  if (!isDrawn) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const entrance = { none: undefined, fade: { opacity: progress }, slide: { transform: [{ translateY }] } };
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isOnTop}>
      <ListContextReset>
        <Animated.View
          // Whatever nothing takes here would reach the page below.
          onStartShouldSetResponder={() => true}
          onFocus={claimFocus}
          onAccessibilityEscape={onRequestClose}
          style={[
            styles.fill,
            !transparent && styles.opaque,
            entrance[animationType],
            !isInView && styles.away,
          ]}
        >
          <Content>{children}</Content>
        </Animated.View>
      </ListContextReset>
    </FullWindowOverlay>
  );
}

/** Android ignores the two "translucent" props, and lets every modal run under its bars and the keyboard. */
function AndroidModal({ visible = true, children, ...props }: SystemModalProps) {
  const { top, bottom } = getRootInsets();
  const isInView = useIsInView();
  const isShown = useTurn(visible) && isInView;
  const dialog = useDialog(isShown);
  return (
    <NativeModal {...props} visible={isShown}>
      <SystemEdges
        onFocus={claimFocus}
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
  fill: { flex: 1 },
  opaque: { backgroundColor: 'white' },
  away: { display: 'none' },
  overlays: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});

export const SystemModal = os === 'ios' ? IosModal : AndroidModal;
