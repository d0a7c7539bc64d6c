import { type ReactNode, useEffect } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { useEntrance } from '@/platform/animation/useEntrance';
import { KeyboardFrame } from '@/platform/keyboard/KeyboardFrame';
import { Modal } from '@/platform/modal/Modal';
import { useLatest } from '@/platform/utils/useLatest';

const TRANSITION_MS = 300;

export interface BottomSheetProps {
  isVisible?: boolean;
  /** The sheet's name for screen readers. */
  accessibilityLabel?: string;
  animationType?: 'slide' | 'fade';
  /** The system's back button or gesture. Closing is up to the owner. */
  onRequestClose?: () => void;
  onBackdropPress?: () => void;
  /** The sheet has gone. */
  onModalHide?: () => void;
  backdropStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Has the button that closes the sheet. Without one, a screen reader finds such a button after the content. */
  header?: ReactNode;
  children?: ReactNode;
}

/**
 * What the backdrop is to a finger. It takes no touches, and so may lie over content: both phones press it directly for
 * their screen readers.
 */
const SpokenClose = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={string(keys.accessibilityLabels.closeModal)}
    onPress={onPress}
    onAccessibilityTap={onPress}
    style={styles.spokenClose}
  />
);

/** A panel at the bottom edge, over a dimmed backdrop and clear of the keyboard. Its content lives only while shown. */
export function BottomSheet({
  isVisible = false,
  animationType = 'slide',
  header,
  children,
  ...props
}: BottomSheetProps) {
  const { progress, isDrawn } = useEntrance(isVisible, TRANSITION_MS);
  const requestClose = () => isVisible && props.onRequestClose?.();
  const onModalHide = useLatest(props.onModalHide);

  useEffect(() => (isDrawn ? () => onModalHide.current?.() : undefined), [isDrawn, onModalHide]);

  if (!isDrawn) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [SCREEN_HEIGHT, 0] });
  const entrance = animationType === 'slide' ? { transform: [{ translateY }] } : { opacity: progress };

  return (
    <Modal
      transparent
      statusBarTranslucent
      aria-label={props.accessibilityLabel}
      onRequestClose={requestClose}
    >
      <Animated.View
        testID="sheet-backdrop"
        style={[styles.backdrop, props.backdropStyle, { opacity: progress }]}
        // Not a button: it would take the focus before the sheet's content.
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => isVisible && props.onBackdropPress?.()}
      />
      <KeyboardFrame style={styles.dock}>
        <Animated.View style={[props.style, entrance, !isVisible && styles.leaving]}>
          {header}
          {children}
          {!header && <SpokenClose onPress={requestClose} />}
        </Animated.View>
      </KeyboardFrame>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  dock: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', pointerEvents: 'box-none' },
  // TalkBack passes over what is only a few pixels high.
  spokenClose: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 20, pointerEvents: 'none' },
  // A second tap on a confirm button must not land while the sheet is on its way out.
  leaving: { pointerEvents: 'none' },
});
