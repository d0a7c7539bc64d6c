import { errorMessages } from './errorMessages';
import { phoneNumberPatterns } from './patterns';

/** The message of a phone number that is not acceptable. */
export function phoneNumberTest(value: string): string | undefined {
  const digitCount = value.replace(/\D/g, '').length;
  if (digitCount > 0 && digitCount < 10) return errorMessages.phoneNumberMinLength;
  return Object.values(phoneNumberPatterns).some((pattern) => pattern.test(value))
    ? undefined
    : errorMessages.phone;
}
