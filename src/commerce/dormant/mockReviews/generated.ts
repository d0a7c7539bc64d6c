/*
 * Makes up reviews and questions for the catalogue's products from random words and numbers. The
 * two exports are functions, not maps: each fills its own map on the first call, with one to nine
 * records per product, and later calls return that same map.
 */
import { once } from 'es-toolkit/function/once';
import { range } from 'es-toolkit/math/range';
import { Products } from '@/commerce/mock/fixtures/catalogue';
import type { Review, ReviewQuestion, ReviewUser } from '@/commerce/reviews/types';
import { boolean, city, name, number, paragraphs, sentence, state } from './random';

const generateReviewUser = (): ReviewUser => ({
  isStaffReviewer: boolean(),
  isVerifiedBuyer: boolean(),
  isVerifiedReviewer: boolean(),
  location: `${city()}, ${state()}`,
  name: name(),
});

function generateReview(): Review {
  // The upper bound is exclusive, so ratings run from 1 to 5, and 4 and 5 count as recommended.
  const rating = number(1, 6);
  return {
    rating,
    title: sentence(3, 10, ''),
    text: paragraphs(),
    isRecommended: rating > 3,
    user: generateReviewUser(),
  };
}

const generateQuestion = (): ReviewQuestion => ({
  text: sentence(5, 20, '?'),
  answers: range(number()).map(() => ({ text: boolean() ? sentence() : paragraphs() })),
});

/** Product id to a few generated records, drawn on first use and kept for the rest of the process. */
const forEveryProduct = <T>(generate: () => T): (() => ReadonlyMap<string, T[]>) =>
  once(() => new Map(Products.map(({ id }) => [id, range(number()).map(generate)])));

export const Reviews = forEveryProduct(generateReview);
export const Questions = forEveryProduct(generateQuestion);
