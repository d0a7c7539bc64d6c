import { Decimal } from 'decimal.js';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { getEmailPassword, getToken } from '@/commerce/storage/credentials';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchCart } from '@/state/cart/fetchCart';
import { getCustomerId } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { newYorkAddress, quantitiesOf } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { approval, readOrder } from './approvedOrder';
import type { Phone } from './Phone';
import type { Outcome, Road, Step } from './poloRoad';
import { settle } from './settle';

const { member } = shopSamples;
const BUSY_FLAGS = /^(loading|globalLoading|accountLoadingDuringAppLaunch|signingInProgress)$/;

/** The paths of the busy flags that are up anywhere in the state. */
function raisedFlags(value: unknown, path: string): string[] {
  if (!isPlainObject(value)) return [];
  return Object.entries(Object(value)).flatMap(([key, inner]) =>
    inner === true && BUSY_FLAGS.test(key) ? `${path}.${key}` : raisedFlags(inner, `${path}.${key}`),
  );
}

/** Whom the device's token stands for. */
export const shopperOnDevice = async () => (await getToken())?.token.customer_id;

export function expectNoFalseSuccess(step: Step, { showsSuccess }: Outcome) {
  const isFalseSuccess = showsSuccess && step.tookEffect?.() === false;
  expect({ step: step.name, isFalseSuccess }).toEqual({ step: step.name, isFalseSuccess: false });
}

export function expectNothingLoading({ store }: Phone, { isLoading }: Outcome) {
  const stillLoading = [...raisedFlags(store.getState(), 'state'), ...(isLoading ? ['the screen'] : [])];
  expect({ stillLoading }).toEqual({ stillLoading: [] });
}

/** Only a sign-in that is shown as done makes somebody else of the shopper. */
export async function expectSameShopper({ store }: Phone, before: string | undefined) {
  const onDevice = await shopperOnDevice();
  const shownAs = getCustomerId(store.getState());
  // A guest whose refresh token was used up unanswered goes on under a new id, with the same bag.
  const { shop } = sandbox();
  const isHandedOver =
    before !== member.id &&
    onDevice !== member.id &&
    !shop.readBasket(before) &&
    shop.readBasket(onDevice)?.lines.length;
  const shopper = shownAs ?? (isHandedOver ? onDevice : before) ?? onDevice;
  const isMember = shopper === member.id;
  expect({
    onDevice,
    isShownSignedIn: Boolean(shownAs),
    keepsPassword: Boolean(await getEmailPassword()),
  }).toEqual({
    onDevice: shopper,
    isShownSignedIn: isMember,
    keepsPassword: isMember,
  });
}

export async function expectNextReadTrue({ store }: Phone) {
  await settle(() => fetchCart(store.dispatch));
  const cart = getCart(store.getState());
  const basket = sandbox().shop.readBasket(await shopperOnDevice());
  expect(cart && { id: cart.id, lines: quantitiesOf(cart), total: cart.total?.value.toFixed(2) }).toEqual({
    id: basket?.id,
    lines: basket?.quantities,
    total: basket?.total,
  });
}

/** What was ordered is what the shopper had seen when they approved, and a card is billed to whom they have named. */
export function expectOrderAsApproved() {
  for (const order of sandbox().shop.orders) {
    expect(readOrder(order)).toEqual(approval.latest);
    expect(approval.latest?.pickUpStores.length).toBeLessThan(2);
    const { billingAddress, payments } = order.basket;
    if (payments.some(({ method }) => method === 'CREDIT_CARD'))
      expect(billingAddress?.address1).toBe(newYorkAddress.address1);
  }
  expectGiftCardsUsedFirst();
}

/** Another payment pays only what the gift cards cannot. */
function expectGiftCardsUsedFirst() {
  const { charges, giftCards } = sandbox().shop;
  if (charges.every(({ method }) => method === 'GIFT_CERTIFICATE')) return;
  const left = approval.giftCards.map((number) => giftCards.get(number)?.balance.toFixed(2));
  expect(left).toEqual(left.map(() => '0.00'));
}

/** The road has ended in exactly the purchase that the shopper meant, charged once. */
export function expectOneOrder({ order, charges: methods = ['CREDIT_CARD'] }: Road) {
  const { orders, charges } = sandbox().shop;
  expect(orders).toMatchObject([order]);
  expectOrderAsApproved();
  expect(charges.map(({ method }) => method)).toEqual(methods);
  const charged = charges.reduce((sum, { amount }) => sum.plus(amount), new Decimal(0));
  expect(charged.toFixed(2)).toBe(orders[0]?.pricing.total.toFixed(2));
}
