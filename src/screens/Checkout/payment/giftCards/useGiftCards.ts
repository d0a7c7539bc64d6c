import { useEffect, useState } from 'react';
import { type EnteredGiftCard, giftCardShares, openShares } from '@/commerce/payments/giftCardShares';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedPayment } from '@/commerce/records/payment';
import { toCheckout, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useOnLeave } from '@/framework/session/useOnLeave';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import type { PaymentLock } from '@/screens/Checkout/types';
import {
  explainRefusal,
  GiftCardRefusedError,
  readGiftCardBalance,
  removeGiftCards,
  shareTotal,
} from '@/state/cart/giftCards';
import { removePayment } from '@/state/cart/payments';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCart, getCartId, getGiftCards } from '@/state/selectors/cart';

const [CHECKOUT] = toCheckout({});
const [NOT_PLACED] = toOrderNotPlaced({});

/** The cards with what is known of them by now. */
const asOf = (latest: EnteredGiftCard[], cards: EnteredGiftCard[]) =>
  cards.map((card) => latest.find(({ number }) => number === card.number) ?? card);

/**
 * The gift cards that were entered in this checkout. What they pay is in the basket, and follows its total; what the basket
 * cannot tell stays here for that. They stay in the basket for one visit, as the bag may change after.
 */
export function useGiftCards({ running, addNotice }: PaymentLock) {
  const { dispatch, getState } = useAppStore();
  const navigator = useNavigator();
  const [entered, setEntered] = useState<EnteredGiftCard[]>([]);

  /** Gives whether the card holds any money. */
  async function enter(card: Omit<EnteredGiftCard, 'balance'>): Promise<boolean> {
    const balance = await readGiftCardBalance(card);
    if (balance.isZero()) return false;
    // One that is entered again keeps its place.
    const withCard = (cards: EnteredGiftCard[]) => [
      ...new Map([...cards, { ...card, balance }].map((each) => [each.number, each])).values(),
    ];
    const latest = await shareTotal(dispatch, withCard(entered));
    setEntered((cards) => asOf(latest, withCard(cards)));
    return true;
  }

  const learn = (latest: EnteredGiftCard[]) => setEntered((cards) => asOf(latest, cards));
  const explain = (cart: NormalizedCart) => explainRefusal(cart, entered, learn);

  /** Writes what the basket does not have yet, and gives whether there was any of that. */
  async function share(): Promise<boolean> {
    const cart = getCart(getState());
    if (!cart || openShares(cart, entered).length === 0) return false;
    await shareTotal(dispatch, entered).then(learn, explain(cart));
    return true;
  }

  /** What is on its way out is not put back: it counts no more, unless it turns out that it has to stay. */
  async function forget<Result>(cards: EnteredGiftCard[], removal: () => Promise<Result>): Promise<Result> {
    setEntered((current) => current.filter((card) => !cards.includes(card)));
    try {
      return await removal();
    } catch (error) {
      setEntered((current) => [...current, ...cards]);
      throw error;
    }
  }

  function remove({ id }: NormalizedPayment): Promise<unknown> {
    const cart = getCart(getState());
    const removed = cart && giftCardShares(cart, entered).find(({ payment }) => payment?.id === id);
    return forget(removed?.card ? [removed.card] : [], () => removePayment(dispatch, id));
  }

  /** Has the shopper enter them anew. */
  async function removeAll(tell: (message: string) => void) {
    const bagId = getCartId(getState());
    if (!bagId || (entered.length === 0 && getGiftCards(getState()).length === 0)) return;
    const isOrdered = () => getCartId(getState()) !== bagId;
    const enterAgain = () => tell(string(keys.giftCardCheckout.enterAgain));
    await forget(entered, () => removeGiftCards(dispatch, enterAgain, isOrdered));
  }

  /**
   * A checkout that is only covered, as by the list of saved cards, needs them still.
   * An order that failed is sent again as it was: without its gift card, the other one would pay for all.
   */
  function removeWhenLeft(tell: (message: string) => void) {
    const isToBeSentAgain = navigator.stacks.some(({ children }) => children.at(-1)?.pathname === NOT_PLACED);
    if (!running && !isToBeSentAgain && !navigator.location.pathname.startsWith(CHECKOUT))
      removeAll(tell).catch(logError);
  }

  const removeEarlier = useEffectEvent(() => removeAll(addNotice).catch(logError));
  useEffect(() => void removeEarlier(), []);
  useOnLeave(() => removeWhenLeft((message) => Notification.showToast(message)));
  useNavigationEvent('componentDidAppear', () => removeWhenLeft(addNotice));
  // A card can still be on its way into the basket when the shopper goes to another tab.
  const removeAfterTask = useEffectEvent(() => removeWhenLeft(addNotice));
  useEffect(() => {
    if (!running) removeAfterTask();
  }, [running]);

  return {
    entered,
    enter,
    share,
    remove,
    explainRefusal: explain,
  };
}

export type GiftCards = ReturnType<typeof useGiftCards>;

/** Has the basket follow while there is something to pay: once for each total. What has failed is written by the next press. */
export function useShares({ running, addNotice }: PaymentLock, { entered, share }: GiftCards): void {
  const mayShare = useIsInView() && !running;
  const due = useAppSelector((state) => {
    const cart = mayShare && getCart(state);
    if (!cart) return '';
    return openShares(cart, entered)
      .map(({ payment, amount }) => `${payment?.id} ${amount}`)
      .join();
  });
  const shareFromEffect = useEffectEvent(() =>
    share().catch((error) => {
      if (error instanceof GiftCardRefusedError) addNotice(error.message);
    }),
  );

  useEffect(() => {
    if (due) void shareFromEffect();
  }, [due]);
}
