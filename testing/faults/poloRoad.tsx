/*
 * Defines what a road and its steps are, builds the steps that several roads share, and puts
 * together the polo road itself. A step runs real hooks on the phone and reports what the shopper
 * would see, while its optional checks ask the sandbox shop and the bag whether the change is
 * there. Steps of one factory hand products and open screens to each other through closures, so
 * they must run in order and cannot be mixed between calls. The payment step also records what the
 * shopper approved, which the invariants later compare with the order.
 */
import { once } from 'es-toolkit/function/once';
import type { PropsWithChildren } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { usePromo } from '@/features/bag/Promo/usePromo';
import { useApplePay } from '@/features/payment/applePay/useApplePay';
import { addVariantToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import { useInitPDP } from '@/features/product/ProductPage/page/useInitPDP';
import { useLogin } from '@/features/signIn/password/useLogin';
import { doNothing } from '@/foundation/utils/noop';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { useBagLoading } from '@/screens/Cart/useBagLoading';
import { useCheckoutDelivery } from '@/screens/Checkout/delivery/useCheckoutDelivery';
import { useCheckoutFlow } from '@/screens/Checkout/flow/useCheckoutFlow';
import { useGiftCardFormController } from '@/screens/Checkout/payment/giftCards/useGiftCardFormController';
import { useGiftCards } from '@/screens/Checkout/payment/giftCards/useGiftCards';
import { useCheckoutPayment } from '@/screens/Checkout/payment/useCheckoutPayment';
import { CheckoutSteps } from '@/screens/Checkout/types';
import { useNotedLock } from '@/screens/Checkout/usePaymentLock';
import { useProductIndexData } from '@/screens/ProductIndex/grid/useProductIndexData';
import { PIPProvider } from '@/screens/ProductIndex/provider/PIPProvider';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import { useGrids } from '@/screens/ProductIndex/useGrids';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { useAppSelector } from '@/state/hooks';
import { fetchStartData } from '@/state/launch/fetchStartData';
import { migrateTokenToSLASToken } from '@/state/launch/migrateTokenToSLASToken';
import { getIsLoggedIn } from '@/state/selectors/account';
import { getCart, getCartItems, getCartItemsCount } from '@/state/selectors/cart';
import { expireTokenIn, MINUTE, newYorkAddress } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { approval, seeOrder } from './approvedOrder';
import type { OpenScreen, Phone } from './Phone';
import { settle } from './settle';

const { polo } = samples;
const { member, coupons, cards } = shopSamples;

/**
 * Used by the steps and by the expected order alike, so a change here reaches both. The quantity
 * of 2 comes about in two steps: the polo is added once, and the bag then raises it.
 */
const PURCHASE = {
  variantId: polo.variantId,
  quantity: 2,
  coupon: coupons.tenPercentOff,
  shippingMethodId: '2DAY',
};
const CARD = {
  cardNumber: cards.visa,
  name: 'Maya Lind',
  expMonth: '03',
  expYear: '45',
  securityCode: '737',
};

/** How a step looks to the shopper once all is quiet. */
export interface Outcome {
  showsSuccess: boolean;
  isLoading?: boolean;
}

/**
 * The functions of a step may depend on the steps before it. Because take can run twice, it must
 * cope with a first try that failed halfway or that did reach the shop.
 */
export interface Step {
  name: string;
  /** What happens before the step, and is not broken. */
  prepare?(): Promise<unknown>;
  /** Does what the shopper does, through the code that the screen runs. After a failure it is called again. */
  take(): Promise<Outcome>;
  /** Whether the backend holds what the step was for. A step that only reads has nothing to hold. */
  tookEffect?(): boolean;
  /** Whether the bag shows the step's change, so that the shopper sees no need to try again. */
  showsInBag?(): boolean;
  /** Checkout does not read the bag again, so the second try must manage with what the failure has left. */
  isInCheckout?: boolean;
  /** The step's requests are broken on another road, so this one only passes through. */
  isSpared?: boolean;
}

export interface Road {
  createSteps(phone: Phone): Step[];
  /** What the shop's one order holds at the end. */
  order: object;
  /** How it was paid, if not by one card. */
  charges?: string[];
}

const basket = (customerId?: string) => sandbox().shop.readBasket(customerId);
/**
 * The negative time puts the expiry into the past, so the following step starts with a token that
 * has already run out.
 */
const letTokenRunOut = () => expireTokenIn(-MINUTE);

/**
 * Turns a rejection into false, so that a broken request becomes an outcome to judge instead of
 * ending the test. The action must return a promise: an error thrown before that is not turned
 * into false.
 */
export const succeeds = (action: () => Promise<unknown>) =>
  settle(() =>
    action().then(
      () => true,
      () => false,
    ),
  );

const PoloShirts = ({ children }: PropsWithChildren) => (
  <PIPProvider initQuery={{ categoryId: 'men-polo-shirts' }}>{children}</PIPProvider>
);

function useListing() {
  const { category, details, detailsFailed, query } = usePIPProvider();
  // Only the rows that carry a query are grids of products; the first of them stands for the
  // listing.
  const rows = useGrids({ details, category, query }).filter((row) => 'query' in row);
  return { detailsFailed, grid: useProductIndexData(rows, false, doNothing).grids[0] };
}

/** The payment step with all its ways to pay. */
function usePaymentStep() {
  const cart = useAppSelector(getCart);
  // The payment step cannot be opened before the store has a cart.
  if (!cart) throw new Error('There is nothing to pay for.');
  // Gift cards, card payment and Apple Pay all get this one lock, so they share its state instead
  // of each keeping their own.
  const lock = useNotedLock();
  const giftCards = useGiftCards(lock);
  const step = useCheckoutPayment({
    cart,
    lock,
    expressPayPalReady: false,
    dismissExpressPayPal: doNothing,
    expressKlarnaReady: false,
    dismissExpressKlarna: doNothing,
    checkoutDeliveryMethods: [],
    receivesMessages: false,
    showStyleQuizAfterCompleteOrder: false,
    typed: [],
    giftCards,
  });
  // Apple Pay takes the lock's members except runAlone, which is replaced so that its flow goes
  // through the payment step's run, as card payments do.
  const applePay = useApplePay({ ...lock, runAlone: (flow) => step.run('applePay', flow) });
  const giftCardForm = useGiftCardFormController(step.enterGiftCard, giftCards.enter);
  // The notices are handed out because paying accepts a notice as a way of telling the shopper
  // about a failure.
  return { ...step, notices: lock.notices, payWithApplePay: applePay.onPress, giftCards, giftCardForm };
}

type PaymentStep = ReturnType<typeof usePaymentStep>;
type OpenPayment = () => Promise<OpenScreen<PaymentStep>>;

/** Opens the payment step of one checkout, which stays so from the first gift card to the order. */
export const openingPayment = (phone: Phone): OpenPayment =>
  once(() => phone.open(usePaymentStep, { pathname: '/cart/checkout' }));

export const redeeming = (
  name: string,
  { number, pin }: { number: string; pin: string },
  openPayment: OpenPayment,
): Step => ({
  name,
  isInCheckout: true,
  async take() {
    const { state } = await openPayment();
    // The number and pin are left to settle before the form is submitted, so that the submit finds
    // them filled in.
    await settle(() => void state().giftCardForm.form.setValues({ giftCardNumber: number, pin }));
    await settle(() => state().giftCardForm.form.submitForm());
    return { showsSuccess: !state().giftCardForm.error };
  },
  // Searches every basket at the shop, because the step is not told whose basket it is. The card's
  // number tells it from other gift cards.
  tookEffect: () =>
    [...sandbox().shop.baskets.values()].some(({ payments }) =>
      payments.some((payment) => payment.method === 'GIFT_CERTIFICATE' && payment.giftCardNumber === number),
    ),
});

interface PaymentOptions {
  /** The shopper need not be told of a failure. */
  mayCancel?: boolean;
  /**
   * Needed when earlier steps have entered gift cards; otherwise paying opens a payment step of
   * its own.
   */
  openPayment?: OpenPayment;
}

/** The last step of a road: the shopper presses one of the payment step's buttons. */
export function paying(
  phone: Phone,
  press: (step: PaymentStep) => Promise<unknown>,
  { mayCancel, openPayment = openingPayment(phone) }: PaymentOptions = {},
): Step {
  return {
    name: 'payment and order',
    isInCheckout: true,
    async take() {
      const { state, openedPaths } = await openPayment();
      // Paths opened by an earlier try stay on the list. With 1 path there already, slice(1)
      // leaves only what this press opens.
      const earlier = openedPaths().length;
      // Taken right before the press, since the order must match what was on the screen at that
      // moment. A second try replaces it with what the shopper sees then.
      approval.latest = seeOrder(phone);
      // The invariants look up the balances of these cards, which must be used up before another
      // payment is charged.
      approval.giftCards = state().giftCards.entered.map(({ number }) => number);
      await settle(() => press(state()));
      const opened = openedPaths().slice(earlier).at(-1);
      // The press must not end in silence: some screen opens, an error or a notice shows, or the
      // caller has said that the shopper may cancel.
      expect(opened || state().paymentError.error || state().notices.length > 0 || mayCancel).toBeTruthy();
      // Other screens may open too, but only the order review counts as a success.
      return { showsSuccess: opened === '/cart/order-review', isLoading: state().isHeldBack };
    },
    // Any order at the shop will do here; whether it is the right one, and the only one, is for
    // expectOneOrder to check.
    tookEffect: () => sandbox().shop.orders.length > 0,
  };
}

/**
 * Starts the app afresh. The store is taken after quitting, and the token is migrated before the
 * start data is fetched, so a failed migration keeps the fetch from running.
 */
export async function launch(phone: Phone) {
  phone.quit();
  const { store } = phone;
  await settle(() => migrateTokenToSLASToken().then(() => fetchStartData(store.dispatch, store)));
  return store.getState();
}

/**
 * Marks a copy, so the step that was passed in stays as it was.
 */
export const spared = (step: Step): Step => ({ ...step, isSpared: true });

export const starting = (phone: Phone): Step => ({
  name: 'start',
  // The launch counts as successful for the shopper only once there is a cart in the state.
  take: async () => ({ showsSuccess: Boolean(getCart(await launch(phone))) }),
  tookEffect: () => Boolean(basket()),
});

function shopping(phone: Phone): Step[] {
  // Counts pieces, not lines: after the quantity step there is one line, and the count is 2.
  const itemCount = () => getCartItemsCount(phone.store.getState());
  // Filled by the product step and needed by the add step.
  let product: NormalizedProduct | undefined;

  return [
    starting(phone),
    {
      name: 'listing',
      async take() {
        const { detailsFailed, grid } = (await phone.open(useListing, { Provider: PoloShirts })).state();
        const showsSuccess = Boolean(grid?.commerceData && !grid.failed);
        // A listing that claims success must really contain the polo, so an empty answer does not
        // pass for a good one.
        if (showsSuccess) expect(grid?.commerceData?.products.map(({ title }) => title)).toContain(polo.name);
        // With a grid, loading means that it has neither data nor a failure. Without one, the
        // details are still awaited unless they have failed.
        return { showsSuccess, isLoading: grid ? !grid.commerceData && !grid.failed : !detailsFailed };
      },
    },
    {
      name: 'product',
      async take() {
        const { originalProduct, read } = (await phone.open(() => useInitPDP(polo.id))).state();
        product = originalProduct;
        return { showsSuccess: Boolean(product), isLoading: !product && !read.error };
      },
    },
    {
      name: 'add',
      async take() {
        const variant = product?.variants?.find(({ id }) => id === PURCHASE.variantId);
        if (!product || !variant) throw new Error('The product page lacks the variant.');
        const products = { originalProduct: product, selectedProduct: product };
        const page = { ...products, personalizedProducts: {}, variantsFullData: {} };
        return { showsSuccess: await succeeds(() => addVariantToBag(phone.store, page, variant)) };
      },
      // Exactly 1, so a repeated add that left 2 at the shop is noticed.
      tookEffect: () => basket()?.quantities[PURCHASE.variantId] === 1,
      showsInBag: () => itemCount() > 0,
    },
    {
      name: 'bag',
      async take() {
        phone.closeScreens();
        const bag = (await phone.open(() => useBagLoading('/cart'))).state();
        // One piece is right at this point, as the quantity is raised only in the next step. A
        // failed bag is not counted.
        if (!bag.hasFailed) expect(itemCount()).toBe(1);
        return { showsSuccess: !bag.hasFailed, isLoading: bag.isBusy || bag.arePaymentsLoading };
      },
    },
    {
      name: 'quantity',
      prepare: letTokenRunOut,
      async take() {
        const { dispatch, getState } = phone.store;
        const itemId = getCartItems(getState())[0]?.itemId ?? '';
        const change = () => updateCartItem(dispatch, itemId, { quantity: PURCHASE.quantity });
        return { showsSuccess: await succeeds(change) };
      },
      // The change sets the quantity to 2 and does not add to it, so taking the step twice still
      // ends at 2.
      tookEffect: () => basket()?.quantities[PURCHASE.variantId] === PURCHASE.quantity,
      showsInBag: () => itemCount() === PURCHASE.quantity,
    },
    {
      name: 'promo code',
      async take() {
        const form = await phone.open(usePromo);
        const showsSuccess = await succeeds(() => form.state().handleApplyPromo(PURCHASE.coupon));
        return { showsSuccess, isLoading: form.state().isLoading };
      },
      // Exactly one coupon, so a code that was entered twice must not be held twice.
      tookEffect: () => basket()?.coupons.length === 1,
      showsInBag: () => Boolean(getCart(phone.store.getState())?.promos?.length),
    },
  ];
}

function signingIn(phone: Phone): Step[] {
  const isLoggedIn = () => getIsLoggedIn(phone.store.getState());

  return [
    {
      name: 'sign-in',
      async take() {
        const form = await phone.open(() => useLogin({}));
        // A failed login comes back as a value and does not reject, which is why succeeds is not
        // used here.
        const failure = await settle(() => form.state().login({ credentials: member, useBiometrics: false }));
        // The store and the form must agree: signed in exactly when the form reports no failure.
        expect(isLoggedIn()).toBe(!failure);
        return { showsSuccess: !failure, isLoading: form.state().loading };
      },
      // The bag may follow later.
      tookEffect: isLoggedIn,
    },
    {
      name: 'start as a member',
      prepare: letTokenRunOut,
      async take() {
        const state = await launch(phone);
        // The token has run out, so this launch must both keep the member signed in and bring the
        // bag back.
        return { showsSuccess: isLoggedIn() && Boolean(getCart(state)) };
      },
    },
  ];
}

/** The card pays only what the screen asks of it. */
export const payingByCard = (phone: Phone, openPayment?: OpenPayment) =>
  paying(
    phone,
    ({ run, isPaidByGiftCards, handlePlaceWithGiftCard, handlePlaceWithCard }) =>
      run(
        'card',
        isPaidByGiftCards
          ? handlePlaceWithGiftCard
          : (approved) => handlePlaceWithCard({ approved, billing: newYorkAddress }, CARD, false),
      ),
    { openPayment },
  );

/**
 * Takes the cart from the store at each render, so checkout follows the changes that its own steps
 * make.
 */
export const useCheckout = () => useCheckoutFlow(useAppSelector(getCart));

/** Without a customer, the newest basket counts as the shopper's. */
export function checkingOut(phone: Phone, customerId?: string): Step[] {
  let checkout: OpenScreen<ReturnType<typeof useCheckout>> | undefined;

  return [
    {
      name: 'address',
      isInCheckout: true,
      async take() {
        // Kept for a second try and for the delivery step, which continues in the same checkout.
        checkout ??= await phone.open(useCheckout);
        const { state } = checkout;
        // The outcome of the call is passed over, because the screen decides: success means that
        // checkout has moved to the second step and the first is no longer open for editing.
        await succeeds(() => state().handleSaveAddress({ ...newYorkAddress, email: member.email }));
        return {
          showsSuccess:
            state().currentStep === CheckoutSteps.second && !state().getEdit(CheckoutSteps.first)?.isOpen,
          isLoading:
            state().accountAddressesLoading ||
            state().shippingAddressPresetting ||
            state().delivery.isLoading,
        };
      },
      tookEffect: () => basket(customerId)?.shippingAddress?.address1 === newYorkAddress.address1,
    },
    {
      name: 'delivery',
      isInCheckout: true,
      async take() {
        if (!checkout) throw new Error('Checkout is not open.');
        const { state } = checkout;
        // A failed load has left no options to choose from, so they are fetched again before the
        // delivery step opens.
        if (state().delivery.hasFailed) await settle(() => state().delivery.loadAgain());
        const step = await phone.open(() => useCheckoutDelivery(state()));
        // Looked up by id among the options of the shipment "me", so the shop must offer the
        // method that the order expects.
        const option = state().delivery.options.me.find(({ id }) => id === PURCHASE.shippingMethodId);
        await settle(() => step.state().selectHomeOption(option));
        // Saving follows the choice and is pressed only if offered, so a second try does not
        // depend on there being something left to save.
        if (step.state().offersSave) await settle(step.state().onSaveDelivery);
        return {
          showsSuccess: state().currentStep === CheckoutSteps.third,
          isLoading: state().delivery.isLoading,
        };
      },
      tookEffect: () => basket(customerId)?.shippingMethodId === PURCHASE.shippingMethodId,
    },
    payingByCard(phone),
  ];
}

/** A guest puts two polos in the bag, signs in, comes back later and pays by card. */
export const poloRoad: Road = {
  // Signing in comes after the shopping on purpose of the expected order: the bag was filled by a
  // guest, yet the order must belong to the member and hold the same two polos and coupon.
  createSteps: (phone) => [...shopping(phone), ...signingIn(phone), ...checkingOut(phone)],
  order: {
    customerId: member.id,
    basket: {
      lines: [{ variantId: PURCHASE.variantId, quantity: PURCHASE.quantity }],
      coupons: [{ code: PURCHASE.coupon }],
      shippingMethodId: PURCHASE.shippingMethodId,
    },
  },
};
