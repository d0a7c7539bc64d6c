/*
 * Simulates an address lookup service over a fixed list of streets. A search turns typed text into
 * suggestions, each with a key made of house number and street index; the format route takes that
 * key apart again to return the address in fields. No state is kept between the two calls, so the
 * key must carry all that the second one needs. Both routes demand the token from the settings.
 */
import { Hono } from 'hono';
import { settings } from '@/sandbox/settings';

const MAX_SUGGESTIONS = 5;
const USUAL_HOUSE_NUMBER = '100';

/** Every house number exists on these streets. */
const STREETS = [
  ['West 26th Street', 'New York', 'NY', '10001'],
  ['Madison Avenue', 'New York', 'NY', '10016'],
  ['Park Avenue', 'New York', 'NY', '10022'],
  ['Main Street', 'Brooklyn', 'NY', '11201'],
  ['Main Street', 'Bozeman', 'MT', '59715'],
  ['Marlborough Street', 'Boston', 'MA', '02116'],
  ['Market Street', 'San Francisco', 'CA', '94105'],
  ['Maple Drive', 'Beverly Hills', 'CA', '90210'],
  ['Michigan Avenue', 'Chicago', 'IL', '60611'],
  ['Hennepin Avenue', 'Minneapolis', 'MN', '55403'],
  ['Congress Avenue', 'Austin', 'TX', '78701'],
  ['Ocean Drive', 'Miami Beach', 'FL', '33139'],
  ['Pine Street', 'Seattle', 'WA', '98101'],
] as const;

/**
 * Reads 12-1 as house number 12 on the second street, Madison Avenue. A malformed key leaves the
 * index undefined, which becomes NaN and finds no street, just like an index past the end.
 */
function addressOf(key: string) {
  const [, houseNumber, streetIndex] = /^(\d+)-(\d+)$/.exec(key) ?? [];
  const street = STREETS[Number(streetIndex)];
  if (!street) return undefined;
  const [name, locality, region, postalCode] = street;
  return {
    address_line_1: `${houseNumber} ${name}`,
    address_line_2: '',
    locality,
    region,
    postal_code: postalCode,
    country: 'USA',
  };
}

/** Where each typed word begins a word of the text; nothing when one of them does not. */
function matchedRanges(text: string, words: string[]): number[][] | undefined {
  const ranges = words.map((word) => {
    // The added space lets a word match at the very start of the text, and makes up for the one
    // before the word: the index found is the word's own place in the unpadded text. So ave
    // matches Avenue, but venue does not.
    const start = ` ${text.toLowerCase()}`.indexOf(` ${word}`);
    return start < 0 ? [] : [start, start + word.length];
  });
  // Sorted by place in the text, whatever order the words were typed in.
  return ranges.every((range) => range.length > 0) ? ranges.sort(([a = 0], [b = 0]) => a - b) : undefined;
}

function suggestionsFor(typed: string) {
  // Punctuation only separates words; input without a letter or digit suggests nothing.
  const words = typed.toLowerCase().match(/[a-z\d]+/g);
  if (!words) return [];
  // Only a whole number at the start counts: 12 madi gives 12, while 26th gives the usual 100, as
  // its digits run into letters.
  const houseNumber = /^\s*(\d+)\b/.exec(typed)?.[1] ?? USUAL_HOUSE_NUMBER;
  // Streets are taken in list order, so typing m yields Madison Avenue, both Main Streets,
  // Marlborough Street and Market Street, and the limit cuts off Maple Drive.
  return STREETS.flatMap(([name, city, state, zipCode], index) => {
    const text = `${houseNumber} ${name}, ${city} ${state} ${zipCode}`;
    const matched = matchedRanges(text, words);
    return matched ? [{ global_address_key: `${houseNumber}-${index}`, text, matched }] : [];
  }).slice(0, MAX_SUGGESTIONS);
}

const problem = (title: string) => ({ error: { title } });

export const createAddressLookup = () =>
  new Hono()
    .use(async (c, next) =>
      c.req.header('Auth-Token') === settings.addressToken ? next() : c.json(problem('Unauthorized'), 401),
    )
    .post('/search/v1', async (c) => {
      // A body that is not JSON counts as missing, and so gets the 400 below rather than a server
      // error.
      const body = await c.req.json<{ components?: { unspecified?: unknown[] } }>().catch(() => undefined);
      const typed = body?.components?.unspecified?.[0];
      if (typeof typed !== 'string') return c.json(problem('Bad Request'), 400);
      return c.json({ result: { suggestions: suggestionsFor(typed) } });
    })
    .get('/format/v1/:key', (c) => {
      const address = addressOf(c.req.param('key'));
      return address ? c.json({ result: { address } }) : c.json(problem('Not Found'), 404);
    });
