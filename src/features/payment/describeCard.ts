import { compact } from 'es-toolkit/array/compact';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import type { PaymentCardRecord } from '@/commerce/records/payment';
import { keys, string } from '@/foundation/i18n/i18n';

/** What a list shows of a saved card: "Visa Ending in 1234", "EXP: 03/2027". What the card lacks is left out. */
export function describeCard(card: PaymentCardRecord) {
  const { holder, cardType, numberLastDigits, expirationMonth, expirationYear } = card;
  const ending = numberLastDigits && `${string(keys.creditCard.endingIn)} ${numberLastDigits}`;
  const date = compact([expirationMonth && String(expirationMonth).padStart(2, '0'), expirationYear]).join(
    '/',
  );

  return {
    holder,
    logo: getCreditCardImageSource(cardType),
    name: compact([cardType, ending]).join(' '),
    expiry: date && `${string(keys.creditCard.expires)} ${date}`,
  };
}
