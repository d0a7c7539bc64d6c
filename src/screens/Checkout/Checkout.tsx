/*
 * Draws the checkout screen and holds what its steps depend on: the payment lock, whether the bag
 * has been read, and whether the shopper is due back in the bag. These three go into the guard
 * hook, and the steps are mounted once the bag is read and the guard agrees; before the read a
 * spinner stands in their place. The hooks that watch the bag and the guest token end in the same
 * callback, which raises a flag that is not lowered again here. While a payment runs, a view
 * covers the screen and the header's back button does nothing.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { afLogCheckoutInitiated } from '@/analytics/attribution/AfLogEvents';
import { checkoutInitiationAnalyticsEvent, checkoutScreenViewEvent } from '@/analytics/events/checkout';
import { isGiftCardPayment } from '@/commerce/payments/amountDue';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { keys, string } from '@/foundation/i18n/i18n';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { isAndroid } from '@/foundation/utils/os';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useOnSessionEnd } from '@/framework/session/useOnSessionEnd';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { removePayment } from '@/state/cart/payments';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { getCart, getCartPayments } from '@/state/selectors/cart';
import { CheckoutContainer } from './CheckoutContainer';
import { useArrivedLines } from './useArrivedLines';
import { useBagPassedBy } from './useBagPassedBy';
import { useCheckoutGuard } from './useCheckoutGuard';
import { useGuestTokenWatch } from './useGuestTokenWatch';
import { usePaymentLock } from './usePaymentLock';
import { useWaysToPay } from './useWaysToPay';

/**
 * Chosen once as the module loads, so it stays the same for as long as the screen is open.
 */
const skipLoader = getBrandObject({ vevozadurodu: isAndroid, tamsel: false });

/** Once: coming back from a screen above does not start another checkout. */
function useCheckoutStartReports() {
  const store = useAppStore();
  const routePath = useRoutePath();

  const report = useEffectEvent(() => {
    const cart = getCart(store.getState());
    const customerId = getCustomerId(store.getState());
    void checkoutScreenViewEvent(cart, routePath, previousRoute.value, customerId);
    // Has to follow the event above, which still needs the old value; set earlier, the screen
    // would report itself as the place the shopper came from.
    previousRoute.value = routePath;
    // Without a basket id the screen view still counts, but no started checkout is reported.
    if (!cart?.id) return;
    checkoutInitiationAnalyticsEvent(cart.id, cart.total?.value.toString(), cart.itemCount, customerId);
    afLogCheckoutInitiated(cart);
  });
  useEffect(() => report(), []);
}

export function Checkout({ componentId }: ScreenProps) {
  const store = useAppStore();
  const closeScreen = useCloseScreen();
  const lock = usePaymentLock(componentId);
  const [isBagDue, setBagDue] = useState(false);
  // Keeps one identity across renders, so the hooks that take it do not see a new callback at
  // every redraw.
  const sendToBag = useCallback(() => setBagDue(true), []);
  const isBagRead = useBagPassedBy(sendToBag);
  const isPaying = Boolean(lock.running);
  const showsSteps = useCheckoutGuard({ lock, isBagRead, isBagDue });

  useCheckoutStartReports();
  useWaysToPay();
  useGuestTokenWatch(componentId, () => {
    lock.addNotice(string(keys.checkout.timedOut));
    sendToBag();
  });
  useArrivedLines(sendToBag, isPaying);
  useOnSessionEnd(() => Navigation.popToRoot(componentId));

  // The bag may change from here, and its payments would no longer fit the total. Gift cards leave with the steps.
  const backButtonHandler = () => {
    // Back must not take payments off the basket while one of them is being made.
    if (lock.running) return;
    // Reads the payments at the press, not at the last render. The removals are not awaited: the
    // screen closes at once, and a failed one is recorded without holding the shopper here.
    for (const payment of getCartPayments(store.getState()))
      if (!isGiftCardPayment(payment)) removePayment(store.dispatch, payment.id).catch(recordFailure);
    void closeScreen();
  };

  return (
    <>
      <ScreenWrapper
        componentId={componentId}
        skipLoader={skipLoader}
        screenTitle={string(keys.checkout.screenTitle)}
        scrollViewProps={{ contentContainerStyle: styles.content }}
        headerComponentProps={{ showBottomBorder: true, backButtonHandler }}
      >
        {!isBagRead && <PageSpinner style={styles.spinner} />}
        {isBagRead && showsSteps && <CheckoutContainer componentId={componentId} lock={lock} />}
      </ScreenWrapper>
      {/* Takes the touches: an edit now would change the order that is being paid for. */}
      {isPaying && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </>
  );
}

/**
 * `flexGrow` lets short content fill the height, which gives the spinner's `flex: 1` room to
 * spread into.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 }, spinner: { flex: 1 } });
