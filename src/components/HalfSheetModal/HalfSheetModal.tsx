/*
 * Draws a bottom sheet with a close button above content that fades and rises into place. The
 * owner holds the visibility: the close button, the backdrop and the sheet's own close request all
 * lead to onCloseModal. A change of isVisible reaches both BottomSheet and SettlingContent, which
 * runs its fade beside the sheet's motion.
 */
import { memo, type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

const HALF_SHEET_MODAL_HEADER_HEIGHT = 66;
const HALF_SHEET_MODAL_FOOTER_INDENT = isIos ? 40 : 30;

/**
 * The delay comes before the fade, so content is fully drawn 1050 ms after isVisible turns on.
 * Leaving has no delay.
 */
const FADE_IN = { toValue: 1, duration: 850, delay: 200, useNativeDriver: true };
const FADE_OUT = { toValue: 0, duration: 100, useNativeDriver: true };

export interface HalfSheetModalProps
  extends Pick<BottomSheetProps, 'isVisible' | 'accessibilityLabel' | 'onModalHide' | 'children'> {
  /** The sheet stays until its owner turns `isVisible` off. */
  onCloseModal?: () => void;
  closeOnBackdrop?: boolean;
  /**
   * Styles the sheet itself, not the fading view inside it, and wins over the sheet's own style
   * where both set a property.
   */
  mainContentStyles?: StyleProp<ViewStyle>;
}

function SettlingContent({ isVisible, children }: { isVisible?: boolean; children: ReactNode }) {
  const opacity = useAnimatedValue(0);

  // The cleanup stops the running fade before the next one starts, so a sheet closed midway fades
  // out from the opacity it had reached.
  useEffect(() => {
    const fade = Animated.timing(opacity, isVisible ? FADE_IN : FADE_OUT);
    fade.start();
    return () => fade.stop();
  }, [opacity, isVisible]);

  // Position is derived from opacity, so one animation drives both: at 0.5 the content sits 5
  // points low, at 1 it is in place.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View style={[styles.content, { opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

export const HalfSheetModal = memo(function HalfSheetModal({
  onCloseModal,
  closeOnBackdrop = true,
  mainContentStyles,
  children,
  ...sheet
}: HalfSheetModalProps) {
  return (
    <BottomSheet
      {...sheet}
      style={[styles.sheet, mainContentStyles]}
      onRequestClose={onCloseModal}
      onBackdropPress={closeOnBackdrop ? onCloseModal : undefined}
      header={
        <View style={styles.header}>
          <CloseIconButton style={styles.close} onPress={() => onCloseModal?.()} />
        </View>
      }
    >
      <SettlingContent isVisible={sheet.isVisible}>{children}</SettlingContent>
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  sheet: {
    minHeight: 250,
    maxHeight: '94%',
    alignItems: 'center',
    paddingBottom: HALF_SHEET_MODAL_FOOTER_INDENT,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  header: {
    width: SCREEN_WIDTH,
    height: HALF_SHEET_MODAL_HEADER_HEIGHT,
    alignSelf: 'center',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  close: { width: 56, height: 56 },
  content: { maxWidth: '100%', flexShrink: 1 },
});
