/*
 * Shows the bag's total, read straight from the store, so the bar and the sheet that both draw it
 * agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { useAppSelector } from '@/state/hooks';
import { getTotal } from '@/state/selectors/cart';

export function EstimatedTotal() {
  // Anything falsy, a total of 0 included, draws no row at all.
  const total = useAppSelector(getTotal);
  if (!total) return null;

  // The outer accessible makes a screen reader take the words and the amount as one element.
  return (
    <View accessible style={styles.row}>
      <Text style={styles.text}>{string(keys.cart.total)}</Text>
      <Text testID="estimated-total" style={[styles.text, styles.amount]}>
        {getStringPrice(total)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginBottom: 14 },
  text: fontStyle('base', { fontFamily: fontTextMedium }),
  // At the right also where large text leaves no room beside the words.
  amount: { marginLeft: 'auto' },
});
