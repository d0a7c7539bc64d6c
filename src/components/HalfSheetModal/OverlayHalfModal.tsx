/*
 * Draws a bottom sheet with an optional header, fading in unless told otherwise. Remaining props
 * are spread after the defaults for animationType and accessibilityLabel, so a caller can replace
 * those two, while the style, header and close handlers come after the spread and stay as set
 * here. Each way of closing only calls onCloseModal.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';

export interface OverlayHalfModalProps
  extends Omit<BottomSheetProps, 'style' | 'header' | 'onRequestClose' | 'onBackdropPress'> {
  /**
   * Takes the close button away too, as it sits in the header. Closing is then left to the sheet's
   * close request, and to the backdrop if closeOnBackdrop is set.
   */
  withoutHeader?: boolean;
  /**
   * Names the sheet for screen readers even when the header is not drawn. An empty title draws no
   * text.
   */
  headerTitle?: string;
  /**
   * Off when omitted, unlike in HalfSheetModal.
   */
  closeOnBackdrop?: boolean;
  /** The sheet stays until its owner turns `isVisible` off. */
  onCloseModal?: () => void;
  headerStyles?: StyleProp<ViewStyle>;
  headerTextStyles?: StyleProp<TextStyle>;
  /** Takes the place of the sheet's own shape. */
  overlayStyle?: StyleProp<ViewStyle>;
}

/** A small sheet for a short confirmation or choice. */
export const OverlayHalfModal = memo(function OverlayHalfModal({
  withoutHeader,
  headerTitle,
  closeOnBackdrop,
  onCloseModal,
  headerStyles,
  headerTextStyles,
  overlayStyle = styles.shape,
  children,
  ...sheet
}: OverlayHalfModalProps) {
  return (
    <BottomSheet
      accessibilityLabel={headerTitle}
      animationType="fade"
      {...sheet}
      style={[styles.sheet, overlayStyle]}
      onRequestClose={onCloseModal}
      onBackdropPress={closeOnBackdrop ? onCloseModal : undefined}
      header={
        !withoutHeader && (
          <View style={[styles.header, headerStyles]}>
            {!!headerTitle && (
              <BrandText role="heading" style={[styles.title, headerTextStyles]}>
                {headerTitle}
              </BrandText>
            )}
            <CloseIconButton hitSlop={HIT_SLOP} style={styles.close} onPress={() => onCloseModal?.()} />
          </View>
        )
      }
    >
      {children}
    </BottomSheet>
  );
});

/**
 * The close button is out of the flow, so the title is centred on the full width. The button
 * reaches 45 points in from the right (10 of offset, 20 of padding, 15 of icon), which the title's
 * margin of 55 clears.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: palette.systemBackgroundPrimary },
  shape: { width: SCREEN_WIDTH, height: 320 },
  header: { width: SCREEN_WIDTH, height: 80, alignItems: 'center', justifyContent: 'center' },
  title: {
    marginHorizontal: 55,
    fontSize: textSize.label,
    letterSpacing: 1,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  close: { position: 'absolute', right: 10, padding: 10 },
});
