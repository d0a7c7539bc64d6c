import { regionNames, VALID_STATES } from '@/foundation/constants/regions';

export interface AddressParts {
  street: string;
  /** Left out rather than empty, so that the form keeps what the shopper typed there. */
  address2?: string;
  city: string;
  stateCode: string;
  postalCode: string;
}

const COUNTRY = /[,\s]+(?:USA?|U\.S\.(?:A\.?)?|United States(?: of America)?|Estados Unidos|EE\. ?UU\.?)$/i;

const CODES = new Map(Object.entries(regionNames).map(([code, name]) => [name.toUpperCase(), code]));
const STATE = [...CODES.keys(), ...VALID_STATES.map(([a, b]) => `${a}\\.?${b}\\.?`)].join('|');
const REGION = new RegExp(`[,\\s]+(${STATE})(?:[,\\s]+(\\d{5})(?:[- ]?(\\d{4}))?)?$`, 'i');

// "Sault Ste. Marie" is a town.
const SUITE = String.raw`ste\b\.?(?=\s*(?:\S*\d|[a-z]\b))`;
const UNIT = String.raw`(?:#|(?:apt|apartment|unit|suite|floor|fl|room|rm|building|bldg|lot)\b\.?|${SUITE})\s*`;
const ONLY_UNIT = new RegExp(String.raw`^${UNIT}\S*$`, 'i');
const UNIT_BEFORE_CITY = new RegExp(String.raw`^((?:.*\s)?(?:${UNIT}|box\s+)[^\s,]+)\s+(?=[^,]+$)`, 'i');
const HOUSE = /^\d+[a-z]?\s+(?!fl)/i;

/** Splits "street, second line, city, ST zip", of which all but the street may be missing. */
export function convertStringAddress(text: string): AddressParts {
  const [first = '', ...lines] = text.replace(COUNTRY, '').split(/\s*,[\s,]*/);
  const [stateCode = '', postalCode = ''] = lines.length > 1 ? (lines.pop()?.split(' ') ?? []) : [];
  const city = lines.pop() ?? '';
  // Some write the building's name or the apartment before the street.
  const all = [first, ...lines];
  const street = all.find((line) => HOUSE.test(line)) ?? all.find((line) => !ONLY_UNIT.test(line)) ?? first;
  const address2 = all.filter((line) => line !== street).join(', ');
  return { street, ...(address2 && { address2 }), city, stateCode, postalCode };
}

/** Phones write "street, city ST zip", and much else: this makes of it what `convertStringAddress` splits. */
export function convertIOSAutofillAddress(text: string): string {
  const line = text
    .trim()
    .replace(/,?\s*\n\s*/g, ', ')
    .replace(COUNTRY, '')
    .replace(/(\d)[.,]+$/, '$1');
  // From the end, because a street such as "NE Oak St" can hold a state's code too.
  const region = REGION.exec(line);
  if (!region) return text;

  const [, state = '', zipCode, extension] = region;
  const name = state.replaceAll('.', '');
  // Without a ZIP code, "Rose Ct" is a street.
  if (!zipCode && name.length === 2 && name !== name.toUpperCase()) return text;

  const place = line.slice(0, region.index).replace(UNIT_BEFORE_CITY, '$1, ');
  const postalCode = [zipCode, extension].filter(Boolean).join('-');
  return `${place}, ${CODES.get(name.toUpperCase()) ?? name.toUpperCase()} ${postalCode}`.trim();
}

/** Reads a whole address on one line, as phones and the address lookup write it. */
export function readAddressLine(text: string): AddressParts | undefined {
  const parts = convertStringAddress(convertIOSAutofillAddress(text));
  const isPlace = VALID_STATES.includes(parts.stateCode) && /^\D+$/.test(parts.city);
  return isPlace && !ONLY_UNIT.test(parts.city) ? parts : undefined;
}

/** Divides a street that is too long for one line at its first comma, which phones write between street and apartment. */
export function splitStreet(text: string): Pick<AddressParts, 'street' | 'address2'> {
  const [, street = text, address2] = /^([^,]+),\s*(.+)$/.exec(text) ?? [];
  return { street, address2 };
}
