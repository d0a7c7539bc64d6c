/*
 * Words the delivery verdict for one variant and one zip code. Three cases are tried in order:
 * something is still missing, the variant is not eligible, the variant is eligible. The zip link
 * appears in all three, while the info button is left out of the refusal. The component holds no
 * state: presses go to the callbacks, and the facts come from the parent.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { type DeliveryFacts, getDeliveryTitle, isEligible } from './deliveryVerdict';

const texts = keys.sddNdd.pdp;

interface Props {
  zipCode?: string;
  /** A variant has been chosen, whether its record has come or not. */
  isChosen: boolean;
  /**
   * Undefined until the record has come, even when `isChosen` is true.
   */
  variant?: DeliveryFacts;
  isNDD: boolean;
  onPressZipCode: () => void;
  onPressInfo: () => void;
}

/** VoiceOver finds no control within a text but its words, so the button stands beside it. */
const WithInfo = ({ onPressInfo, children }: PropsWithChildren<Pick<Props, 'onPressInfo'>>) => (
  <View style={styles.row}>
    <BalancedText style={[styles.line, styles.beside]}>{children}</BalancedText>
    <IconButton
      source={assetsImages.exclamationMarkRound}
      label={string(keys.accessibilityLabels.sddInfoTooltip)}
      hitSlop={HIT_SLOP}
      onPress={onPressInfo}
      iconStyle={styles.infoIcon}
    />
  </View>
);

/** The verdict as one flowing sentence, with the zip code as a link in it. */
export function DeliveryLine({ zipCode, isChosen, variant, isNDD, onPressZipCode, onPressInfo }: Props) {
  const deliveryTitle = getDeliveryTitle(isNDD);
  const title = <Text style={styles.title}>{deliveryTitle}</Text>;
  const zipLink = (
    <InlineLink
      role="button"
      aria-label={string(keys.accessibilityLabels.editSddZipCode)}
      onPress={onPressZipCode}
    >
      {zipCode || string(texts.selectZipCode)}
    </InlineLink>
  );

  // This must come before the eligibility check, so that a record still loading is not called
  // ineligible. The prompt to pick a size is dropped once a variant is chosen: chosen but loading,
  // with 10001, reads "Same Day Delivery to zip code 10001".
  if (!variant || !zipCode) {
    return (
      <WithInfo onPressInfo={onPressInfo}>
        {title}
        {`  ${isChosen ? '' : `${string(texts.selectSize.start)} `}${string(texts.selectSize.end)}`}
        {zipLink}
      </WithInfo>
    );
  }

  if (!isEligible(variant)) {
    return (
      <BalancedText style={styles.line}>
        {`${string(texts.notEligible.start)} ${string(texts.notEligible.end)}`}
        {zipLink}
      </BalancedText>
    );
  }

  // The cut-off time belongs to same-day delivery. For next-day delivery this is false, which
  // React draws as nothing, so the sentence ends at the zip code. With "2:00 PM" it goes on "if
  // ordered by 2:00 PM".
  const time = !isNDD && variant.c_cutOffTime;
  return (
    <WithInfo onPressInfo={onPressInfo}>
      {title} {string(texts.eligible.start, { sddNddtitle: deliveryTitle })}
      {zipLink}
      {time && `${string(texts.eligible.middle)} ${string(texts.eligible.end, { time })}`}
    </WithInfo>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 18, color: palette.textPrimary },
  beside: { flexShrink: 1 },
  title: { fontFamily: fontTextMedium },
  infoIcon: { width: 12, height: 12 },
});
