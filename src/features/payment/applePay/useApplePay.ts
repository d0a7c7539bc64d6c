import { once } from 'es-toolkit/function/once';
import { useState } from 'react';
import { afLogCheckoutInitiated } from '@/analytics/attribution/AfLogEvents';
import { checkoutInitiationAnalyticsEvent } from '@/analytics/events/checkout';
import type { OrderPart } from '@/commerce/orders/orderParts';
import { describeOrderChanges } from '@/features/payment/describeOrderChanges';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { linking } from '@/platform/linking/linking';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { wallet } from '@/platform/vendors/wallet/wallet';
import { catchUpWithBasket, readBagAtRest } from '@/state/cart/changeBasket';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import {
  getAvailablePayments,
  getChangesElsewhere,
  getIsCartBopisOnly,
  getPaymentGitCard,
} from '@/state/selectors/cart';
import { useWalletCheck } from './useWalletCheck';

const WALLET_APP = 'wallet://';

export interface ApplePayOptions {
  /** Called when an attempt has ended and the payment sheet has gone. */
  toggleModal?: () => void;
  /** The host's lock, which runs one way to pay at a time and drops a second press. */
  runAlone: (flow: () => Promise<void>) => Promise<void>;
  /** For a host whose order's changes can close the place of the button, and the error sheet with it. */
  addChanges?: (changes: OrderPart[]) => void;
  /** Text messages were chosen with the delivery, of which the basket does not tell. */
  smsOptIn?: boolean;
}

export type ApplePayFlow = ReturnType<typeof useApplePay>;

export function useApplePay({ toggleModal, runAlone, ...host }: ApplePayOptions) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const isApplePayEnabled = useAppSelector(
    (state) => Boolean(getAvailablePayments(state)?.applePay) && !getPaymentGitCard(state),
  );
  const canMakePayments = useWalletCheck();
  const openOrderReview = useOpenOrderReview();
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const hasLeft = useHasLeft();
  const [isProcessing, setProcessing] = useState(false);
  const [error, setError] = useState<string>();
  const hideError = () => setError(undefined);
  const tellChanges = host.addChanges ?? ((changes) => setError(describeOrderChanges(changes)));

  async function pay() {
    setProcessing(true);
    hideError();
    const cart = await readBagAtRest(store);
    const state = getState();
    const changesElsewhere = getChangesElsewhere(state);
    if (!cart || changesElsewhere.length > 0) {
      setProcessing(false);
      toggleModal?.();
      if (cart) tellChanges(changesElsewhere);
      return;
    }

    const [{ payWithApplePay }, { restoreDelivery }] = await Promise.all([
      import('./payWithApplePay'),
      import('./restoreDelivery'),
    ]);
    const action = Dynatrace.enterAutoAction(string(keys.dtCustomActions.checkoutApplePay));
    const leaveAction = once(() => action.leaveAction());
    void checkoutInitiationAnalyticsEvent(
      cart.id,
      cart.total?.value.toString(),
      cart.itemCount,
      getCustomerId(state),
    );
    void afLogCheckoutInitiated(cart);

    const {
      order,
      notPlaced,
      changes,
      error: failure,
      overwritten,
    } = await payWithApplePay(
      { dispatch, cart, isPickUpOnly: getIsCartBopisOnly(state) },
      { onAuthorized: leaveAction, hasLeft },
    );
    if (!order && !notPlaced?.mayBePlaced) {
      if (overwritten && !notPlaced?.isBagLost)
        await restoreDelivery(dispatch, overwritten, { smsOptIn: host.smsOptIn }).catch(logError);
      // A line that has sold out is left in it: under the checkout, its removal would change the order
      // without a word.
      await catchUpWithBasket(dispatch);
    }

    leaveAction();
    setProcessing(false);
    toggleModal?.();
    if (notPlaced) await openOrderNotPlaced(notPlaced);
    if (failure) setError(failure);
    if (changes) tellChanges(changes);
    if (order?.orderId) await openOrderReview(order, cart);
  }

  return {
    isOffered: wallet.isAvailable && isApplePayEnabled,
    canMakePayments,
    isProcessing,
    error,
    hideError,
    onPress: () =>
      (canMakePayments === 'setUp' ? linking.openURL(WALLET_APP) : runAlone(pay)).catch(logError),
  };
}
