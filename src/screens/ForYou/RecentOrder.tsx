/*
 * Shows an order's pieces as a stacked deck, with the progress and the estimated delivery beneath.
 * `useDetailedOrder` completes the order first, and `useOrderSlides` then makes slides of its
 * items with the help of their products. The deck reports the slide in front, and that index
 * decides which piece the progress speaks of. Pressing a slide opens its product, and the button
 * opens the whole order.
 */
import { useQuery } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { StackedCarousel } from '@/features/engagement/carousels/StackedCarousel';
import type { CarouselOptions } from '@/features/engagement/carousels/types';
import { CardButton } from '@/features/forYou/cardParts';
import { isDeliveredBy, OrderDeliveryMethod } from '@/features/orders/deliveryMethods';
import { OrderProgress } from '@/features/orders/OrderCard/OrderProgress';
import { useDetailedOrder } from '@/features/orders/OrderCard/useDetailedOrder';
import { getStatusOfLines } from '@/features/orders/orderProgress';
import { formatDeliveryDate } from '@/features/orders/orderTexts';
import { storeStyles } from '@/features/stores/storeStyles';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { toOrderSummary } from '@/foundation/destinations/orders';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { sleep } from '@/foundation/utils/sleep';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { setRedirectAccountTabAction } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';
import { getNormalizedOrderItems } from './getNormalizedOrderItems';

const { BOPIS, SHIP } = OrderDeliveryMethod;

function useOrderSlides({ items }: OrderSummary) {
  // An item without a product number becomes an empty array, which `flatMap` removes: "a",
  // undefined and "b" give two ids.
  const ids = items?.flatMap(({ productId }) => productId || []) ?? [];
  // The ids are part of the key, so a different set of pieces is a query of its own. With no ids
  // nothing is requested.
  const { data: products } = useQuery({
    queryKey: ['products', ids],
    queryFn: () => commerceDataSource.fetchProducts(ids),
    enabled: ids.length > 0,
  });
  // Until the products arrive the slides carry the order's own pictures; they are built again once
  // `products` changes, and otherwise keep their identity from render to render.
  return useMemo(() => getNormalizedOrderItems(items, products), [items, products]);
}

interface Props {
  order: OrderSummary;
  contentColor?: string;
}

/** An order's pieces as a deck, over its progress. Its host keeps 20 clear at both sides. */
export function RecentOrder({ contentColor, ...props }: Props) {
  const order = useDetailedOrder(props.order);
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const dispatch = useAppDispatch();
  const slides = useOrderSlides(order);
  const [currentIndex, setCurrentIndex] = useState(0);
  // Undefined if the order has no items. The method then falls back to `SHIP`, and `compact` below
  // turns the missing piece into an empty list.
  const item = order.items?.[currentIndex];
  const method = item && isDeliveredBy(BOPIS, item) ? BOPIS : SHIP;
  const estimate = formatDeliveryDate(order.estimateDate);
  // The texts here need a definite colour, whereas the progress and the button are given
  // `contentColor` as it came, undefined included.
  const color = contentColor ?? palette.textPrimary;

  const options: CarouselOptions = useMemo(
    () => ({
      smallStacked: true,
      progressIndicator: 'None',
      useAnimatedEngagementScreen: true,
      // A slide's id is the product number, which an item may lack; pressing such a slide does
      // nothing.
      onPressItem: ({ id }) => id && navigator.open(...toProduct(id)),
    }),
    [navigator],
  );

  async function handleNavigateToOrder() {
    // The shopper can move on during this pause, so `hasLeft` is called after it. Checked earlier,
    // it would miss that, and the order would open over whatever they had gone to.
    await sleep(CTA_DEBOUNCE_TIMEOUT);
    if (hasLeft()) return;
    // Set before the order opens, and only once it is sure that the shopper is still here, so a
    // press that comes to nothing doesn't change the account tab.
    setRedirectAccountTabAction(dispatch, AccountTabId.Orders);
    await navigator.open(...toOrderSummary(order));
  }

  return (
    <>
      <StackedCarousel
        id="Recent Order Products"
        size="small"
        items={slides}
        options={options}
        onChangeSlide={setCurrentIndex}
        containerStyle={styles.deck}
      />
      <OrderProgress
        status={getStatusOfLines(order, compact([item]), method === BOPIS)}
        method={method}
        color={contentColor}
        wording={capitalizeWords}
      />
      <View style={styles.information}>
        <View style={styles.estimate}>
          <Text style={[storeStyles.text, styles.medium, { color }]}>
            {string(keys.order.estimatedDelivery)}
          </Text>
          {estimate ? <Text style={[storeStyles.text, { color }]}>{estimate}</Text> : null}
        </View>
        {order.orderId ? (
          <CardButton
            enableLoading
            text={string(keys.orderSummary.details.title)}
            color={contentColor}
            handleOnPress={handleNavigateToOrder}
            style={styles.button}
          />
        ) : null}
      </View>
    </>
  );
}

/**
 * The deck's margin of -20 cancels the host's padding of 20 and lets the slides run to both edges.
 * The two numbers have to change together.
 */
const styles = StyleSheet.create({
  deck: { marginHorizontal: -20, marginTop: 4, marginBottom: 28 },
  information: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24 },
  estimate: { flex: 1, gap: 2 },
  medium: { fontFamily: fontTextMedium },
  button: { width: 155 },
});
