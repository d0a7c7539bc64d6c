import { faultOf } from '@/commerce/client/errors';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedPayment, PaymentInstruments } from '@/commerce/records/payment';
import { responseOf } from '@/platform/http/HttpClient';
import { amountDue } from './amountDue';

/** The cart's first payment by this method; with `id`, that very payment. */
export const findPayment = (
  cart: Pick<NormalizedCart, 'payments'> | null | undefined,
  method: PaymentInstruments,
  id?: string,
): NormalizedPayment | undefined =>
  cart?.payments?.find((payment) => payment.paymentMethodId === method && (!id || payment.id === id));

export type ApprovedPayPalPayment = NormalizedPayment & { sfccOrderNumber: string; payPalPayerID: string };

export const isApprovedPayPal = (payment?: NormalizedPayment): payment is ApprovedPayPalPayment =>
  Boolean(payment?.sfccOrderNumber && payment.payPalPayerID);

/** Whether the order still costs what the shopper has approved. */
export const isCurrentApproval = ({ amount }: ApprovedPayPalPayment, cart: NormalizedCart | null): boolean =>
  Boolean(amount?.value.equals(amountDue(cart).value));

/** The backend turned a request down because of the address, which came from the shopper's wallet. */
export function isShippingAddressRefusal(error: unknown): boolean {
  if (responseOf(error)?.status !== 400) return false;
  const statusCode = faultOf(error)?.arguments?.statusCode;
  return typeof statusCode === 'string' && statusCode.toLowerCase().includes('shipping address');
}
