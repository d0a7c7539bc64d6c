import type { ReactNode } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { useEntrance } from '@/platform/animation/useEntrance';
import { Modal } from '@/platform/modal/Modal';
import { palette } from './theme/theme';

const SLIDE_MS = 250;

export interface ModalHalfScreenProps {
  visible: boolean;
  /** The shopper pressed the backdrop or the system's back button. Closing is up to the owner. */
  onRequestClose: () => void;
  /** The sheet holds choices that a slip must not lose: neither backdrop nor back button closes it. */
  closesByButtonsOnly?: boolean;
  /** Half the window, unless given. */
  height?: number;
  /** The name by which a screen reader announces the sheet. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ModalHalfScreen({
  visible,
  onRequestClose,
  closesByButtonsOnly,
  children,
  ...props
}: ModalHalfScreenProps) {
  const window = useWindowDimensions();
  const height = props.height ?? window.height / 2;
  const { progress, isDrawn } = useEntrance(visible, SLIDE_MS);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  // A sheet that is leaving has had its answer: a second press must not give another.
  const untouchable = !visible && styles.leaving;

  return (
    <Modal
      aria-label={props.accessibilityLabel}
      transparent
      statusBarTranslucent
      visible={isDrawn}
      onRequestClose={onRequestClose}
      ignoresBackKey={closesByButtonsOnly}
    >
      <Animated.View style={[styles.backdrop, { opacity: progress }, untouchable]}>
        {closesByButtonsOnly ? null : (
          <Pressable role="button" aria-label="Dismiss" onPress={onRequestClose} style={styles.fill} />
        )}
      </Animated.View>
      <Animated.View
        style={[styles.sheet, props.style, { height, transform: [{ translateY }] }, untouchable]}
      >
        {children}
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  leaving: { pointerEvents: 'none' },
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: palette.background },
});
