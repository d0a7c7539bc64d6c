/*
 * Draws one release as a cell of the calendar's grid: the card's image with the countdown over it,
 * in the colour of the card's own text. The column count is exported so that the list and the cell
 * width agree.
 */
import { StyleSheet, View } from 'react-native';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import { CountdownTimer } from '@/features/engagement/blocks/CountdownTimer';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { getTextColor, type Release } from './releases';

export const GRID_COLUMNS = 3;

export function GridItem({ item, imageOverlay }: Release) {
  return (
    <View style={styles.cell}>
      <Image source={cdnSwap(imageOverlay.source)?.uri} alt={item.title} style={StyleSheet.absoluteFill} />
      <CountdownTimer
        eventInfo={item.eventInfo}
        containerStyle={styles.countdown}
        textStyle={[styles.date, { color: getTextColor(imageOverlay) }]}
      />
    </View>
  );
}

/**
 * The margin of 1 on both sides makes up for the 2 taken off the width. On a screen 390 wide a
 * cell is 128 plus 2, so three fill the row exactly.
 */
const styles = StyleSheet.create({
  cell: { width: SCREEN_WIDTH / GRID_COLUMNS - 2, height: 186, margin: 1 },
  countdown: { height: 25, marginTop: 0, marginHorizontal: 9, justifyContent: 'flex-end' },
  date: { fontSize: textSize.name, lineHeight: 20 },
});
