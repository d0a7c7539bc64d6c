/*
 * Shows a centred message that nothing was found, with a button below it to reset the filters if
 * the caller passes a handler for that.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n, translationKeys } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { buttonRadius } from '@/foundation/theme/styles/buttonStyles';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';

/**
 * These are keys; the texts are looked up at render, through i18n.string.
 */
const { noResults, resetFilters } = translationKeys.keldane.productIndex;

/**
 * Leave out onFilterReset where there is nothing to reset: the message then stands alone, and no
 * empty gap remains since the button is not rendered.
 */
export function GridNoResult({ onFilterReset }: { onFilterReset?: () => void }) {
  return (
    <View style={styles.block}>
      <BalancedText style={styles.message}>{i18n.string(noResults)}</BalancedText>
      {onFilterReset ? (
        <Pressable role="button" onPress={onFilterReset} style={styles.button}>
          <BrandText style={styles.label}>{i18n.string(resetFilters)}</BrandText>
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The button has a minimum height, not a fixed one, so a label that wraps or is enlarged can
 * stretch it.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 20, paddingTop: 16, paddingBottom: 40, paddingHorizontal: 20 },
  message: fontStyle('base', { textAlign: 'center' }),
  button: {
    width: 150,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
    borderRadius: buttonRadius,
  },
  label: { fontSize: textSize.small, letterSpacing: 1 },
});
