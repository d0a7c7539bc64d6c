import type { AddressRequest, NormalizedAddress } from '@/commerce/records/address';
import type { NormalizedPayment, PaymentInstrumentRequest } from '@/commerce/records/payment';

/** The address as passed in, with what a record cannot do without. */
export function addressFromRequest(address?: AddressRequest): NormalizedAddress {
  if (!address) throw new Error('Address is required');
  return { firstName: '', address1: '', city: '', stateCode: '', postalCode: '', ...address };
}

/** The payment as a backend would hand it back: without the card's number and security code. */
export function paymentFromRequest(payment: PaymentInstrumentRequest, fallbackId: string): NormalizedPayment {
  const { id = fallbackId, paymentMethodId, amount } = payment;
  if (!payment.paymentCard) return { id, paymentMethodId, amount };
  const { number, securityCode: _securityCode, ...card } = payment.paymentCard;
  const paymentCard = { expirationMonth: 0, expirationYear: 0, numberLastDigits: number?.slice(-4), ...card };
  return { id, paymentMethodId, amount, paymentCard };
}
