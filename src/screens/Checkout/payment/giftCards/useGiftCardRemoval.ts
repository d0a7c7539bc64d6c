import { useEffect, useEffectEvent } from 'react';
import { toCheckout, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useOnLeave } from '@/framework/session/useOnLeave';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import type { PaymentLock } from '@/screens/Checkout/types';
import { removePayment } from '@/state/cart/payments';
import { useAppStore } from '@/state/hooks';
import { getGiftCards } from '@/state/selectors/cart';

const [CHECKOUT] = toCheckout({});
const [NOT_PLACED] = toOrderNotPlaced({});

/**
 * A gift card stays in the basket for one visit to the checkout, as the bag may change after. Gives the function that takes
 * all of them out and has the shopper enter them anew.
 */
export function useGiftCardRemoval({ running, addNotice }: PaymentLock): () => void {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();

  function removeAll(tell: (message: string) => void) {
    const giftCards = getGiftCards(getState());
    if (giftCards.length > 0) tell(string(keys.giftCardCheckout.enterAgain));
    for (const { id } of giftCards) removePayment(dispatch, id).catch(logError);
  }

  /**
   * A checkout that is only covered, as by the list of saved cards, needs them still, and so does one of another tab.
   * An order that failed is sent again as it was: without its gift card, the other one would pay for all.
   */
  function removeWhenLeft(tell: (message: string) => void) {
    const isToBeSentAgain = navigator.stacks.some(({ children }) => children.at(-1)?.pathname === NOT_PLACED);
    if (!running && !isToBeSentAgain && !navigator.location.pathname.startsWith(CHECKOUT)) removeAll(tell);
  }

  const removeEarlier = useEffectEvent(() => removeAll(addNotice));
  useEffect(() => removeEarlier(), []);
  useOnLeave(() => removeWhenLeft((message) => Notification.showToast(message)));
  useNavigationEvent('componentDidAppear', () => removeWhenLeft(addNotice));

  return () => removeAll(addNotice);
}
