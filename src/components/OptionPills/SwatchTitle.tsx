/*
 * Draws a row with two ends: on the left the title, the chosen value and an error with its icon,
 * on the right whatever element the caller gives. It holds no state, so an error stays for as long
 * as the parent keeps `sizeError` on.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

interface Props {
  title?: string;
  /** The chosen value, after the title. */
  subtitle?: string;
  /** Replaces the title, the subtitle and the error. */
  leftElement?: ReactNode;
  /**
   * Drawn beside either form of the left side, a custom `leftElement` included.
   */
  rightElement?: ReactNode;
  /**
   * Needs no text of its own: when `optionSelectionError` is left out, the default message asks
   * for a size.
   */
  sizeError?: boolean;
  /** Shown while `sizeError` is on. The empty text shows no error. */
  optionSelectionError?: string;
}

/** The title row above an option selector. */
export function SwatchTitle({
  title,
  subtitle,
  leftElement,
  rightElement,
  sizeError,
  optionSelectionError = string(keys.pdp.selectSize),
}: Props) {
  // `??` falls back to the title block only for null or undefined. A `leftElement` of `false`, as
  // `condition && element` can give, counts as given and leaves the left side blank. The `!!`
  // turns an empty title into `false`, so that no bare string lands in a View.
  return (
    <View style={styles.row}>
      {leftElement ?? (
        <View style={styles.left}>
          {!!title && <Text style={styles.title}>{title}</Text>}
          {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
          {sizeError && optionSelectionError !== '' && (
            <View style={styles.error}>
              <Image source={assetsImages.alertIcon} resizeMode="contain" style={styles.errorIcon} />
              <AlertText style={styles.errorText}>{optionSelectionError}</AlertText>
            </View>
          )}
        </View>
      )}
      {rightElement}
    </View>
  );
}

/**
 * `flexShrink` on the left block and on the subtitle lets a long value give way instead of pushing
 * the right element out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    marginBottom: 10,
  },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    fontFamily: fontTextMedium,
    fontSize: textSize.label,
    lineHeight: 16,
    letterSpacing: 0.5,
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
  subtitle: {
    flexShrink: 1,
    fontFamily: fontText,
    fontSize: textSize.small,
    lineHeight: 16,
    color: palette.textPrimary,
  },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  errorIcon: { width: 10, height: 10 },
  errorText: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 16, color: palette.textError },
});
