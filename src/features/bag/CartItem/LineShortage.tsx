import { StyleSheet } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { describeShortage } from './lineRules';
import { useLineStock } from './useLineStock';
import type { PickUpNotes } from './usePickUpNotes';

interface LineShortageProps extends Pick<PickUpNotes, 'storeShortage'> {
  item: CartItem;
}

/**
 * Says that less is left than the line asks for, which an order would be refused for. The basket names the product
 * alone, of which another line can be the one that is short.
 */
export function LineShortage({ item, storeShortage }: LineShortageProps) {
  const shortage = describeShortage(item, useLineStock(item)) ?? storeShortage;
  return shortage ? <AlertText style={styles.text}>{shortage}</AlertText> : null;
}

const styles = StyleSheet.create({
  text: fontStyle('small', {
    marginTop: 6,
    fontSize: textSize.label,
    lineHeight: 18,
    color: palette.textError,
  }),
});
