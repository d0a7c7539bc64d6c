import {
  type PaymentInstrumentRequest,
  PaymentInstruments,
  type SavedPaymentMethod,
} from '@/commerce/records/payment';
import { type CardFormValues, getCardType } from '@/foundation/validation/cardRules';
import { CardEncryption } from './CardEncryption';

/** A typed card as the bag and the account take it: only its holder and its network stay readable. */
export async function normalizeCreditCardDataToAddPayment(
  card: CardFormValues,
): Promise<PaymentInstrumentRequest> {
  return {
    paymentMethodId: PaymentInstruments.CREDIT_CARD,
    paymentCard: { holder: card.name.trim(), cardType: getCardType(card.cardNumber) },
    ...(await CardEncryption.encryptCardData({
      // The form's rule lets a number be typed in groups.
      number: card.cardNumber.replace(/\D/g, ''),
      expiryMonth: card.expMonth,
      expiryYear: card.expYear.length === 2 ? `20${card.expYear}` : card.expYear,
      cvv: card.securityCode,
    })),
  };
}

export async function savedCardRequest(
  { paymentCard }: SavedPaymentMethod,
  cvv: string,
  customerNumber: string | undefined,
): Promise<PaymentInstrumentRequest> {
  const { encryptedSecurityCode } = await CardEncryption.encryptCardData({ cvv });
  return {
    paymentMethodId: PaymentInstruments.CREDIT_CARD,
    paymentCard,
    customerNumber,
    encryptedSecurityCode,
  };
}
