/*
 * Draws a checkbox beside the subscribe text, followed by the account privacy policy when the
 * store has one. It keeps no state: a press reports the opposite of the current value, and the
 * mark changes once the parent passes that value back.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useAppSelector } from '@/state/hooks';
import { getAccountPrivacyPolicy } from '@/state/selectors/product';

interface SubscribeRowProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

export function SubscribeRow({ checked, onChange }: SubscribeRowProps) {
  // Read from the store, so the row redraws when the text changes. An empty or missing policy
  // drops the line break along with it.
  const privacyPolicy = useAppSelector(getAccountPrivacyPolicy);

  // The box takes the presses, widened by HIT_SLOP; the text lies outside the Pressable and has no
  // press handler.
  return (
    <View style={styles.row}>
      <Pressable
        role="checkbox"
        aria-label={string(keys.accessibilityLabels.subscribe)}
        aria-checked={checked}
        hitSlop={HIT_SLOP}
        onPress={() => onChange(!checked)}
        style={styles.box}
      >
        {checked ? (
          <Image
            source={assetsImages.checkboxCheckmark}
            resizeMode="contain"
            style={styles.mark}
            aria-hidden
          />
        ) : null}
      </Pressable>
      <Text style={styles.text}>
        {string(keys.joinNowForm.subscribe)}
        {privacyPolicy ? `\n${privacyPolicy}` : null}
      </Text>
    </View>
  );
}

/**
 * The text's flex of 1 makes it wrap in the width left beside the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  box: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.bordersPrimary,
  },
  mark: { width: 11, height: 11 },
  text: {
    flex: 1,
    fontFamily: fontText,
    fontSize: textSize.tiny,
    lineHeight: 14,
    color: palette.textPrimary,
  },
});
