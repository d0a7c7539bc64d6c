/*
 * Feeds small hand-made backend answers to `DemandwareNormalizer` and checks the records it makes
 * of them. Most cases cover gaps in an answer, such as missing labels, empty lists, nulls or a
 * count of zero.
 */
import { imageGroup } from '@/testing/documents';
import { DemandwareNormalizer } from './DemandwareNormalizer';

// The page follows from start and count: 48 / 24 + 1 = 3. A count of 0 cannot be divided by and a
// missing start means the beginning, so both give page 1.
it.each([
  [{ count: 24, start: 48 }, 3],
  [{ count: 0, start: 48 }, 1],
  [{ count: 24 }, 1],
])('reads %j as page %i', (answer, page) => {
  expect(DemandwareNormalizer.productIndex(answer, {}, 'USD').page).toBe(page);
});

// Chosen values arrive joined by `|`. An empty string still gives a list with one empty entry,
// whereas an option without a label and a refinement without values are dropped.
it('splits the chosen refinements and leaves out those with nothing to choose', () => {
  const index = DemandwareNormalizer.productIndex(
    {
      next: '/more',
      selected_refinements: { brand: 'A|B', cgid: '' },
      sorting_options: [{ id: 'new', label: 'Newest' }, { id: 'unlabelled' }],
      refinements: [
        { attribute_id: 'size', values: [] },
        { attribute_id: 'brand', label: 'Brand', values: [{ value: 'A', label: 'Aa', hit_count: 2 }] },
      ],
    },
    {},
    'USD',
  );
  expect(index).toMatchObject({
    hasNextPage: true,
    hasPrevPage: false,
    selectedRefinements: { brand: ['A', 'B'], cgid: [''] },
    sortingOptions: [{ id: 'new', title: 'Newest' }],
    refinements: [{ id: 'brand', title: 'Brand', values: [{ value: 'A', title: 'Aa', count: 2 }] }],
  });
});

it("prefers a product's high-resolution pictures wherever they are listed", () => {
  // The preferred group comes second, so taking the first one listed would fail.
  const document = { id: 'p', image_groups: [imageGroup('large'), imageGroup('hi-res')] };
  expect(DemandwareNormalizer.product(document, 'USD').images).toEqual([{ uri: '/image/hi-res-any' }]);
});

it('drops holes in the saved addresses', () => {
  expect(DemandwareNormalizer.customerAddresses({ data: [null, { address_id: 'Home' }] })).toMatchObject([
    { id: 'Home', preferred: false, city: '' },
  ]);
});

it('lets a session token expire five minutes early, and takes it only from a 200', () => {
  // `exp` counts seconds while `Date` takes milliseconds: 1,700,000,000 less 300 seconds, times
  // 1000, is the expected time.
  const payload = Buffer.from(JSON.stringify({ exp: 1_700_000_000 })).toString('base64url');
  const response = {
    status: 200,
    data: { customer_id: 'c1' },
    headers: { authorization: `Bearer e30.${payload}.x` },
  };
  expect(DemandwareNormalizer.sessionToken(response)).toMatchObject({
    token: { customer_id: 'c1', authorization: response.headers.authorization },
    expiresAt: new Date(1_699_999_700_000),
  });
  expect(DemandwareNormalizer.sessionToken({ ...response, status: 201 })).toBeUndefined();
});
