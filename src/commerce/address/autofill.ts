import { VALID_STATES } from '@/foundation/constants/regions';

const TRAILING_ZIP_CODE = /\d{5}(?:[- ]?\d{4})?$/;

export interface AddressParts {
  street: string;
  city: string;
  stateCode: string;
  postalCode: string;
}

/** Splits "street, city, ST zip". */
function convertStringAddress(text: string): AddressParts {
  const [street = '', city = '', region = ''] = text.split(',');
  const [stateCode = '', postalCode = ''] = region.trimStart().split(' ');
  return { street, city: city.trimStart(), stateCode, postalCode };
}

/** iOS writes "street, city ST zip": this puts in the comma that `convertStringAddress` needs. */
export function convertIOSAutofillAddress(text: string): string {
  // The last one, because a street such as "NE Oak St" can hold a state's code too.
  const state = [...text.matchAll(/\b[A-Z]{2}\b/g)].findLast(([word]) => VALID_STATES.includes(word));
  if (!state) return text;

  const streetAndCity = text.slice(0, state.index).trim().replace(/,$/, '');
  const zipCode = text.match(TRAILING_ZIP_CODE)?.[0];
  return [`${streetAndCity}, ${state[0]}`, zipCode].filter(Boolean).join(' ');
}

function readAndroidAutofill(text: string, previous: string): AddressParts | undefined {
  const isFinishedByHand = previous.endsWith(', US');
  const isWholeAddress = text.endsWith(', USA') && text.split(', ').length >= 4;
  return isWholeAddress && !isFinishedByHand ? convertStringAddress(text) : undefined;
}

/** Reads "street, city ST zip", as iOS and the address lookup write it. */
export function readAddressLine(text: string): AddressParts | undefined {
  if (!text.includes(', ')) return undefined;
  const parts = convertStringAddress(convertIOSAutofillAddress(text));
  return VALID_STATES.includes(parts.stateCode) && TRAILING_ZIP_CODE.test(parts.postalCode)
    ? parts
    : undefined;
}

/** The whole address that the system has written into a street field, or nothing for typed text. */
export const readAutofilledAddress = (os: 'ios' | 'android', text: string, previous: string) =>
  os === 'android' ? readAndroidAutofill(text, previous) : readAddressLine(text);
