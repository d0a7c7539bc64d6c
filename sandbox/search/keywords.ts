/*
 * Matches products to a typed phrase and works out what a mistyped one may have meant. Phrases and
 * product texts are split by the same rules, so both give comparable lower-case words. Word lists
 * are cached per product object and the vocabulary is built once, so a later change to a product
 * goes unnoticed.
 */
import { minBy } from 'es-toolkit/array/minBy';
import { memoize } from 'es-toolkit/function/memoize';
import { once } from 'es-toolkit/function/once';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { categoryPath } from '@/sandbox/catalogue/categories';
import type { Product } from '@/sandbox/catalogue/types';

const MAX_TYPOS = 2;

const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .replace(/['’]s\b/g, '')
    .match(/[\p{L}\d]+/gu) ?? [];
/**
 * Leaves a stem that begins both forms: "dresses" gives "dress", and "scarves" gives "scar", which
 * also starts "scarf".
 */
const singular = (word: string) => (word.length > 3 ? word.replace(/(?<=ss)es$|ves$|(?<!s)s$/, '') : word);

const nameWords = memoize((product: Product) => wordsOf(product.name));
const allWords = memoize((product: Product) => {
  const { id, name, brand, categoryIds, division, material, colours } = product;
  const colourWords = division ? colours.flatMap((colour) => [colour.name, colour.family]) : [];
  // A shelf such as "Ties & Scarves" would offer ties to someone who asked for a scarf.
  const places = categoryPath(categoryIds[0] ?? '')
    .map((category) => category.name)
    .filter((place) => !place.includes('&'));
  return wordsOf([id, name, brand, ...places, material, ...colourWords].join(' '));
});

const holds = (words: string[], term: string) => words.some((word) => word.startsWith(term));

/** The products that match every word of the phrase; those that say so in their name come first. */
export function matching(products: Product[], phrase: string): Product[] {
  const terms = wordsOf(phrase).map(singular);
  if (terms.length === 0) return [];
  const inName = (product: Product) => terms.filter((term) => holds(nameWords(product), term)).length;
  // The filter makes a new array, so sorting leaves the caller's list alone. Ties keep their
  // order.
  return products
    .filter((product) => terms.every((term) => holds(allWords(product), term)))
    .sort((a, b) => inName(b) - inName(a));
}

function editDistance(a: string, b: string): number {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index);
  // After each letter, row[j] is the cost of turning what was read of a into the first j letters
  // of b. Swapped neighbours cost 2, as in "scraf" for "scarf".
  for (const [i, letter] of [...a].entries()) {
    const next = [i + 1];
    for (const [j, other] of [...b].entries()) {
      const replaced = (row[j] ?? 0) + Number(letter !== other);
      next.push(Math.min(replaced, (row[j + 1] ?? 0) + 1, (next[j] ?? 0) + 1));
    }
    row = next;
  }
  return row.at(-1) ?? 0;
}

const vocabulary = once(() =>
  [...new Set(productsIn('root').flatMap(allWords))].filter((word) => !/\d/.test(word)),
);

function nearestWord(typed: string): string | undefined {
  // A known word typed in full is its own shortest completion, so it comes back unchanged.
  const completion = minBy(
    vocabulary().filter((word) => word.startsWith(typed)),
    ({ length }) => length,
  );
  if (completion) return completion;
  const nearest = minBy(vocabulary(), (word) => editDistance(typed, word));
  // In a word of three letters or fewer, two typos would replace nearly everything, so it is not
  // corrected.
  return nearest && typed.length > 3 && editDistance(typed, nearest) <= MAX_TYPOS ? nearest : undefined;
}

/** What the shopper probably meant: each word completed or corrected. */
export function correctedPhrase(phrase: string): string | undefined {
  const words = wordsOf(phrase).map(nearestWord);
  return words.length > 0 && words.every(Boolean) ? words.join(' ') : undefined;
}
