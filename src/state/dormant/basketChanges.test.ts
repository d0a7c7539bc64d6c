/*
 * Takes one basket through changes of address, payment and delivery, and reads the store after
 * each. The steps build on each other, so their order matters.
 */
import { PaymentInstruments } from '@/commerce/records/payment';
import { bopisShippingMethodId } from '@/foundation/constants/commerce';
import { samples } from '@/sandbox/catalogue/samples';
import { addToCart } from '@/state/cart/addToCart';
import { getBopisShipment, getCart } from '@/state/selectors/cart';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { usd } from '@/testing/records';
import {
  addPayment,
  removeShipment,
  removeShippingMethod,
  setShipment,
  updateBillingAddress,
  updatePayment,
} from './basketChanges';
import { getRegularShipment } from './selectors';

it('shows the basket with its billing address, its payment and its delivery as they were changed', async () => {
  const { dispatch, getState } = createTestStore();
  const cart = () => getCart(getState());
  // The basket has to exist first, and its id is needed for the payment calls.
  const { id } = await addToCart(dispatch, samples.polo.variantId);

  await updateBillingAddress(dispatch, { address: newYorkAddress });
  expect(cart()?.billingAddress?.address1).toBe(newYorkAddress.address1);

  const paymentMethodId = PaymentInstruments.KLARNA;
  await addPayment(dispatch, id, { paymentMethodId });
  // The payment's id is read from the store after the add. With none there, the empty id would be
  // sent.
  await updatePayment(dispatch, id, cart()?.payments[0]?.id ?? '', { paymentMethodId, amount: usd(5) });
  // Exactly one payment may be left: the update changes the first one and does not add a second.
  expect(cart()?.payments).toMatchObject([{ amount: usd(5) }]);

  const shippingMethod = { id: bopisShippingMethodId };
  await setShipment(dispatch, { id: 'bopis', shippingMethod, fromStoreId: '1001' });
  expect(getBopisShipment(getState())).toBeDefined();
  // The pick-up shipment must not be taken for the regular one while both can be in the basket.
  expect(getRegularShipment(getState())?.id).not.toBe('bopis');
  await removeShippingMethod(dispatch, id, 'bopis');
  expect(getBopisShipment(getState())).toBeUndefined();

  // Created again, as removing the method took the whole shipment with it.
  await setShipment(dispatch, { id: 'bopis', shippingMethod, fromStoreId: '1001' });
  await removeShipment(dispatch, 'bopis');
  expect(getBopisShipment(getState())).toBeUndefined();
});
