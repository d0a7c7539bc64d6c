/*
 * Builds roads on which a guest buys one polo and pays by card, gift card or wallet, with the
 * shopper's part in sheets and provider pages played automatically. `buyingAPolo` puts the shared
 * start in front of the given steps and states the order and the charge to expect. Wallets that
 * open a page are answered through a spy on `showModal`, and Apple Pay through the mocked sheet.
 * What the sheet showed is copied to `approval.latest` just before it is authorised.
 */
import { getUrlQueryParam } from '@/foundation/utils/url';
import * as modals from '@/framework/modals/showModal';
import type { SheetState } from '@/platform/vendors/wallet/sandboxSheet/types';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { useCheckoutChoices } from '@/screens/Cart/payment/useCheckoutChoices';
import { usePaymentSheet } from '@/screens/Cart/payment/usePaymentSheet';
import { addToCart } from '@/state/cart/addToCart';
import { newYorkAddress } from '@/testing/commerce';
import { answerProviderPage } from '@/testing/providerPages';
import { sandbox } from '@/testing/sandbox';
import { approval } from './approvedOrder';
import type { Phone } from './Phone';
import {
  checkingOut,
  openingPayment,
  paying,
  payingByCard,
  type Road,
  redeeming,
  type Step,
  spared,
  starting,
} from './poloRoad';
import { settle } from './settle';

// The shopper authorises as soon as the wallet's sheet lets them, and cancels when it can't go on.
jest.mock('@/platform/vendors/wallet/sandboxSheet/presentSheet', () => ({
  // Jest lifts this factory above the imports and lets it use outside names only if they begin
  // with `mock`, hence the name `mockApprove` and the inline type import.
  presentSheet: (session: import('@/platform/vendors/wallet/sandboxSheet/types').SheetSession) =>
    new Promise<void>((resolve) => {
      const answer = () => {
        const { phase } = session.getState();
        if (phase === 'ready') {
          // Recorded before `authorize`, so that it holds what the shopper saw when approving, not
          // what the sheet shows later.
          mockApprove(session.getState());
          session.authorize();
        }
        // A refused sheet isn't closed by itself here. Without the cancel it might never reach
        // `closed`, and the promise would stay pending.
        if (phase === 'refused') session.cancel();
        if (phase === 'closed') resolve();
      };
      session.subscribe(answer);
      // Subscribing reports only later changes, so a phase that was reached beforehand is answered
      // by this direct call.
      answer();
    }),
}));

/** The sheet says where the order goes, how, for whom and for how much. */
function mockApprove({ contact, details, shippingOption }: SheetState) {
  // Only the first line of the street is kept, so "5 Elm St\nApt 2" becomes "5 Elm St", and a
  // total of "98.5" becomes "98.50". With no latest approval the values land in a throwaway
  // object.
  Object.assign(approval.latest ?? {}, {
    address: contact.postalAddress?.street?.split('\n')[0],
    method: shippingOption,
    email: contact.emailAddress,
    total: Number(details.total.amount.value).toFixed(2),
  });
}

const { polo } = samples;
const { giftCards } = shopSamples;

type Wallet =
  'handlePlaceWithPayPal' | 'handlePlaceWithExpressPayPal' | 'handlePlaceWithKlarna' | 'payWithApplePay';

/** Plays the shopper who approves on whichever provider's page opens. */
function approveOnPages() {
  // Stands in for every modal while the spy is in place. The value of the modal's first prop is
  // taken as the page to answer.
  jest.spyOn(modals, 'showModal').mockImplementation(async (_modal, props) => {
    const [page] = Object.values(Object(props));
    // The bag's Klarna button only asks for an address.
    if (!page) return Object({ addressData: { ...newYorkAddress, emailAddress: 'ida@example.com' } });
    // The address that the provider returns to carries the result, which is read from its query
    // and handed back as if the modal had closed with it.
    const returnedTo = await answerProviderPage(String(page));
    return Object({ klarnaRedirectResult: getUrlQueryParam('redirectResult', returnedTo) });
  });
}

/**
 * Only Apple Pay may end in a cancel, since its mocked sheet cancels when payment is refused. It
 * is called directly, while the other wallets, Klarna included, go through `run` under the
 * `payPal` key.
 */
const payingWith = (phone: Phone, wallet: Wallet) =>
  paying(
    phone,
    (step) => {
      approveOnPages();
      return wallet === 'payWithApplePay' ? step[wallet]() : step.run('payPal', step[wallet]);
    },
    { mayCancel: wallet === 'payWithApplePay' },
  );

const choosingInBag = (phone: Phone, wallet: 'payWithPayPal' | 'payWithKlarna'): Step => ({
  name: 'choice in the bag',
  async take() {
    approveOnPages();
    const bag = await phone.open(() => {
      const sheet = usePaymentSheet();
      return { sheet, ...useCheckoutChoices(sheet) };
    });
    // Settled before the wallet's handler is read from `bag.state()`, so the press uses the
    // handler from the render in which the sheet is open.
    await settle(async () => bag.state().sheet.openModal());
    await settle(bag.state()[wallet]);
    const { running, sheet } = bag.state();
    const showsSuccess = bag.openedPaths().includes('/cart/checkout');
    // The shopper must either reach the checkout or see an error. Both at once, or neither, fails.
    expect(Boolean(sheet.errorMessage)).toBe(!showsSuccess);
    return { showsSuccess, isLoading: Boolean(running) };
  },
  // Judged at the shop and not on screen: the choice has taken effect once the basket has a
  // shipping address.
  tookEffect: () => Boolean(sandbox().shop.readBasket()?.shippingAddress),
});

/**
 * The start and the adding are spared, as they are the same on every road here. They are still
 * walked, but their requests aren't broken.
 */
const buyingAPolo = (method: string, createSteps: (phone: Phone) => Step[]): Road => ({
  createSteps: (phone) => [
    spared(starting(phone)),
    {
      name: 'add',
      isSpared: true,
      take: async () => ({
        showsSuccess: Boolean(await settle(() => addToCart(phone.store.dispatch, polo.variantId))),
      }),
    },
    ...createSteps(phone),
  ],
  order: { basket: { lines: [{ variantId: polo.variantId, quantity: 1 }] } },
  charges: [method],
});

/**
 * The last checkout step is the one that pays by card, so it is cut off and the wallet's press
 * takes its place. The steps before it are spared, which leaves only the payment to be broken.
 */
const inPaymentStep = (method: string, wallet: Wallet) =>
  buyingAPolo(method, (phone) => [...checkingOut(phone).slice(0, -1).map(spared), payingWith(phone, wallet)]);

/** Pays with a card. */
export const cardRoad = buyingAPolo('CREDIT_CARD', checkingOut);

/** Pays with a gift card that holds enough. */
export const giftCardRoad = buyingAPolo('GIFT_CERTIFICATE', (phone) => {
  // One opener is shared by both steps, so redeeming the card and paying work through the same
  // payment step.
  const openPayment = openingPayment(phone);
  return [
    ...checkingOut(phone).slice(0, -1).map(spared),
    redeeming('gift card', giftCards.large, openPayment),
    payingByCard(phone, openPayment),
  ];
});

/** A guest buys a polo with each wallet, from the bag and in the payment step. */
export const walletRoads: Record<string, Road> = {
  PayPal: inPaymentStep('PayPal', 'handlePlaceWithPayPal'),
  Klarna: inPaymentStep('AdyenComponent', 'handlePlaceWithKlarna'),
  'Apple Pay': inPaymentStep('DW_APPLE_PAY', 'payWithApplePay'),
  'PayPal in the bag': buyingAPolo('PayPal', (phone) => [
    choosingInBag(phone, 'payWithPayPal'),
    payingWith(phone, 'handlePlaceWithExpressPayPal'),
  ]),
  'Klarna in the bag': buyingAPolo('AdyenComponent', (phone) => [
    choosingInBag(phone, 'payWithKlarna'),
    payingWith(phone, 'handlePlaceWithKlarna'),
  ]),
};
