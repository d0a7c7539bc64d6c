/*
 * Shows the pictures of an order's items in a row of up to three slots. When there are more items,
 * the last slot is covered by a count. Where the brand allows it, a picture opens its product and
 * the count opens the whole order; elsewhere neither reacts to a press.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getProductVariantImage } from '@/commerce/products/getProductVariantImage';
import type { OrderSummary, OrderSummaryItem } from '@/commerce/records/orderHistory';
import { useOpenOrderedProduct } from '@/features/orders/useOpenOrderedProduct';
import { brandRules } from '@/foundation/brand/brandRules';
import { toOrderSummary } from '@/foundation/destinations/orders';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';

const MAX_IMAGES = 3;

interface PanelProps {
  label: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

/** A button on the main brand, and only a picture on the second. */
function Panel({ label, onPress, style, children }: PropsWithChildren<PanelProps>) {
  // The label is dropped along with the press handler, so a plain picture is not announced as a
  // button.
  if (!brandRules.opensProductsOfOrders) return <View style={style}>{children}</View>;
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={style}>
      {children}
    </Pressable>
  );
}

/** The first three items, with the number of further ones over the last. */
export function OrderImages({ order, orderItems }: { order: OrderSummary; orderItems: OrderSummaryItem[] }) {
  const navigator = useNavigator();
  const openProduct = useOpenOrderedProduct();
  // Items beyond the three slots: five items give 2, drawn as +2 over the third picture; three
  // give 0, which fills the row without a count; two give -1, and the slots stay at the start of
  // the row.
  const further = orderItems.length - MAX_IMAGES;
  // This return must stay below the hooks, which have to run in the same order on each render,
  // even when the items arrive later.
  if (orderItems.length === 0) return null;

  return (
    <View style={[styles.row, further >= 0 && styles.fullRow]}>
      {orderItems.slice(0, MAX_IMAGES).map(({ itemId, productId, image }, index) => (
        <View key={itemId} style={styles.slot}>
          <Panel
            label={string(keys.accessibilityLabels.orderProductImage)}
            onPress={() => openProduct(productId)}
            style={styles.fill}
          >
            <Image source={getProductVariantImage(image.uri)} contentFit="cover" style={styles.fill} />
          </Panel>
          {further > 0 && index === MAX_IMAGES - 1 && (
            <Panel
              label={string(keys.account.accountOrders.viewOrder)}
              onPress={() => void navigator.open(...toOrderSummary(order))}
              style={styles.more}
            >
              <Text style={styles.count}>{`+${further}`}</Text>
            </Panel>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * Three slots and two gaps ask for 3 × 108 + 2 × 6 = 336 points; on a narrower row flexShrink lets
 * the slots give way. The count is positioned absolutely over its slot, so it takes the presses
 * meant for the picture below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  fullRow: { justifyContent: 'space-between' },
  slot: { width: 108, height: 135, flexShrink: 1, backgroundColor: palette.imageBackground },
  fill: { flex: 1 },
  more: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(242, 243, 245, 0.65)',
  },
  count: fontStyle('large', { fontSize: textSize.heading }),
});
