/*
 * Draws a gift box icon, a text about the box or boxes, and a tooltip icon in one row. The count
 * chooses between two texts, and the explanation behind the icon is left to GiftBoxingTooltip.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { GiftBoxingTooltip } from './GiftBoxingTooltip';

interface GiftBoxingMessageProps {
  /**
   * Left out, it counts as 1. The text with a number starts at 2, so 1 or less gives the plain
   * one.
   */
  boxesCount?: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Says that an item comes in a gift box, or in how many. */
export function GiftBoxingMessage({ boxesCount = 1, containerStyles }: GiftBoxingMessageProps) {
  return (
    <View style={[styles.row, containerStyles]}>
      <Image source={assetsImages.giftBox} resizeMode="contain" style={styles.box} />
      <Text style={styles.text}>
        {boxesCount > 1
          ? string(keys.giftOptions.giftBoxAddedMultiple, { value: boxesCount })
          : string(keys.giftOptions.giftBoxAdded)}
      </Text>
      <GiftBoxingTooltip
        containerStyles={styles.tooltip}
        iconSource={assetsImages.exclamationMarkGrey}
        iconStyles={styles.tooltipIcon}
        tooltipHitSlop={HIT_SLOP}
      />
    </View>
  );
}

/**
 * The tooltip's icon is just 10 by 10, which is small for a finger, so HIT_SLOP is handed over
 * with it.
 */
const styles = StyleSheet.create({
  row: { marginTop: 15, flexDirection: 'row', alignItems: 'center' },
  box: { width: 12, height: 12, marginRight: 6 },
  text: fontStyle('small', { fontSize: textSize.fine }),
  tooltip: { width: 20, height: 10 },
  tooltipIcon: { width: 10, height: 10 },
});
