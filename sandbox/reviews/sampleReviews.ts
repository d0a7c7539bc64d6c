/*
 * Makes up a product's reviews on demand instead of storing them. The product's id settles how
 * many there are, and each review's id, built from the product's id and its index, is the key to
 * its traits. No clock or random call is used here, so dates and choices don't hang on when the
 * code runs. The rating is chosen first, because the title, the opening and the fit depend on it.
 */
import { range } from 'es-toolkit/math/range';
import { samples } from '@/sandbox/catalogue/samples';
import { pick, seeded } from '@/sandbox/catalogue/seeded';
import type { Product } from '@/sandbox/catalogue/types';

/**
 * A list with at least one item, so that an empty one is a type error.
 */
type Choices<Item> = readonly [Item, ...Item[]];

export interface SampleReview {
  id: string;
  rating: number;
  title?: string;
  text: string;
  author: string;
  place?: string;
  isVerified: boolean;
  /** From 1, runs small, to 5, runs large. Only what comes in sizes has one. */
  fit?: number;
  helpfulVotes: number;
  submittedAt: Date;
}

/**
 * Fixed counts for particular samples. A 0 here holds, because `reviewsOf` falls back with `??`,
 * which lets zero through.
 */
const COUNTS: Record<string, number> = {
  [samples.polo.id]: 25,
  [samples.sale.id]: 10,
  [samples.singleVariant.id]: 0,
  [samples.fitSet.id]: 0,
};
/**
 * Repeats give a value more places in the list: 0 has two of the eight.
 */
const USUAL_COUNTS: Choices<number> = [0, 0, 2, 4, 7, 12, 18, 31];
/**
 * 5 stars fill five of the eleven places, and the whole list averages about 3.9.
 */
const RATINGS: Choices<number> = [5, 5, 5, 5, 5, 4, 4, 4, 3, 2, 1];

/**
 * Months count from zero in `Date.UTC`, so 10 is November.
 */
const NEWEST = Date.UTC(2025, 10, 20, 17);
const DAY_MS = 86_400_000;

const AUTHORS: Choices<string> = [
  'Eleanor',
  'Marcus T',
  'JunePark',
  'Theo',
  'Priya R',
  'Walt',
  'Camille',
  'Dov',
  'Ingrid',
  'Sam O',
];
/**
 * The blank entry stands for no place; `makeReview` turns it into undefined.
 */
const PLACES: Choices<string> = [
  'Boston, MA',
  'Austin, TX',
  'Portland, ME',
  'Chicago, IL',
  'Savannah, GA',
  '',
];

interface Voice {
  titles: Choices<string>;
  openings: Choices<string>;
}

const PLEASED: Voice = {
  titles: [
    'Worth every penny',
    'An instant favorite',
    'Better than the pictures',
    'Beautifully made',
    'My third one',
    'Just what I hoped for',
  ],
  openings: [
    'The quality shows the moment you open the box.',
    'I have reached for it every week since it came.',
    'I bought it as a gift and went back for my own.',
    'The color is rich and true to the photographs.',
  ],
};
const UNDECIDED: Voice = {
  titles: ['Good, not great', 'Nice, with a caveat'],
  openings: [
    'It is well made, though I expected more at this price.',
    'The color is a shade darker than on my screen.',
  ],
};
const DISAPPOINTED: Voice = {
  titles: ['Not for me', 'Sent it back'],
  openings: [
    'I wanted to love it, but it did not suit me.',
    'Mine came with a flaw. At least the return was painless.',
  ],
};

const REMARKS = [
  'It arrived two days early, wrapped in tissue.',
  'I had looked at it in the store twice before I made up my mind, and the staff were patient with all my questions.',
  'I compared it with one that I have owned for nearly ten years, and the finishing is much the same.',
  'Do read the care instructions, as they make a difference.',
  'Customer service answered within the hour when I wrote to ask about other colors, which I did not expect on a Sunday.',
];

function voiceOf(rating: number): Voice {
  if (rating === 3) return UNDECIDED;
  return rating > 3 ? PLEASED : DISAPPOINTED;
}

function makeReview(product: Product, index: number): SampleReview {
  // Index 0 of product `123` gives `123001`, so ids differ within a product.
  const id = `${product.id}${String(index + 1).padStart(3, '0')}`;
  // Each trait puts its own word before the id, so one trait's key is never another's.
  const rating = pick(RATINGS, `rating ${id}`);
  const { titles, openings } = voiceOf(rating);
  // Indexes 1, 5, 9 and so on carry all five remarks, which gives some long texts. The others get
  // the remark at the chosen place, or none when the number is beyond the last place, 4.
  const remarks = index % 4 === 1 ? REMARKS : REMARKS.filter((_, place) => place === seeded(id, 7));
  // More variants than colours means that some colour comes in several sizes.
  const hasSizes = product.kind === 'standard' && product.variants.length > product.colours.length;
  // Each review has its own span of 11 days: with a day offset of 0 to 10, index 0 falls 0 to 10
  // days before `NEWEST` and index 1 falls 11 to 21. That keeps the list newest first without
  // sorting. Indexes 4, 10, 16 and so on have no title.
  return {
    id,
    rating,
    title: index % 6 === 4 ? undefined : pick(titles, `title ${id}`),
    text: [pick(openings, `opening ${id}`), ...remarks].join(' '),
    author: pick(AUTHORS, `author ${id}`),
    place: pick(PLACES, `place ${id}`) || undefined,
    isVerified: seeded(`verified ${id}`, 3) > 0,
    fit: hasSizes ? pick([3, 3, 3, 2, 4, rating > 2 ? 3 : 1], `fit ${id}`) : undefined,
    helpfulVotes: seeded(`votes ${id}`, 40),
    submittedAt: new Date(NEWEST - (index * 11 + seeded(`day ${id}`, 11)) * DAY_MS),
  };
}

/** A product's reviews, newest first. Its variants share them. */
export const reviewsOf = (product: Product): SampleReview[] =>
  range(COUNTS[product.id] ?? pick(USUAL_COUNTS, `reviews ${product.id}`)).map((index) =>
    makeReview(product, index),
  );
