/*
 * Checks how a route's filter path, link parameters and style request become the refinements of a
 * listing. The filter path cases go through `applied`, which parses the parameters, runs
 * `findAndApplyFilter` against the shared `refinements` and hands back what the mocked
 * `applyFilters` received. The other tests call the parsers and normalizers directly with small
 * records.
 */
import { parse } from 'qs';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductIndexRefinement } from '@/commerce/records/listing';
import { normalizeInitQuery, normalizeQuery } from '@/screens/ProductIndex/provider/queryNormalizers';
import { findAndApplyFilter } from './findAndApplyFilter';
import { parseRouteQuery } from './parseRouteQuery';
import { parseUrlQueryParams } from './parseUrlQueryParams';
import { handleStyleRefinementQuery } from './styleRefinement';

/**
 * Titles repeat the ids and values, so these cases do not show which of the two a match goes by.
 */
const refinement = (id: string, ...values: string[]): ProductIndexRefinement => ({
  id,
  title: id,
  values: values.map((value) => ({ value, title: value })),
});
const refinements = [
  refinement('c_basecolors', 'Navy', 'White', 'Red'),
  refinement('c_type', 'Sandals', 'Shirts & Tops', 'Hats & Scarves & Gloves', 'One-Pieces', '2-Piece'),
  refinement('c_brand', 'House'),
];

/**
 * Expects exactly one `applyFilters` call, even when nothing matches: `velvet` still applies an
 * empty record.
 */
async function applied(filter: string, parameters = '') {
  const applyFilters = jest.fn();
  const refinedBy = parseUrlQueryParams(parse(parameters));
  await findAndApplyFilter({ filter, refinedBy }, refinements, applyFilters, { categoryId: 'men' });
  expect(applyFilters).toHaveBeenCalledTimes(1);
  return applyFilters.mock.lastCall[0];
}

afterEach(() => jest.restoreAllMocks());

describe('a filter path', () => {
  // An underscore joins values of one refinement and a slash parts two refinements. `and` stands
  // for `&`, while the hyphen in `one-pieces` belongs to the value itself.
  test.each([
    ['navy_white', { c_basecolors: ['Navy', 'White'] }],
    ['red/shirts-and-tops', { c_basecolors: ['Red'], c_type: ['Shirts & Tops'] }],
    ['sandals', { c_type: ['Sandals'] }],
    ['hats-and-scarves-and-gloves', { c_type: ['Hats & Scarves & Gloves'] }],
    ['one-pieces_2-piece', { c_type: ['One-Pieces', '2-Piece'] }],
    ['velvet', {}],
  ])('%s applies %j', async (filter, expected) => {
    expect(await applied(filter)).toEqual(expected);
  });

  test('is refined by the parameters that came with it', async () => {
    expect(await applied('navy', 'prefn1=basecolors&prefv1=Red')).toEqual({ c_basecolors: ['Navy', 'Red'] });
  });

  test("keeps a link's unlisted values only when products are left with them", async () => {
    const unlisted = 'prefn1=basecolors&prefv1=Teal';
    jest
      .spyOn(commerceDataSource, 'fetchProductIndexDetails')
      .mockResolvedValueOnce({ total: 3, refinements, sortingOptions: [] })
      .mockResolvedValueOnce({ total: 0, refinements, sortingOptions: [] })
      .mockRejectedValueOnce(new Error('Unavailable'));

    // Each lookup takes the next queued answer: 3 products keep Teal, 0 products drop it, and a
    // failed request drops it too. Navy comes from the path and stays in all three.
    expect(await applied('navy', unlisted)).toEqual({ c_basecolors: ['Navy', 'Teal'] });
    expect(await applied('navy', unlisted)).toEqual({ c_basecolors: ['Navy'] });
    expect(await applied('navy', unlisted)).toEqual({ c_basecolors: ['Navy'] });
  });
});

// In the last row `prefn1` has no `prefv1` and adds nothing, the empty `prefn2` leaves Blue
// without an attribute, and `low` is not a number, so no price range is made.
test.each([
  [
    'prefn1=c_basecolors&prefv1=Blue|Navy&pmin=100&pmax=1,000',
    ['Blue', 'Navy', '(100..1000)'],
    { Blue: 'c_basecolors', Navy: 'c_basecolors', '(100..1000)': 'price' },
  ],
  ['pmin=12.99&pmax=50.5', ['(12..50)'], { '(12..50)': 'price' }],
  ['prefn1=size&prefn2=&prefv2=Blue&pmin=low&pmax=5', ['Blue'], {}],
])('reads the link parameters %s', (parameters, values, attributes) => {
  expect(parseUrlQueryParams(parse(parameters))).toEqual({
    urlQueryRefinementValuesArray: values,
    urlQueryRefinementsObject: attributes,
  });
});

test("a route's query gets a numeric limit, lists of values and the backend's refinement ids", () => {
  const route = parse('limit=200&refinements[basecolors]=Navy&refinements[brand][0]=House&utm_source=mail');
  const query = normalizeQuery(normalizeInitQuery(parseRouteQuery(route)), {
    refinements,
    sortingOptions: [],
  });
  // `toStrictEqual` also fails on keys that hold undefined, so fields the route did not give must
  // be absent altogether.
  expect(query).toStrictEqual({ limit: 200, refinements: { c_basecolors: ['Navy'], brand: ['House'] } });
});

test('a refinement that is offered under its own id is not taken for a longer one', () => {
  const details = {
    refinements: [refinement('c_sizeGroup', 'Tall'), refinement('c_size', 'M')],
    sortingOptions: [],
  };
  // With `c_sizeGroup` listed first, a lookup by prefix would stop there and never reach `c_size`.
  const query = { refinements: { c_size: ['M'] } };
  expect(normalizeQuery(query, details)).toEqual(query);
});

test('a route that asks for a style gets the shopper’s own, and a guest none', () => {
  const query = { refinements: { style: ['any'], size: ['M'] } };
  const preferences = ['classic', 'boys_classic', 'girls_casual', 'boys_bold', 'classic'];

  // The requested `any` is replaced. `boys_bold` has no look that can be translated and is
  // dropped, and the second `classic` is removed as a duplicate.
  expect(handleStyleRefinementQuery(query, preferences).refinements).toEqual({
    style: ['classic', 'kids_boys_classic', 'kids_girls_casual'],
    size: ['M'],
  });
  // Without preferences the style key is removed, not left as an empty list.
  expect(handleStyleRefinementQuery(query, []).refinements).toEqual({ size: ['M'] });
  expect(handleStyleRefinementQuery({}, preferences)).toEqual({});
});
