/*
 * Works out from a category's id and its path which division of the style quiz applies, and for
 * kids also whether it is boys or girls. The ids themselves are searched for known words. With the
 * feature switched off there is no division, and therefore no subdivision either.
 */
import { styleQuizDivisionKeys } from '@/foundation/constants/styleQuiz';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { Division, KidsSubdivision, StyleQuizDivisionKeys } from './types';

/** From the top of the tree down to a category. */
type CategoryPath = { id: string }[];

/** The word of a category id that names a division, in order of precedence. */
type DivisionWords = [word: string, division: Division][];

const DIVISION_WORDS: DivisionWords = [
  ['men', 'men'],
  ['women', 'women'],
  ['home', 'home'],
  ['kids', 'kids'],
  ['baby', 'kids'],
];

const GIFT_WORDS: DivisionWords = [
  ['forhim', 'men'],
  ['forher', 'women'],
  ['host', 'home'],
];

const KIDS_SUBDIVISIONS: KidsSubdivision[] = ['boys', 'girls'];

function divisionOfId(id: string): Division | undefined {
  // Whole words are compared, so "women-shoes" gives "women" and "shoes" and does not match "men".
  const words = id.split('-');
  const lookUp = (table: DivisionWords) => table.find(([word]) => words.includes(word))?.[1];

  const division = lookUp(DIVISION_WORDS);
  if (division || !(words.includes('gift') || words.includes('gifts'))) return division;
  // Here a part of a word is enough: "gifts-forboys" has no listed word but still counts as kids.
  return lookUp(GIFT_WORDS) ?? (/boys|girls|baby/.test(id) ? 'kids' : undefined);
}

function getRootCategoryDivision(path: CategoryPath = [], categoryId = ''): Division | undefined {
  if (!featureEnabled(Features.STYLE_QUIZ)) return undefined;
  const ids = path.map(({ id }) => id);
  // The top of the path counts only if the path really ends at this category.
  const top = ids.at(-1) === categoryId ? styleQuizDivisionKeys.find((key) => key === ids[0]) : undefined;
  // Otherwise the category's own id goes first, then its ancestors from the top down.
  return top ?? [categoryId, ...ids.slice(0, -1)].map(divisionOfId).find(Boolean);
}

function getKidsCategorySubdivision(path: CategoryPath = [], categoryId = ''): KidsSubdivision | undefined {
  return [categoryId, ...path.map(({ id }) => id)]
    .map((id) => KIDS_SUBDIVISIONS.find((subdivision) => id.includes(subdivision)))
    .find(Boolean);
}

/** Which of the member's quiz answers apply to a category. */
export function getStyleQuizDivisionKeys(path?: CategoryPath, categoryId?: string): StyleQuizDivisionKeys {
  const rootCategoryDivision = getRootCategoryDivision(path, categoryId);
  return {
    rootCategoryDivision,
    kidsCategorySubdivision:
      rootCategoryDivision === 'kids' ? getKidsCategorySubdivision(path, categoryId) : undefined,
  };
}
