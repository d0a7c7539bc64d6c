/*
 * Drives the whole app through checkout, from a filled bag to a placed order. The helpers build on
 * one another: the bag is put in at the sandbox's shop and loaded into the launched app's store,
 * then the checkout is opened over it, then delivery is chosen to get to payment. Placing the
 * order is a separate step, taken once the payment step shows.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { sleep } from '@/foundation/utils/sleep';
import { samples } from '@/sandbox/catalogue/samples';
import type { LineExtras } from '@/sandbox/shop/createHandles';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { setCustomerInfo, updateShippingAddress } from '@/state/cart/shipping';
import { newYorkAddress, storedToken } from './commerce';
import { shareTestStore, signInMember } from './createTestStore';
import { pressWhenShown } from './interactions';
import { launchApp } from './launchApp';
import { sandbox } from './sandbox';

export const GUEST_EMAIL = 'guest@example.com';

export interface Bag {
  lines?: ({ variantId: string } & LineExtras)[];
  member?: boolean;
  /** The basket holds an address and an e-mail already. */
  addressed?: boolean;
}

/** The whole app, with a bag that can be checked out. */
export async function fillBag({ lines = [samples.polo], member, addressed }: Bag = {}) {
  const { app, navigator } = await launchApp();
  if (!app.store) throw new Error('The app has no store.');
  const store = shareTestStore(app.store);
  const { dispatch } = store;

  await act(async () => {
    // Has to come first: the customer id below is read from the token that is stored by then.
    await (member ? signInMember(store) : commerceDataSource.fetchCart());
    const customerId = (await storedToken()).token.customer_id ?? '';
    for (const { variantId, ...extras } of lines)
      sandbox().shop.putInBasket(customerId, variantId, 1, extras);
    // The lines went in at the shop, not through the store, so the store has to fetch them.
    await Promise.all([fetchCart(dispatch), fetchAvailablePayments(dispatch)]);
    // Leaves only this callback. The checkout can still be opened, with the address and e-mail yet
    // to be filled in.
    if (!addressed) return;
    await updateShippingAddress(dispatch, { shipmentId: 'me', address: newYorkAddress });
    await setCustomerInfo(dispatch, { email: GUEST_EMAIL });
  });

  const openCheckout = (data?: CheckoutRouteData) => act(() => navigator.open('/cart/checkout', data));
  return { store, dispatch, navigator, openCheckout };
}

export async function startCheckout(bag?: Bag) {
  const app = await fillBag(bag);
  await app.openCheckout();
  return app;
}

export const press = pressWhenShown;

/**
 * The name is matched from its start, so "Standard" also finds a label that goes on after that
 * word. It is put into the pattern unescaped.
 */
export const deliveryOption = (name: string) =>
  screen.findByRole('radio', { name: new RegExp(`^Delivery option - ${name}`) });

export const paymentStep = () => screen.findByRole('button', { name: 'Place Order' });

/** To New York, with standard shipping. */
export async function reachPayment(bag?: Bag) {
  // The bag is spread last, so one that says `addressed: false` wins over this default.
  const app = await startCheckout({ addressed: true, ...bag });
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');
  await paymentStep();
  return app;
}

/** At once, though a message may have come up just before. Ends when the outcome shows. */
export async function tapPlaceOrder() {
  await press('Place Order');
  // The check below passes at once when no button is busy yet, so it must not run before the
  // debounce is over.
  await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 50));
  await waitFor(() => expect(screen.queryByRole('button', { busy: true })).not.toBeOnTheScreen());
}

export async function placeOrder() {
  // Looks the button up again on each try, since `tapPlaceOrder` itself doesn't wait for it to be
  // enabled.
  await waitFor(async () => expect(await paymentStep()).toBeEnabled());
  await tapPlaceOrder();
}
