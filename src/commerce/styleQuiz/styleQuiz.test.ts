/*
 * Checks how a category leads to a division, and how that division narrows the member's liked
 * styles and brands to values of a listing. The filters are built by `refinement`, which gives
 * each value three hits, so an expected count is three times the number of values kept.
 */
import { env } from '@/framework/env/env';
import { getStyleQuizDivisionKeys } from './divisions';
import { getMyBrandsRefinementData, getMyStyleRefinementData } from './personalRefinements';
import type { Division, KidsSubdivision } from './types';

const refinement = (id: string, ...values: string[]) => ({
  id,
  title: id,
  values: values.map((value) => ({ value, title: value, count: 3 })),
});

// Puts back the `features` that one test replaces, so that the switched-off quiz does not leak
// into later tests.
afterEach(() => jest.restoreAllMocks());

// The last two rows differ only in whether the path holds the category itself: with `sale-x` at
// its end, `men-clothing` makes it men's, and without it there is no division.
it.each<[string[], string, Division?, KidsSubdivision?]>([
  [[], 'men-shirts', 'men', undefined],
  [[], 'womens-dresses', undefined, undefined],
  [[], 'gifts-forher', 'women', undefined],
  [[], 'gift-host-ideas', 'home', undefined],
  [[], 'gifts-for-boys', 'kids', 'boys'],
  [[], 'baby-boy', 'kids', undefined],
  [[], 'men-old-boys', 'men', undefined],
  [['kids', 'kids-girls', 'home-wear'], 'home-wear', 'kids', 'girls'],
  [['root', 'men-clothing', 'sale-x'], 'sale-x', 'men', undefined],
  [['root', 'men-clothing'], 'sale-x', undefined, undefined],
])('under %j, %s belongs to %s (%s)', (ids, categoryId, rootCategoryDivision, kidsCategorySubdivision) => {
  const path = ids.map((id) => ({ id }));
  // `toEqual` treats a key that is `undefined` like one that is absent, so the rows need not tell
  // the two apart.
  expect(getStyleQuizDivisionKeys(path, categoryId)).toEqual({
    rootCategoryDivision,
    kidsCategorySubdivision,
  });
});

it('knows no division while the quiz is switched off', () => {
  jest.replaceProperty(env.app, 'features', {});
  expect(getStyleQuizDivisionKeys([], 'kids-boys')).toEqual({});
});

it("keeps the member's styles of the division being browsed", () => {
  const styles = refinement('style', 'men_classic', 'women_classic', 'kids_boys_preppy', 'kids_girls_preppy');
  const liked = ['men_classic', 'women_classic', 'boys_preppy', 'girls_preppy'];

  // Without a division all four values pass, and 4 × 3 hits make 12.
  expect(getMyStyleRefinementData(styles, liked)).toMatchObject({
    id: 'style',
    title: 'My Style',
    count: 12,
  });
  expect(getMyStyleRefinementData(styles, liked, 'men')?.values).toEqual(['men_classic']);
  expect(getMyStyleRefinementData(styles, liked, 'kids', 'boys')?.values).toEqual(['kids_boys_preppy']);
  // `kids_boys_preppy` contains `boys` but not `casual`, and no match gives `undefined` rather
  // than an empty filter.
  expect(getMyStyleRefinementData(styles, ['boys_casual'], 'kids')).toBeUndefined();
});

// The expected values stand in the order of the listing, not of the liked brands: the first row
// likes the boys' brand first, yet "Tamsel Golf" leads.
it.each<[string[], Division | undefined, KidsSubdivision | undefined, string[] | undefined]>([
  [['kids_boys_2T', 'men_golf'], undefined, undefined, ['Tamsel Golf', 'Boys 2-7']],
  [['men_tamsel', 'women_heritage'], 'men', undefined, ['Tamsel Davrin Olvesk']],
  [['men_sport', 'men_heritage'], 'men', undefined, ['Tamsel Golf', 'Original Label']],
  [['kids_boys_2T', 'kids_girls_2T'], 'kids', 'girls', ['Girls 2-6X']],
  [['original_label'], 'kids', 'girls', ['Original Label']],
  [['men_tamsel'], 'women', undefined, undefined],
])('matches the brands %j in %s (%s)', (liked, division, subdivision, values) => {
  const names = ['Tamsel Davrin Olvesk', 'Tamsel Golf', 'Original Label', 'Boys 2-7', 'Girls 2-6X'];
  // For a row without values this expects `undefined` itself.
  expect(getMyBrandsRefinementData(refinement('brand', ...names), liked, division, subdivision)).toEqual(
    values && { id: 'c_brand', title: 'My Brands', count: 3 * values.length, values },
  );
});
