import { number as checkCardNumber } from 'card-validator';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { keys, string } from '@/foundation/i18n/i18n';
import { errorMessages } from './errorMessages';

const supportedCardTypes: Record<string, PaymentCardType> = {
  'american-express': PaymentCardType.amex,
  discover: PaymentCardType.discover,
  mastercard: PaymentCardType.masterCard,
  visa: PaymentCardType.visa,
};

const withoutHyphens = (cardNumber: string) => cardNumber.replaceAll('-', '');

/** Nothing for a card that the shop does not take. */
export function getCardType(cardNumber: string | null | undefined): PaymentCardType | undefined {
  const card = cardNumber ? checkCardNumber(withoutHyphens(cardNumber)).card : null;
  return card ? supportedCardTypes[card.type] : undefined;
}

/** The message of a card number that is not acceptable. */
export function creditCardNumberTest(value: string): string | undefined {
  const digits = withoutHyphens(value);
  const { card, isPotentiallyValid, isValid } = checkCardNumber(digits);
  if (!card || !supportedCardTypes[card.type]) return errorMessages.cc;

  const [length = 0] = card.lengths;
  if (digits.length < length) return string(keys.errors.ccLength, { length });
  return isPotentiallyValid && isValid ? undefined : errorMessages.cc;
}

const isNumeric = (text: string) => /^\d+$/.test(text);

/** Reads a card's two-digit year as one of this century. */
const fullYear = (expYear: string) => Math.floor(new Date().getFullYear() / 100) * 100 + Number(expYear);

export const isExpMonthValid = (expMonth: string): boolean => /^(0[1-9]|1[0-2])$/.test(expMonth);

export const isExpYearValid = (expYear: string): boolean =>
  /^\d{2}$/.test(expYear) && fullYear(expYear) >= new Date().getFullYear();

/** A card is good through the last day of its expiry month. */
export function isExpiryValid(expMonth: string, expYear: string): boolean {
  const month = Number(expMonth);
  if (!isNumeric(expMonth) || !isNumeric(expYear) || month < 1 || month > 12) return false;
  // `Date` counts months from 0, so this is the first moment of the month after.
  return new Date(fullYear(expYear), month) > new Date();
}

export interface CardFormValues {
  cardNumber: string;
  name: string;
  expMonth: string;
  expYear: string;
  securityCode?: string;
}
