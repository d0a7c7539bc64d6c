/*
 * Draws one pressable pill: a label, with an optional colour dot before it and an optional count
 * after it. The pill keeps no selection of its own. A press hands `value` to `handlePressPill`,
 * and the parent answers by passing a new `isSelected`, which changes the border, the background
 * and the font. The caller's `style` comes last, so it wins over the small and the selected look.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type LayoutChangeEvent,
  Pressable,
  type Role,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export interface OptionPillButtonProps {
  title: string;
  value: string;
  handlePressPill: (value: string) => void;
  isSelected?: boolean;
  isDisabled?: boolean;
  /** Draws a dot in the colour that `value` names. */
  isColor?: boolean;
  /**
   * Drawn in brackets, so 12 shows as "(12)". A count of 0 draws nothing, and `renderCount` takes
   * its place whenever it is given.
   */
  count?: number;
  renderCount?: () => ReactNode;
  useSmallLayout?: boolean;
  onLayoutPill?: (event: LayoutChangeEvent) => void;
  accessibilityLabel?: string;
  /** A "radio" or a "checkbox" also tells a screen reader whether it is selected. */
  accessibilityRole?: Role;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the label. */
  children?: ReactNode;
}

function ColorDot({ color }: { color: string }) {
  // `multi` names no single colour, so it gets a picture. The caller passes `value` in lower case,
  // so "Multi" matches too.
  if (color === 'multi') return <Image source={assetsImages.multiColors} style={styles.dot} />;
  // The border usually repeats the fill. White gets a palette colour instead, so that the dot
  // keeps an edge on a light background.
  const borderColor = color === 'white' ? palette.buttonBorderSecondary : color;
  return <View style={[styles.dot, styles.plainDot, { backgroundColor: color, borderColor }]} />;
}

export function OptionPillButton({
  title,
  value,
  handlePressPill,
  isSelected = false,
  isDisabled,
  isColor,
  count,
  renderCount,
  useSmallLayout,
  onLayoutPill,
  accessibilityLabel,
  accessibilityRole = 'button',
  style,
  children,
}: OptionPillButtonProps) {
  // A plain button leaves `aria-checked` undefined and so announces no checked state, while a
  // radio or a checkbox passes false as well as true.
  const isCheckable = accessibilityRole === 'radio' || accessibilityRole === 'checkbox';

  return (
    <Pressable
      role={accessibilityRole}
      aria-label={accessibilityLabel}
      aria-checked={isCheckable ? isSelected : undefined}
      disabled={isDisabled}
      onPress={() => handlePressPill(value)}
      onLayout={onLayoutPill}
      style={[styles.pill, useSmallLayout && styles.smallPill, isSelected && styles.selectedPill, style]}
    >
      {isColor && <ColorDot color={value.toLowerCase()} />}
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{title}</Text>
      {renderCount ? renderCount() : !!count && <Text style={styles.count}>({count})</Text>}
      {children}
    </Pressable>
  );
}

/**
 * The dot's radius of 7 is half its side of 14, which makes it a circle.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 11,
    paddingHorizontal: 11,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  smallPill: { paddingVertical: 6, paddingHorizontal: 9 },
  selectedPill: { borderColor: palette.bordersPrimary, backgroundColor: palette.buttonPillSecondary },
  dot: { width: 14, height: 14, marginRight: 6, borderRadius: 7 },
  plainDot: { borderWidth: 1 },
  label: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 16,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  selectedLabel: { fontFamily: fontTextMedium, fontSize: textSize.body },
  count: { marginLeft: 4, fontFamily: fontText, fontSize: textSize.fine, color: palette.textSecondary },
});
