import { Decimal } from 'decimal.js';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newClient, prepareOrder } from '@/testing/commerce';
import { ApplePayRequestBuilder } from './ApplePayRequestBuilder';

it('lists what adds up to the total, also with a promo code', async () => {
  const client = newClient();
  await client.fetchCart();
  await client.addLines([{ productId: samples.promoted.variantId }]);
  await client.addLines([{ productId: samples.polo.variantId }]);
  await client.applyPromo(shopSamples.coupons.twentyFiveOffHundred);

  const { displayItems, total } = ApplePayRequestBuilder.getPaymentDetailsInit(
    await prepareOrder(client),
    false,
  );
  expect(displayItems.map(({ label }) => label)).toEqual(['SUBTOTAL', 'DISCOUNTS', 'SHIPPING', 'TAXES']);
  expect(Decimal.sum(...displayItems.map(({ amount }) => amount.value)).toFixed(2)).toBe(total.amount.value);
});
