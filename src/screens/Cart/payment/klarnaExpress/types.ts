/**
 * The buyer's address as the basket takes it, and the sign-in's result: that address or a
 * cancellation.
 */
export interface KlarnaExpressAddress {
  firstName: string;
  lastName: string;
  phone: string;
  emailAddress: string;
  address1: string;
  address2?: string;
  city: string;
  stateCode: string;
  postalCode: string;
  countryCode: string;
}

export interface KlarnaExpressResult {
  addressData?: KlarnaExpressAddress;
  klarnaExpressCanceled?: true;
}
