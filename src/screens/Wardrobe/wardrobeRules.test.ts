/*
 * Pins down the wardrobe's sorting rules as tables of input and expected result: which filters a
 * set of pieces offers, what a filter lets through, which section a piece belongs to and which
 * stories a page shows. The functions are called directly, without a store or rendering.
 */
import type { EngagementMessage } from '@/commerce/records/engagement';
import { section } from './content/section';
import { brandStories, seasonalStories } from './content/wardrobeStories';
import { filterProducts, getPossibleFilters } from './divisionFilters';

/**
 * Builds pieces that hold nothing but a division, with undefined for a piece that has none.
 */
const pieces = (...divisions: (string | undefined)[]) =>
  divisions.map((c_TamselDivision) => ({ c_TamselDivision }));

// The order of the filters is fixed, whatever the order of the pieces. Baby passes the Kids & Baby
// filter, but does not bring it up: Men with Baby offers nothing.
test.each([
  [
    ['Children', 'Women'],
    ['All', 'Women', 'Kids & Baby'],
  ],
  [['Men', 'Men'], []],
  [['Men', 'Baby', 'Home', undefined], []],
])('the divisions %j offer the filters %j', (divisions, filters) => {
  expect(getPossibleFilters(pieces(...divisions))).toEqual(filters);
});

test.each([
  ['All', ['Men', 'Women', 'Children', 'Baby', undefined]],
  ['Men', ['Men']],
  ['Kids & Baby', ['Children', 'Baby']],
] as const)('%s lets through %j', (filter, divisions) => {
  // Home is among the pieces but is expected in no row, not even under All, while a piece without
  // a division does pass All.
  const all = pieces('Men', 'Women', 'Children', 'Baby', 'Home', undefined);
  expect(filterProducts(all, filter)).toEqual(pieces(...divisions));
});

// Brands are compared with their case: "tamsel golf" falls back to New Arrivals. One brand can
// mean different sections, as Olvesk Field does for Men and Women.
test.each([
  ['Men', 'Tamsel Golf', "Men's Golf"],
  ['Men', 'tamsel golf', "Men's New Arrivals"],
  ['Men', 'Olvesk Petite', "Men's New Arrivals"],
  ['Men', 'Olvesk Field', "Men's Tamsel Davrin Olvesk"],
  ['Women', 'Olvesk Field', "Women's Golf"],
  ['Men', 'Davrin Olvesk', "Men's Davrin Olvesk"],
  ['Women', 'Davrin Olvesk', "Women's Davrin Olvesk Collection"],
  ['Children', 'Tamsel Golf', 'Kids & Baby'],
  ['Home', 'Tamsel Golf', "Women's New Arrivals"],
  [undefined, undefined, "Women's New Arrivals"],
])('a piece for %s of %s belongs to %s', (division, brand, title) => {
  expect(section(division, brand)).toBe(title);
});

describe('stories', () => {
  // The landing message names a section too, yet is expected on neither page.
  const messages: EngagementMessage[] = [
    { id: 'landing', wardrobeType: 'landing', wardrobeBrandOption: "Men's Golf" },
    ...["Men's Golf", "Men's New Arrivals", "Women's Golf", 'Kids & Baby'].map((id) => ({
      id,
      wardrobeType: 'brand-content',
      wardrobeBrandOption: id,
    })),
  ];
  const ids = (stories: { id?: string }[]) => stories.map(({ id }) => id);

  // A segment without a story falls back to the New Arrivals of its division. Women have no such
  // story here, so the result is empty.
  test.each([
    ["Men's Golf", 'Men', ["Men's Golf"]],
    ["Men's Original Label", 'Men', ["Men's New Arrivals"]],
    ["Women's Olvesk", 'Women', []],
  ])('the brand page of %s (%s) shows %j', (segment, division, shown) => {
    expect(ids(brandStories(messages, segment, division))).toEqual(shown);
  });

  test.each([
    ['Men', ["Men's Golf", "Men's New Arrivals"]],
    ['Children', ['Kids & Baby']],
    ['Home', []],
    [undefined, ["Men's Golf", "Men's New Arrivals", "Women's Golf", 'Kids & Baby']],
  ])('the seasonal page of %s shows %j', (division, shown) => {
    expect(ids(seasonalStories(messages, division))).toEqual(shown);
  });
});
