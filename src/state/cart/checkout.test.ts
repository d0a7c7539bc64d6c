/*
 * Walks a sandbox basket through checkout and compares what the store's selectors give after each
 * step with what was sent. The long test keeps one basket from the first item to the gift card, so
 * its steps lean on what the earlier ones left there, and it ends with a second store that has to
 * find the same basket. The shorter tests cover an order that must stop before it is submitted and
 * a payment request that arrives twice.
 */
import { waitFor } from '@testing-library/react-native';
import { NotOfferedError } from '@/commerce/common/NotOfferedError';
import { commerceDataSource } from '@/commerce/dataSource';
import * as commerceCloud from '@/commerce/isDataSource';
import { orderParts } from '@/commerce/orders/orderParts';
import { PaymentInstruments } from '@/commerce/records/payment';
import { DeliveryOption } from '@/commerce/records/store';
import type { Currency } from '@/foundation/money/types';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchStartData } from '@/state/launch/fetchStartData';
import { getCart, getCartShippingAddress, getCustomerInfoEmail, getGiftCards } from '@/state/selectors/cart';
import { addPayment } from '@/testing/addPayment';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { addToCart } from './addToCart';
import { changeBasket, currentBasket } from './changeBasket';
import { removePayment } from './payments';
import { placeApprovedOrder } from './placeApprovedOrder';
import { billTo, payBesideGiftCards } from './prepareOrder';
import { addShippingMethod, setCustomerInfo, updateShippingAddress } from './shipping';

it('orders nothing where only Commerce Cloud could charge for it', async () => {
  const { dispatch, getState } = await fillBag([samples.polo]);
  const cart = getCart(getState());
  if (!cart) throw new Error('There is no bag.');
  jest.spyOn(commerceCloud, 'isDataSource').mockReturnValue(false);
  const submit = jest.fn();
  // The approved parts come from the very cart that `prepare` gives, so no difference between the
  // two can be what stops the order.
  const purchase = { approved: orderParts(cart), prepare: async () => cart, submit };

  await expect(placeApprovedOrder(dispatch, purchase)).rejects.toThrow(NotOfferedError);
  expect(submit).not.toHaveBeenCalled();
  // The spy stays on the module until it is restored, and the tests below need the real answer.
  jest.restoreAllMocks();
});

it('follows the basket through the steps of checkout', async () => {
  const { dispatch, getState } = createTestStore();
  const { id } = await addToCart(dispatch, samples.polo.variantId);

  await setCustomerInfo(dispatch, { email: 'shopper@example.com' });
  await updateShippingAddress(dispatch, { shipmentId: DeliveryOption.Home, address: newYorkAddress });
  // Takes the default that the shop names for this basket, so the expectation below compares with
  // an offered method and not with a fixed id.
  const methodId = (await commerceDataSource.getShippingMethods(id))?.defaultDeliveryId ?? '';
  await addShippingMethod(dispatch, id, DeliveryOption.Home, methodId);
  expect(getCustomerInfoEmail(getState())).toBe('shopper@example.com');
  expect(getCartShippingAddress(getState())?.address1).toBe(newYorkAddress.address1);
  expect(getCart(getState())?.shipments[0]?.shippingMethod?.id).toBe(methodId);

  await changeBasket(dispatch, async (basket) => billTo(basket, await currentBasket(basket), newYorkAddress));
  expect(getCart(getState())?.billingAddress?.address1).toBe(newYorkAddress.address1);

  const { number, pin } = shopSamples.giftCards.large;
  const payByGiftCard = async () => {
    await addPayment(dispatch, id, {
      paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE,
      giftCertificateCode: number,
      giftCertificatePin: pin,
    });
    // Checked within the helper, so that the removal and the relaunch both start from a basket
    // that has the card.
    expect(getGiftCards(getState())).toHaveLength(1);
  };
  await payByGiftCard();
  // The id has to be the one in the basket: for an unknown id, `removePayment` gives the cart back
  // unchanged.
  await removePayment(dispatch, getGiftCards(getState())[0]?.id ?? '');
  expect(getGiftCards(getState())).toEqual([]);

  // The app is quit, and launched again. The card may be paying on another device by then.
  await payByGiftCard();
  const relaunched = createTestStore();
  await fetchStartData(relaunched.dispatch);
  // The card need not be in the store yet when `fetchStartData` resolves, so this tries again
  // until it is.
  await waitFor(() => expect(getGiftCards(relaunched.getState())).toHaveLength(1));
});

it('pays once when a gateway sends the payment twice', async () => {
  const { dispatch } = await fillBag([samples.polo]);
  // The pattern matches the request that adds a payment; taken as new both times, it would leave
  // two.
  sandbox().breakRequest(/POST .*payment_instruments/, 'repeat');
  const pay = (amount: Currency) => ({ paymentMethodId: PaymentInstruments.PAYPAL, amount });
  const { payments } = await changeBasket(dispatch, (basket) => payBesideGiftCards(basket, { pay }));
  expect(payments).toHaveLength(1);
});
