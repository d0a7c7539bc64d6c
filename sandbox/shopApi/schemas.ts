/*
 * Defines the request bodies for addresses and payments, with the address rules that yup alone
 * does not cover. A body that passes addressSchema is reduced by addressIn to a plain Address,
 * which assertShippable can then judge.
 */
import { pickBy } from 'es-toolkit/object/pickBy';
import { boolean, type InferType, mixed, number, object, string } from 'yup';
import type { Address } from '@/sandbox/shop/types';
import { Fault } from './Fault';

const addressFields = {
  first_name: string(),
  last_name: string(),
  company_name: string(),
  address1: string(),
  address2: string(),
  city: string(),
  state_code: string(),
  postal_code: string(),
  country_code: string(),
  phone: string(),
};

export const addressSchema = object({
  ...addressFields,
  address_id: string(),
  preferred: boolean(),
  c_shippingEmailAddress: string(),
});

export function addressIn(body: InferType<typeof addressSchema>): Address {
  // Keeps only the address fields proper, so address_id, preferred and the shipping email do not
  // end up in the Address. A state code such as 'ny' is stored as 'NY'.
  const address: Address = pickBy(body, (_, name) => name in addressFields);
  return body.state_code ? { ...address, state_code: body.state_code.toUpperCase() } : address;
}

/** A basket with nothing to ship is given only a country. */
export function assertShippable({ country_code = 'US', postal_code = '', address1 }: Address) {
  // Accepts 10001, 10001-1234 and 100011234, but not 00000 or 1000. A missing postal code passes
  // only if there is no street address either.
  const isKnownPlace = /^(?!0{5})\d{5}(-?\d{4})?$/.test(postal_code) || (!postal_code && !address1);
  if (country_code.toUpperCase() === 'US' && isKnownPlace) return;
  throw new Fault(400, 'HookStatusException', 'The shop does not deliver to this address.', {
    statusCode: 'Invalid shipping address',
  });
}

/**
 * Passes only when the field is absent, so even an empty string in it refuses the whole payment.
 */
const neverInTheClear = mixed().test(
  'encrypted',
  'Card data must be encrypted',
  (value) => value === undefined,
);

export const paymentSchema = object({
  payment_method_id: string().required(),
  amount: number().min(0),
  customer_payment_instrument_id: string(),
  payment_card: object({
    holder: string(),
    card_type: string(),
    credit_card_token: string(),
    number: neverInTheClear,
    security_code: neverInTheClear,
  }).optional(),
  c_encryptedCardNumber: string(),
  c_encryptedMonth: string(),
  c_encryptedYear: string(),
  c_encryptedSecurityCode: string(),
  c_giftCertificateCode: string(),
  c_giftCertificatePin: string(),
  c_applePayData: string(),
});
