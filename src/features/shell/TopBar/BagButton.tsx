/*
 * Shows the bag with its item count and opens it at a press. The count is subscribed to and
 * renders the button again when it changes, while the cart is read from the store only at the
 * moment of the press. A cart that has an id is reported to analytics before the bag opens.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { cartCreationAnalyticsEvent, miniCartCheckoutClickAnalyticsEvent } from '@/analytics/events/bag';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { heightPercentage } from '@/foundation/theme/percentages';
import { useOpenBag } from '@/state/cart/useOpenBag';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getCart, getCartItemsCount } from '@/state/selectors/cart';
import { CountBadge } from './CountBadge';

/** Up to the search button on the left, and to the edge of the screen on the right. */
const FINGER = { top: 5, bottom: 5, left: 3, right: 20 };

/** The bag button of the app's own top bar. */
export function BagButton({ inverse }: { inverse?: boolean }) {
  const openBag = useOpenBag();
  // The store itself, not a selector: a change in the cart's total alone then renders nothing, and
  // the press still sees the newest state.
  const store = useAppStore();
  const count = useAppSelector(getCartItemsCount);

  const onPress = () => {
    const state = store.getState();
    const cart = getCart(state);
    // Without an id there is no cart to report, so both events are left out and the bag just
    // opens.
    if (cart?.id) {
      // A cart may lack a total. The event is then sent with `undefined` in its place.
      const total = cart.total?.value.toString();
      miniCartCheckoutClickAnalyticsEvent(cart.id, total, cart.itemCount, getCustomerId(state));
      void cartCreationAnalyticsEvent();
    }
    openBag();
  };

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.cart)}
      accessibilityValue={{ text: String(count) }}
      hitSlop={FINGER}
      onPress={onPress}
      style={styles.button}
    >
      <View>
        <Image
          source={inverse ? assetsImages.bagLight : assetsImages.bagHeaderIcon}
          resizeMode="contain"
          style={styles.icon}
        />
        <CountBadge count={count} inverse={inverse} />
      </View>
    </Pressable>
  );
}

/**
 * With FINGER around it, the 26 by 38 box takes touches over 3 + 26 + 20 = 49 by 5 + 38 + 5 = 48
 * points.
 */
const styles = StyleSheet.create({
  // Level with the search button beside it.
  button: {
    top: heightPercentage(0.5),
    width: 26,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 18, height: 17 },
});
