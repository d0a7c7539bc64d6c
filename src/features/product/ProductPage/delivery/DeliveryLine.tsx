import { StyleSheet, Text } from 'react-native';
import { IconButton } from '@/components/IconButton/IconButton';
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
  variant?: DeliveryFacts;
  isNDD: boolean;
  onPressZipCode: () => void;
  onPressInfo: () => void;
}

/** The verdict as one flowing sentence, with the zip code as a link in it. */
export function DeliveryLine({ zipCode, isChosen, variant, isNDD, onPressZipCode, onPressInfo }: Props) {
  const deliveryTitle = getDeliveryTitle(isNDD);
  const title = <Text style={styles.title}>{deliveryTitle}</Text>;
  const zipLink = (
    <Text
      role="button"
      aria-label={string(keys.accessibilityLabels.editSddZipCode)}
      onPress={onPressZipCode}
      style={styles.link}
    >
      {zipCode || string(texts.selectZipCode)}
    </Text>
  );
  const info = (
    <IconButton
      source={assetsImages.exclamationMarkRound}
      label={string(keys.accessibilityLabels.sddInfoTooltip)}
      hitSlop={HIT_SLOP}
      onPress={onPressInfo}
      style={styles.info}
      iconStyle={styles.infoIcon}
    />
  );

  if (!variant || !zipCode) {
    return (
      <BalancedText style={styles.line}>
        {title}
        {`  ${isChosen ? '' : `${string(texts.selectSize.start)} `}${string(texts.selectSize.end)}`}
        {zipLink}
        {info}
      </BalancedText>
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

  const time = !isNDD && variant.c_cutOffTime;
  return (
    <BalancedText style={styles.line}>
      {title} {string(texts.eligible.start, { sddNddtitle: deliveryTitle })}
      {zipLink}
      {time && `${string(texts.eligible.middle)} ${string(texts.eligible.end, { time })}`}
      {info}
    </BalancedText>
  );
}

const styles = StyleSheet.create({
  line: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 18, color: palette.textPrimary },
  title: { fontFamily: fontTextMedium },
  link: { textDecorationLine: 'underline' },
  info: { paddingLeft: 8, transform: [{ translateY: 2 }] },
  infoIcon: { width: 12, height: 12 },
});
