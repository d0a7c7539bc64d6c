import { useEffect, useEffectEvent } from 'react';
import { toCheckout, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useOnLeave } from '@/framework/session/useOnLeave';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { removePayment } from '@/state/cart/payments';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getGiftCards, getGiftCardsTotal, getTotal } from '@/state/selectors/cart';

const [CHECKOUT] = toCheckout({});
const [NOT_PLACED] = toOrderNotPlaced({});

/**
 * A card's amount is worked out for one total. So the cards are taken out, to be entered anew, on each
 * visit and when the total falls below them; but never from under a payment.
 */
export function useGiftCardRemoval(isPaying: boolean) {
  const { dispatch, getState } = useAppStore();
  const exceedTotal = useAppSelector((state) =>
    Boolean(getTotal(state)?.value.lessThan(getGiftCardsTotal(state))),
  );
  const navigator = useNavigator();

  function removeAll() {
    for (const { id } of getGiftCards(getState())) removePayment(dispatch, id).catch(logError);
  }

  /**
   * A checkout that is only covered, as by the list of saved cards, needs them still, and so does one of another tab.
   * An order that failed is sent again as it was: without its gift card, the other one would pay for all.
   */
  function removeWhenLeft() {
    const isToBeSentAgain = navigator.stacks.some(({ children }) => children.at(-1)?.pathname === NOT_PLACED);
    if (!isPaying && !isToBeSentAgain && !navigator.location.pathname.startsWith(CHECKOUT)) removeAll();
  }

  const removeAllFromEffect = useEffectEvent(removeAll);
  useEffect(() => removeAllFromEffect(), []);
  useOnLeave(removeWhenLeft);
  useEffect(() => {
    if (exceedTotal && !isPaying) removeAllFromEffect();
  }, [exceedTotal, isPaying]);
  useNavigationEvent('componentDidAppear', removeWhenLeft);
}
