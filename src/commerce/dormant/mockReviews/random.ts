/*
 * Draws random numbers, names and text for mock data. Everything rests on Math.random without a
 * seed, so two runs give different results.
 */
import { range } from 'es-toolkit/math/range';
import { upperFirst } from 'es-toolkit/string/upperFirst';
import { cities, firstNames, lastNames, latinWords, states } from './wordLists';

/** An integer from `min` up to, but not including, `max`. */
export const number = (min = 1, max = 10): number => Math.floor(Math.random() * (max - min)) + min;

export const boolean = (): boolean => Math.random() >= 0.5;

/**
 * The exclusive bound keeps the index inside the list. An empty list gives index 0, which holds
 * nothing, and so an empty string.
 */
const getRandomValueFromArray = (list: string[]) => list[number(0, list.length)] ?? '';

export const state = (): string => getRandomValueFromArray(states);

export const city = (): string => getRandomValueFromArray(cities);

export const name = (): string => [firstNames, lastNames].map(getRandomValueFromArray).join(' ');

/** More than `min` and fewer than `max` words. */
export function sentence(min = 5, max = 20, end = '.'): string {
  // With the defaults, number(5, 19) gives 5 to 18, and the added 1 makes it 6 to 19 words.
  const words = range(1 + number(min, max - 1)).map(() => getRandomValueFromArray(latinWords));
  return upperFirst(words.join(' ')) + end;
}

const paragraph = () =>
  range(number(1, 5))
    .map(() => sentence())
    .join(' ');

export const paragraphs = (min = 1, max = 5): string => range(number(min, max)).map(paragraph).join('\n');
