/*
 * Checks the builder in both directions: a prepared order turned into the lines of the payment
 * sheet, and a wallet contact turned into an address for the basket. The second test also runs the
 * validator, since the two have to agree on what a good address looks like.
 */
import { Decimal } from 'decimal.js';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newClient, prepareOrder } from '@/testing/commerce';
import { ApplePayRequestBuilder } from './ApplePayRequestBuilder';
import { addressValidator } from './addressValidator';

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
  // The amounts are added as they stand, so the discount has to carry its own minus sign.
  // `Decimal` avoids the rounding errors of floating-point sums.
  expect(Decimal.sum(...displayItems.map(({ amount }) => amount.value)).toFixed(2)).toBe(total.amount.value);
});

it("takes a contact's details as iPhones write them", () => {
  // The contact has curly apostrophes, an en dash, trailing spaces, invisible direction marks and
  // a non-breaking space around the phone number, two address lines in one string, and a state
  // written out in full.
  const { address } = ApplePayRequestBuilder.getFullShippingAddressOptions(
    {
      name: { givenName: 'D’Arcy ', familyName: 'O’Brien' },
      phoneNumber: '\u202A+1\u00A0212.555.0142\u202C',
      emailAddress: 'darcy@example.com ',
      postalAddress: {
        street: '12 St. Mary’s Rd\nApt 4–B',
        city: 'Lee’s Summit',
        state: 'Missouri',
        postalCode: '64063 1234',
        ISOCountryCode: 'US',
      },
    },
    'basket',
  );
  expect(address).toEqual({
    firstName: "D'Arcy",
    lastName: "O'Brien",
    phone: '2125550142',
    emailAddress: 'darcy@example.com',
    address1: "12 St. Mary's Rd",
    address2: 'Apt 4-B',
    city: "Lee's Summit",
    stateCode: 'MO',
    postalCode: '64063-1234',
    countryCode: 'US',
  });
  // The address passes only because it was rewritten first: the delivery name patterns, for one,
  // take a straight apostrophe but not a curly one.
  expect(addressValidator(address, false, false)).toBe('');
});
