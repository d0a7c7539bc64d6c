/*
 * Takes a signed-in member through wishlist, gift options, removals, a promo code and two designs,
 * then through checkout with a gift card and a saved card. The steps read the app's side from the
 * phone's store and compare it with the sandbox shop, where the basket is looked up by the
 * member's id. Many steps build on what earlier ones left: the polo must reach the bag before it
 * can get a gift box, and the sweater must reach the wishlist before its heart is switched off.
 * The payment steps share one open payment screen, so gift cards entered there carry over to the
 * order.
 */
import { setEmailPassword } from '@/commerce/storage/credentials';
import { usePromo } from '@/features/bag/Promo/usePromo';
import { getProductWebViewUrl } from '@/features/tiles/customizer/designerPage';
import { onAddCartWebView } from '@/features/tiles/customizer/onAddCartWebView';
import { useWishlistPLPIcon } from '@/features/tiles/ProductTile/useWishlistPLPIcon';
import { useWishlistItem } from '@/features/tiles/WishlistCarousel/useWishlistItem';
import { doNothing } from '@/foundation/utils/noop';
import { fetch } from '@/platform/http/fetch';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { useGiftChoices } from '@/screens/Cart/gifts/useGiftChoices';
import { useLineActions } from '@/screens/Cart/list/useLineActions';
import { addToCart } from '@/state/cart/addToCart';
import { applyPromo } from '@/state/cart/promos';
import { updateShipment } from '@/state/cart/shipping';
import { getCustomerId, getDefaultPaymentInstrument } from '@/state/selectors/account';
import { getCart, getCartItems, getGiftCards } from '@/state/selectors/cart';
import { getIsInWishlist, getWishlistId, getWishlistItem } from '@/state/selectors/wishlist';
import { newYorkAddress, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import type { Phone } from './Phone';
import {
  checkingOut,
  launch,
  openingPayment,
  paying,
  type Road,
  redeeming,
  type Step,
  spared,
  succeeds,
} from './poloRoad';
import { settle } from './settle';

const { polo, singleVariant: cap, sale: sweater, giftBox, designed, partnerDesigned } = samples;
const { member, coupons, giftCards } = shopSamples;

const GREETING = 'Dear Ann';

const basket = () => sandbox().shop.readBasket(member.id);
const lineAtShop = (variantId: string) => basket()?.lines.find((line) => line.variantId === variantId);
/**
 * Searches all of the member's product lists at the shop, and gives false when the shop does not
 * know the member.
 */
const isListedAtShop = (variantId: string) =>
  Boolean(
    sandbox()
      .shop.members.get(member.id)
      ?.productLists.some(({ items }) => items.some(({ productId }) => productId === variantId)),
  );

function choosing(phone: Phone): Step[] {
  const state = () => phone.store.getState();
  // Looks in the app's own bag, whereas lineAtShop asks the shop. After a lost answer the two can
  // differ, which is why the steps check both.
  const findLine = (variantId: string) =>
    getCartItems(state()).find(({ productId }) => productId === variantId);

  // For steps that cannot work without the line: a missing one stops the road here with the
  // variant's id.
  function lineOf(variantId: string) {
    const line = findLine(variantId);
    if (!line) throw new Error(`The bag lacks ${variantId}.`);
    return line;
  }

  const findCoupon = () => getCart(state())?.promos?.find(({ code }) => code === coupons.tenPercentOff);

  const add = (variantId: string) => settle(() => addToCart(phone.store.dispatch, variantId));

  // Serves both directions, because success means that the heart changed from what it was before
  // the press, not that it is filled.
  async function pressHeart(variantId: string) {
    const heart = await phone.open(() => useWishlistPLPIcon(variantId, { actsAtOnce: true }));
    const wasFilled = heart.state().isFilled;
    await settle(() => heart.state().handleClickWishlistCta());
    const { isFilled, wishlistActionError, wishlistActionInProgress } = heart.state();
    // An error must show exactly when the heart has stayed as it was.
    expect(Boolean(wishlistActionError)).toBe(isFilled === wasFilled);
    return { showsSuccess: isFilled !== wasFilled, isLoading: wishlistActionInProgress };
  }

  async function moveToBag() {
    // Read from the store on each call, so a second try works with the wishlist as the first has
    // left it.
    const item = getWishlistItem(state(), polo.variantId);
    if (!item) throw new Error('The wishlist lacks the polo.');
    const card = await phone.open(() => useWishlistItem({ item, listId: getWishlistId(state()) }));
    await settle(() => card.state().moveToBag());
    return { showsSuccess: !card.state().failure, isLoading: card.state().isBusy };
  }

  // Removing and moving to the wishlist share this path, as both succeed once the line is gone
  // from the app's bag. The line is read before the press because the buttons need it, and looked
  // up again afterwards.
  async function leaveBag(variantId: string, action: 'handleRemove' | 'handleMove') {
    const line = lineOf(variantId);
    const buttons = await phone.open(() => useLineActions(line, getCustomerId(state()), () => undefined));
    await settle(buttons.state()[action]);
    return { showsSuccess: !findLine(variantId), isLoading: buttons.state().isLeaving };
  }

  /** The designer's page puts the design into the basket of its session, and tells the app. */
  function designing(name: string, product: typeof designed | typeof partnerDesigned, colour: string): Step {
    const uri = getProductWebViewUrl({ id: product.id, title: product.name });
    const { variantId } = product;
    return {
      name,
      isSpared: true,
      // Stands in for the shopper's work on the designer's page. It posts to the same address that
      // the message handler is given in take, so both concern the same design.
      prepare: () => settle(() => fetch(uri, { method: 'POST', body: JSON.stringify({ colour }) })),
      async take() {
        // Made anew for each try, so that the count of opened screens below starts at 0 every
        // time.
        const navigator = { open: jest.fn(), stacks: [] };
        const onMessage = onAddCartWebView({ uri, navigator, store: phone.store });
        const post = (type: string) =>
          onMessage({ url: uri, data: JSON.stringify({ type }) }, { close: doNothing, hasLeft: () => false });
        // The page reports the start before it reports the design itself, and only the second
        // message decides the step's success.
        await settle(() => post('StartAddingToCart'));
        const showsSuccess = await succeeds(() => post('AddToCart'));
        // A screen opens once after a success and not at all after a failure.
        expect(navigator.open).toHaveBeenCalledTimes(showsSuccess ? 1 : 0);
        return { showsSuccess };
      },
      tookEffect: () => basket()?.quantities[variantId] === 1,
      showsInBag: () => Boolean(findLine(variantId)),
    };
  }

  // The line is looked up inside the hook's callback, so a new render gets the line as the store
  // then has it. The polo must be in the bag.
  const openGift = () => phone.open(() => useGiftChoices(lineOf(polo.variantId)));

  return [
    {
      name: 'launch as a member',
      isSpared: true,
      async take() {
        await settle(() => signInAs(member));
        // The password is kept as well as the token, because expectSameShopper wants a stored
        // password for whoever is shown as signed in.
        await setEmailPassword(member.email, member.password);
        return { showsSuccess: Boolean(getCart(await launch(phone))) };
      },
    },
    {
      name: 'heart',
      take: () => pressHeart(polo.variantId),
      tookEffect: () => isListedAtShop(polo.variantId),
    },
    {
      name: 'wishlist to bag',
      take: moveToBag,
      tookEffect: () => basket()?.quantities[polo.variantId] === 1,
      showsInBag: () => Boolean(findLine(polo.variantId)),
    },
    {
      name: 'gift box',
      async take() {
        // What the toggle reports is passed over; the bag's own line decides whether the gift box
        // counts as chosen.
        await succeeds((await openGift()).state().toggleGiftBox);
        return { showsSuccess: Boolean(lineOf(polo.variantId).c_hasGiftBox) };
      },
      tookEffect: () => lineAtShop(polo.variantId)?.custom.c_hasGiftBox === true,
    },
    {
      name: 'gift message',
      async take() {
        const gift = await openGift();
        // A function, so that the field is read afresh after each input and not from an outdated
        // render.
        const greeting = () => gift.state().fields[0];
        // The button toggles, so pressing it on a second try with the message already open would
        // close it.
        if (!gift.state().isMessageOpen) await succeeds(gift.state().toggleMessage);
        await settle(async () => greeting()?.onInputChange(GREETING));
        await settle(async () => greeting()?.onBlur());
        // As the bag does when the field is left.
        await settle(async () => gift.state().saveTyped());
        return { showsSuccess: !greeting()?.error };
      },
      tookEffect: () => lineAtShop(polo.variantId)?.custom.c_greeting === GREETING,
    },
    {
      name: 'removed line',
      // The cap is there only to be removed, so the final order has no line for it.
      prepare: () => add(cap.variantId),
      take: () => leaveBag(cap.variantId, 'handleRemove'),
      tookEffect: () => !lineAtShop(cap.variantId),
      showsInBag: () => !findLine(cap.variantId),
    },
    {
      name: 'line to wishlist',
      prepare: () => add(sweater.variantId),
      take: () => leaveBag(sweater.variantId, 'handleMove'),
      // Both halves must have arrived: a line that left the bag without reaching a list would be
      // lost to the shopper.
      tookEffect: () => !lineAtShop(sweater.variantId) && isListedAtShop(sweater.variantId),
      showsInBag: () => !findLine(sweater.variantId),
    },
    {
      name: 'heart off',
      // The previous step must have listed the sweater. With an empty heart, the press would fill
      // it instead.
      prepare: async () => expect(getIsInWishlist(state(), sweater.variantId)).toBe(true),
      take: () => pressHeart(sweater.variantId),
      tookEffect: () => !isListedAtShop(sweater.variantId),
    },
    {
      name: 'removed promo code',
      prepare: () => settle(() => applyPromo(phone.store.dispatch, coupons.tenPercentOff)),
      async take() {
        const form = await phone.open(usePromo);
        const coupon = findCoupon();
        // handleRemovePromo returns the action for one coupon, and succeeds then runs it.
        return { showsSuccess: await succeeds(form.state().handleRemovePromo(coupon?.id ?? '')) };
      },
      tookEffect: () => basket()?.coupons.length === 0,
      showsInBag: () => !findCoupon(),
    },
    designing('design in the member’s session', designed, 'Red'),
    // Taking the first design over has ended that session.
    designing('design in a visitor’s session', partnerDesigned, 'Camel'),
    {
      name: 'less packaging',
      async take() {
        const choose = () =>
          updateShipment(phone.store.dispatch, { id: 'me' }, { c_ecoFriendlyShipment: true });
        return { showsSuccess: await succeeds(choose) };
      },
      tookEffect: () => basket()?.reducedPackaging === true,
    },
  ];
}

function payingForIt(phone: Phone): Step[] {
  // One opener for all the payment steps, so that the last one sees the gift cards entered before
  // it.
  const openPayment = openingPayment(phone);

  return [
    redeeming('gift card', giftCards.medium, openPayment),
    {
      name: 'removed gift card',
      isInCheckout: true,
      async take() {
        const { remove } = (await openPayment()).state().giftCards;
        const [card] = getGiftCards(phone.store.getState());
        // If the app holds no gift card any more, nothing is sent and the step counts as
        // succeeded.
        return { showsSuccess: await succeeds(async () => card && remove(card)) };
      },
      tookEffect: () => basket()?.payments.length === 0,
    },
    spared(redeeming('another gift card', giftCards.small, openPayment)),
    paying(
      phone,
      ({ run, placeOrderWithToken }) => {
        // Pays with the card saved in the account, so only its security code is supplied here,
        // along with the billing address.
        const savedPayment = getDefaultPaymentInstrument(phone.store.getState());
        if (!savedPayment) throw new Error('The member has no default card.');
        return run('card', (approved) =>
          placeOrderWithToken({ approved, billing: newYorkAddress }, savedPayment, '737'),
        );
      },
      { openPayment },
    ),
  ];
}

/** A member goes back and forth between wishlist and bag, and pays with a gift card and a saved card. */
export const memberRoad: Road = {
  // The last checkout step is cut off because it pays with a typed card; payingForIt ends the road
  // with the saved one. The member's id makes the address and delivery checks read the member's
  // basket. The small gift card is charged before the credit card, and the charges below are
  // compared in that order.
  createSteps: (phone) => {
    const steps = checkingOut(phone, member.id).slice(0, -1).map(spared);
    return [...choosing(phone), ...steps, ...payingForIt(phone)];
  },
  order: {
    customerId: member.id,
    basket: {
      lines: [
        { variantId: polo.variantId, quantity: 1, custom: { c_greeting: GREETING, c_hasGiftBox: true } },
        { variantId: giftBox.variantId, quantity: 1 },
        { variantId: designed.variantId, quantity: 1 },
        { variantId: partnerDesigned.variantId, quantity: 1 },
      ],
      coupons: [],
      reducedPackaging: true,
    },
  },
  charges: ['GIFT_CERTIFICATE', 'CREDIT_CARD'],
};
