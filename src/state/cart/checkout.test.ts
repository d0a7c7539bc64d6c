import { commerceDataSource } from '@/commerce/dataSource';
import { PaymentInstruments } from '@/commerce/records/payment';
import { DeliveryOption } from '@/commerce/records/store';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import {
  getCart,
  getCartShippingAddress,
  getCustomerInfoEmail,
  getGiftCards,
  getIsCartLoading,
  getRegularShipment,
} from '@/state/selectors/cart';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { addToCart } from './addToCart';
import { calculateBasket } from './calculateBasket';
import { addPayment, removePayment } from './payments';
import {
  addShippingMethod,
  removeShipment,
  removeShippingMethod,
  setCustomerInfo,
  setShipment,
  updateBillingAddress,
  updateShippingAddress,
} from './shipping';

it('follows the basket through the steps of checkout', async () => {
  const { dispatch, getState } = createTestStore();
  const { id } = await addToCart(dispatch, samples.polo.variantId);

  await setCustomerInfo(dispatch, { email: 'shopper@example.com' });
  await updateShippingAddress(dispatch, { shipmentId: DeliveryOption.Home, address: newYorkAddress });
  const methodId = (await commerceDataSource.getShippingMethods(id))?.defaultDeliveryId ?? '';
  await addShippingMethod(dispatch, id, DeliveryOption.Home, methodId);
  expect(getCustomerInfoEmail(getState())).toBe('shopper@example.com');
  expect(getCartShippingAddress(getState())?.address1).toBe(newYorkAddress.address1);
  expect(getRegularShipment(getState())?.shippingMethod?.id).toBe(methodId);

  const beforeBilling = getCart(getState());
  await updateBillingAddress(dispatch, { address: newYorkAddress });
  expect(getCart(getState())).toBe(beforeBilling);

  const calculation = calculateBasket(dispatch, id, undefined, true);
  expect(getIsCartLoading(getState())).toBe(false);
  await calculation;
  expect(getCart(getState())?.billingAddress?.address1).toBe(newYorkAddress.address1);

  const { number, pin } = shopSamples.giftCards.large;
  await addPayment(dispatch, id, {
    paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE,
    giftCertificateCode: number,
    giftCertificatePin: pin,
  });
  expect(getGiftCards(getState())).toHaveLength(1);

  await removePayment(dispatch, getGiftCards(getState())[0]?.id ?? '');
  expect(getGiftCards(getState())).toEqual([]);
});

it('takes a shipment off the basket in either way', async () => {
  const { dispatch, getState } = createTestStore();
  const { id } = await addToCart(dispatch, samples.polo.variantId);
  const shipmentIds = () => getCart(getState())?.shipments?.map((shipment) => shipment.id);
  await setShipment(dispatch, { id: 'second' });
  await setShipment(dispatch, { id: 'third' });

  await removeShipment(dispatch, 'second');
  expect(shipmentIds()).toEqual([DeliveryOption.Home, 'third']);
  await removeShippingMethod(dispatch, id, 'third');
  expect(shipmentIds()).toEqual([DeliveryOption.Home]);
});
