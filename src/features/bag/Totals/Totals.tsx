import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Totals as TotalsList } from '@/qvcomponents/Totals/Totals';
import { useAppSelectorInView } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { totals } from './totalRows';

interface TotalsProps {
  style?: StyleProp<ViewStyle>;
  /** The last row is the order's total, not an estimate. */
  notEstimate?: boolean;
  isSmall?: boolean;
  isFreeGiftBoxing?: boolean;
}

/** The money rows of the current bag. */
export const Totals = memo(function Totals({ style, notEstimate, isSmall, isFreeGiftBoxing }: TotalsProps) {
  const cart = useAppSelectorInView(getCart);
  if (!cart?.id) return null;

  return (
    <View testID="totals" style={style}>
      <TotalsList totals={totals(cart, notEstimate, isSmall, isFreeGiftBoxing)} />
    </View>
  );
});
