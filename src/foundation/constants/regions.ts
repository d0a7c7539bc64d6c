export const COUNTRY_CODE = 'US';

/** In the order of the state picker. */
export const states: Readonly<Record<string, string>> = {
  AL: 'Alabama',
  AK: 'Alaska',
  AZ: 'Arizona',
  AR: 'Arkansas',
  CA: 'California',
  CO: 'Colorado',
  CT: 'Connecticut',
  DE: 'Delaware',
  DC: 'District Of Columbia',
  FL: 'Florida',
  GA: 'Georgia',
  HI: 'Hawaii',
  ID: 'Idaho',
  IL: 'Illinois',
  IN: 'Indiana',
  IA: 'Iowa',
  KS: 'Kansas',
  KY: 'Kentucky',
  LA: 'Louisiana',
  ME: 'Maine',
  MD: 'Maryland',
  MA: 'Massachusetts',
  MI: 'Michigan',
  MN: 'Minnesota',
  MS: 'Mississippi',
  MO: 'Missouri',
  MT: 'Montana',
  NE: 'Nebraska',
  NV: 'Nevada',
  NH: 'New Hampshire',
  NJ: 'New Jersey',
  NM: 'New Mexico',
  NY: 'New York',
  NC: 'North Carolina',
  ND: 'North Dakota',
  OH: 'Ohio',
  OK: 'Oklahoma',
  OR: 'Oregon',
  PA: 'Pennsylvania',
  RI: 'Rhode Island',
  SC: 'South Carolina',
  SD: 'South Dakota',
  TN: 'Tennessee',
  TX: 'Texas',
  UT: 'Utah',
  VT: 'Vermont',
  VA: 'Virginia',
  WA: 'Washington',
  WV: 'West Virginia',
  WI: 'Wisconsin',
  WY: 'Wyoming',
};

const TERRITORIES = {
  AS: 'American Samoa',
  GU: 'Guam',
  PR: 'Puerto Rico',
  VI: 'Virgin Islands',
};
const MILITARY_POSTS = {
  AE: 'Armed Forces Europe',
  AA: 'Armed Forces Americas',
  AP: 'Armed Forces Pacific',
};

/** The names of all that an address may have for a state, by their codes. */
export const regionNames: Readonly<Record<string, string>> = { ...states, ...TERRITORIES, ...MILITARY_POSTS };

/** The state codes that an address may carry. */
export const VALID_STATES: readonly string[] = Object.keys(regionNames);

const lettersOf = (text: string) => text.replace(/[^a-z]/gi, '');

const codesByName = new Map([
  ...Object.entries(regionNames).map(([code, name]) => [lettersOf(name).toLowerCase(), code] as const),
  ['usvirginislands', 'VI'],
  ['washingtondc', 'DC'],
]);

/** The code for a state's whole name, and for a code with other signs around its letters, whose case stays. */
export function getStateCode(text: string): string | undefined {
  // Some say "Washington State".
  const letters = lettersOf(text).replace(/(..)state$/i, '$1');
  return codesByName.get(letters.toLowerCase()) ?? (letters.length === 2 ? letters : undefined);
}
