/*
 * Draws the payment step alone, without the rest of the checkout, and fills in its forms. The
 * basket is first brought at the sandbox's shop to the state that the earlier steps would leave,
 * then loaded into a test store, and only then is the step drawn from that store. The form helpers
 * work on whatever is on the screen, so they come after the drawing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { ErrorLine } from '@/components/FormTextInput/ErrorLine';
import { doNothing } from '@/foundation/utils/noop';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { CheckoutPayment } from '@/screens/Checkout/payment/CheckoutPayment';
import { PaymentEntry } from '@/screens/Checkout/payment/PaymentEntry';
import type { CheckoutPaymentProps } from '@/screens/Checkout/types';
import { useNotedLock } from '@/screens/Checkout/usePaymentLock';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { preparePickUp } from '@/state/cart/pickUps';
import { setNetworkStatus } from '@/state/global/setters';
import { useAppSelector } from '@/state/hooks';
import { getCart, getCartShippingAddress } from '@/state/selectors/cart';
import { newYorkAddress } from './commerce';
import { createTestStore, signInMember } from './createTestStore';
import { pressButton } from './interactions';
import { renderWithApp } from './renderWithApp';
import { sandbox } from './sandbox';

interface Options {
  member?: boolean;
  /** The polo is picked up in this store, not shipped. */
  storeId?: string;
  /** Changes the basket before the step is drawn. */
  prepare?: (cartId: string) => Promise<unknown>;
  props?: Partial<CheckoutPaymentProps>;
}

/**
 * Stands in for the checkout around the step: it takes the cart and address from the store, holds
 * the payment lock, and shows the lock's notices as error lines so that a test can read them.
 */
function Step({ isPickedUp, ...props }: Partial<CheckoutPaymentProps> & { isPickedUp: boolean }) {
  const cart = useAppSelector(getCart);
  const lock = useNotedLock();
  const shippingAddress = useAppSelector(getCartShippingAddress);
  // Without a cart in the store nothing is drawn, and a query for the step's fields finds none.
  if (!cart) return null;

  // The caller's props are spread last, so they replace any of the defaults, the cart and lock
  // included.
  return (
    <PaymentEntry lock={lock} shippingAddress={isPickedUp ? undefined : shippingAddress}>
      {lock.notices.map((notice) => (
        <ErrorLine key={notice} message={notice} />
      ))}
      <CheckoutPayment
        cart={cart}
        lock={lock}
        expressPayPalReady={false}
        expressKlarnaReady={false}
        dismissExpressPayPal={jest.fn()}
        dismissExpressKlarna={jest.fn()}
        checkoutDeliveryMethods={[]}
        receivesMessages={false}
        showStyleQuizAfterCompleteOrder={false}
        {...props}
      />
    </PaymentEntry>
  );
}

/** Draws the payment step over a bag of one polo that has been through the steps before it. */
export async function renderPaymentStep({ member, storeId, prepare, props }: Options = {}) {
  const store = createTestStore();
  const client = commerceDataSource;
  // Only a failure to load the saved payments is passed over. A failed sign-in still ends the
  // test.
  if (member) await signInMember(store).then(() => fetchSavedPayments(store.dispatch).catch(doNothing));

  const { id, customerInfo } = await client.fetchCart();
  // Goes in for the customer whose basket was just fetched, so `id` below is the basket that holds
  // the polo.
  sandbox().shop.putInBasket(customerInfo?.customerId ?? '', samples.polo.variantId, 1, { storeId });
  await client.setCustomerInfo({ email: 'shopper@example.com' });
  // A polo that is picked up gets neither an address nor a shipping method.
  if (!storeId) {
    await client.setShipmentAddress({ shipmentId: 'me', address: newYorkAddress, useAsBilling: true });
    // Takes the method that the shop names as its default for this basket.
    await client.addShippingMethod(id, 'me', (await client.getShippingMethods(id))?.defaultDeliveryId ?? '');
  }
  // Runs once the basket is complete but before the store loads it, so the first drawing already
  // shows its changes.
  await prepare?.(id);
  await preparePickUp(store.dispatch);
  await Promise.all([calculateBasket(store.dispatch), fetchAvailablePayments(store.dispatch)]);
  setNetworkStatus(store.dispatch, true);
  const view = renderWithApp(<Step isPickedUp={storeId !== undefined} {...props} />, {
    store,
    pathname: '/cart/checkout',
  });
  // The wallet says whether it can pay just after the first drawing.
  await act(async () => {});
  return view;
}

/** Fills fields by their labels, one after the other. */
export async function fillIn(fields: Record<string, string>) {
  // One field at a time, in the order written. Each is waited for, so a field may depend on the
  // one before it.
  for (const [label, text] of Object.entries(fields)) {
    const field = await screen.findByLabelText(label);
    await act(async () => fireEvent.changeText(field, text));
  }
}

/**
 * The card expires in 03/45. A test of a refused card passes another number and keeps the rest.
 */
export const fillCard = (number: string = shopSamples.cards.visa) =>
  fillIn({ 'Card Number': number, 'Name on Card': 'Maya Lindqvist', MM: '03', YY: '45', CVV: '737' });

export async function applyGiftCard({ number, pin }: { number: string; pin: string }) {
  const title = screen.getByRole('button', { name: 'Redeem gift card' });
  // The title is pressed only while folded, as a second press would be expected to fold the form
  // away again.
  if (!title.props.accessibilityState.expanded) fireEvent.press(title);
  await fillIn({ 'GIFT CARD NUMBER': number, PIN: pin });
  await act(async () => pressButton('Apply gift card'));
}
