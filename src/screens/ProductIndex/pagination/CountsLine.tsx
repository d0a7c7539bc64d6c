/*
 * Draws the "showing x of y" text for a page of products, centred in the secondary text colour.
 */
import { StyleSheet, Text } from 'react-native';
import type { ProductIndex } from '@/commerce/records/listing';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { getPaginationCountsInfo } from './paginationCounts';

export function CountsLine({ productIndexData }: { productIndexData: ProductIndex }) {
  const counts = getPaginationCountsInfo(productIndexData);
  // The text is empty when the page number or total is missing or zero, and then no empty line is
  // drawn.
  return counts ? <Text style={styles.counts}>{counts}</Text> : null;
}

const styles = StyleSheet.create({
  counts: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 16,
    textAlign: 'center',
    color: palette.textSecondary,
  },
});
