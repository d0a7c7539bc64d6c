import { readExpressMessage } from './expressPage';

const SEAL = 'seal-1';
const address = {
  street_address: '1 Main St',
  city: 'Boston',
  region: 'MA',
  postal_code: '02108',
  country: 'SE',
};
const buyer = {
  first_name: 'Ida',
  last_name: 'Berg',
  phone: '6175550100',
  email: 'ida@example.com',
  address,
  age: 30,
};
const cancelled = { klarnaExpressCanceled: true };

it('takes only the known fields of the buyer', () => {
  expect(readExpressMessage(SEAL + JSON.stringify(buyer), SEAL)).toStrictEqual({
    addressData: {
      firstName: 'Ida',
      lastName: 'Berg',
      phone: '6175550100',
      emailAddress: 'ida@example.com',
      address1: '1 Main St',
      city: 'Boston',
      stateCode: 'MA',
      postalCode: '02108',
      countryCode: 'US',
    },
  });
});

it.each([
  ['a cancellation', `${SEAL}cancelExpressKlarna`, cancelled],
  ['a buyer without a phone', SEAL + JSON.stringify({ ...buyer, phone: '' }), cancelled],
  ['a buyer without an address', SEAL + JSON.stringify({ ...buyer, address: undefined }), cancelled],
  ['broken JSON', `${SEAL}{"first_name"`, cancelled],
  ['other text', `${SEAL}cancelExpressKlarna `, undefined],
  ['a buyer sent by another page', JSON.stringify(buyer), undefined],
  ['a cancellation sent by another page', 'cancelExpressKlarna', undefined],
])('reads %s', (_case, message, result) => {
  expect(readExpressMessage(message, SEAL)).toEqual(result);
});
