/*
 * Runs the client's catalogue operations against a sandbox shop: listings and filters, link
 * checks, products, stores, back-in-stock sign-ups and content assets. Most tests compare what the
 * client returns, and several also look at the recorded requests, which show how products were
 * batched, what was escaped and which service was asked. The tests of the listing helpers call
 * them directly, without any request.
 */
import type { CommerceDataSource } from '@/commerce/types';
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { sampleCategories, sampleStores, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { newClient, requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { fetchProductAssetContent } from './fetchProductAssetContent';
import { mergeAlternativeQuery, normalizeProductIndexResponse } from './listingQueries';

let client: CommerceDataSource;

beforeEach(() => {
  client = newClient();
});

// Percent-encoding leaves dots as they are, and a URL parser resolves such a segment away, so
// these ids have to be refused before sending.
it.each(['.', '..'])('sends no request whose path the id "%s" would change', async (id) => {
  await expect(client.fetchCategory(id)).rejects.toThrow();
  expect(sandbox().requests).toEqual([]);
});

describe('a listing', () => {
  // The batches add up to the products on the page: 17 + 16 = 33, 8 + 7 = 15, and 5 × 24 = 120,
  // the whole category. In the last case the requested batch size of 8 gives way to larger
  // batches.
  it.each([
    [{ page: 2 }, undefined, 2, [17, 16]],
    [{ limit: 12 }, 8, 1, [8, 7]],
    [{ limit: '200' }, 8, 1, [24, 24, 24, 24, 24]],
  ])('of %j with batches of %j is page %d, read in %j', async (paging, batchSize, page, batches) => {
    const index = await client.fetchProductIndex(
      { categoryId: sampleCategories.of120, ...paging },
      undefined,
      batchSize,
    );

    expect(index).toMatchObject({
      page,
      total: 120,
      title: 'New Arrivals',
      fullCategoryId: sampleCategories.of120,
    });
    // The ids stand in the path with commas between them, so the number of parts is the size of
    // the batch.
    const sizes = requestsTo('/products/(').map(({ path }) => path.split(',').length);
    // Sorted from large to small, so the order in which the batches were sent does not matter.
    expect(sizes.sort((a, b) => b - a)).toEqual(batches);
    expect(index.products).toHaveLength(batches.reduce((sum, size) => sum + size));
  });

  it('shows the listing that its category stands for, and offers that one’s filters', async () => {
    const category = await client.fetchCategory(sampleCategories.alternativeQuery);
    const index = await client.fetchProductIndex({ categoryId: category.id }, category);
    const filters = await client.fetchProductIndexDetails({ categoryId: category.id }, category);

    expect(index.fullCategoryId).toBe(category.alternativeQuery?.categoryId);
    expect(index.fullCategoryId).not.toBe(category.id);
    expect(filters.total).toBe(index.total);
    // The category is itself a refinement, and must not be offered as a filter.
    expect(filters.refinements.map(({ id }) => id)).not.toContain('cgid');
    // Only `fetchCategory` asks for the category. Both listing calls are handed the record and
    // have no need to load it again.
    expect(requestsTo('/categories/')).toHaveLength(1);
  });

  it('stays in its category, however much narrows it', async () => {
    // Builds nine refinements, named a to i, with one value each. The category must not be crowded
    // out by them, so the total stays at its 120.
    const refinements = Object.fromEntries([...'abcdefghi'].map((id) => [id, ['any']]));
    const { total } = await client.fetchProductIndex({ categoryId: sampleCategories.of120, refinements });
    expect(total).toBe(120);
  });

  it('lets the shopper’s choices win over the category’s presets', () => {
    // `c_brand` and `brand` count as one refinement, so 'Mine' displaces 'Preset'. An empty colour
    // list is no choice and lets 'Red' through, while a `sortBy` that is present but undefined
    // still keeps 'new' out. The category comes from the preset.
    const merged = mergeAlternativeQuery(
      { categoryId: 'x', page: 2, sortBy: undefined, refinements: { c_brand: ['Mine'], color: [] } },
      { categoryId: 'y', sortBy: 'new', refinements: { brand: ['Preset'], color: ['Red'] } },
    );
    expect(merged).toEqual({ categoryId: 'y', page: 2, refinements: { c_brand: ['Mine'], color: ['Red'] } });
  });

  // The parts are separated by underscores: '1_Navy_x' gives product '1' and colour 'Navy', and
  // the full id is kept beside them. An id without an underscore stays as it is and gains no
  // members.
  it('splits the colour off a hit’s id', () => {
    expect(
      normalizeProductIndexResponse({ hits: [{ product_id: '1_Navy_x' }, { product_id: '2' }] }).hits,
    ).toEqual([
      { product_id: '1', pipColorValueQuery: 'Navy', pipOriginalProductId: '1_Navy_x' },
      { product_id: '2' },
    ]);
  });
});

// Neither answer has an error status, so the client has to notice from the content that there is
// nothing to use.
it.each([
  ['without a body', { status: 204 }],
  ['with an empty record', { status: 200, body: {} }],
])('asks the shop API for the filters when the search proxy answers %s', async (_, answer) => {
  // Sends the search through the proxy, so that the broken answer is met at all.
  await setStorageValue(AsyncStorageKeys.MulesoftEnabled, true);
  sandbox().breakRequest('/proxy/', answer);

  expect((await client.fetchFiltersAvailability({ categoryId: sampleCategories.of120 })).total).toBe(120);
  expect(requestsTo('/v20_10/product_search?')).toHaveLength(1);
});

it('tells which links lead somewhere', async () => {
  const categories = [sampleCategories.of120, sampleCategories.hidden, 'unknown', ''];
  expect(await Promise.all(categories.map((id) => client.checkProductIndex(id)))).toEqual([
    true,
    false,
    false,
    false,
  ]);
  const products = [samples.polo.id, `${samples.polo.id}?x=`, ''];
  // Unescaped, the '?x=' would become a query, and the polo would be found under an id that does
  // not exist.
  expect(await Promise.all(products.map((id) => client.checkProduct(id)))).toEqual([true, false, false]);

  const tokenRefusal = { fault: { type: 'AuthorizationHeaderMissingException', message: 'No token' } };
  // Neither an outage nor a refused token says anything about the link. The result is then
  // undefined, which callers have to keep apart from false, the answer for a link that leads
  // nowhere.
  for (const failure of [
    { status: 503, body: {} },
    { status: 401, body: tokenRefusal },
  ]) {
    // Two broken requests, one for each of the checks below.
    sandbox().breakRequest(/categories|products/, failure, { times: 2 });
    expect(await client.checkProductIndex(sampleCategories.of120)).toBeUndefined();
    expect(await client.checkProduct(samples.polo.id)).toBeUndefined();
  }
});

it('finds a product by its barcode, whose text cannot add parameters', async () => {
  expect(await client.getProductDataByUPC(samples.polo.upc)).toMatchObject({ name: samples.polo.name });
  // The added text has to stay part of the barcode, which then matches no product. As a parameter
  // of its own it would leave the barcode valid.
  expect((await client.getProductDataByUPC(`${samples.polo.upc}&count=1`))?.id).toBeUndefined();
  expect(requestsTo('%26count%3D1')).toHaveLength(1);
});

it('reads a product’s promotions, delivery options and return terms', async () => {
  const { promotions } = await client.fetchProduct(samples.promoted.id);
  expect(promotions).toHaveLength(1);
  // The promotions come back in the order in which their ids were given.
  expect((await client.fetchProductPromos(promotions ?? [])).map(({ id }) => id)).toEqual(promotions);
  expect(
    (await client.fetchProduct(samples.polo.variantId, sampleZipCodes.sameDay)).c_zipCodeForSDDOrNDD,
  ).toBe(sampleZipCodes.sameDay);
  expect((await client.fetchPDPReturnDescription(DEFAULT_RETURN_DESCRIPTION_ASSET_ID)).id).toBe(
    DEFAULT_RETURN_DESCRIPTION_ASSET_ID,
  );
});

it('finds stores near a place, and their stock', async () => {
  // No store near the place gives undefined, not an empty list.
  expect(await client.getStores({ lat: 0, long: 10 })).toBeUndefined();
  // `onlyBOPIS` is what keeps out the store without pick-up.
  const stores = await client.getStores({ postalCode: sampleZipCodes.sameDay, radius: 30, onlyBOPIS: true });
  expect(stores?.map(({ id }) => id)).toContain(sampleStores.stocked);
  expect(stores?.map(({ id }) => id)).not.toContain(sampleStores.withoutPickUp);

  const storeIds = `${sampleStores.stocked},${sampleStores.withoutStock}`;
  const { c_bopis_storeInventory } = await client.getAvailableStoreProduct(samples.polo.variantId, storeIds);
  // The entries follow the order of `storeIds`, the stocked store first. `ATS` is converted before
  // it is compared.
  expect(c_bopis_storeInventory?.map(({ ATS }) => Number(ATS) > 0)).toEqual([true, false]);
});

it('signs up for a back-in-stock e-mail', async () => {
  const product = await client.fetchProduct(samples.polo.id);
  const variant = product.variants?.find(({ id }) => id === samples.polo.soldOutVariantId);
  // The check satisfies the type. If the variant were missing, nobody would be signed up and the
  // expectation below would fail.
  if (variant) await client.addNotifyMe('a+b@example.com', product, variant);
  // A bare '+' in form-encoded text is read as a space, so the address shows whether it was
  // escaped.
  expect(sandbox().shop.notifyMeSignUps).toMatchObject([{ email: 'a+b@example.com' }]);
});

// The three readings build on each other and have to stay in this order. The first fails with
// nothing to fall back on, so `payPal` is undefined; the second succeeds and is remembered; the
// third fails again but still gives true. `maxStockLevel` stays 10 throughout, since it does not
// depend on the broken asset.
it('has an asset that cannot be read stand for what it said last, and tells that it could not be', async () => {
  const read = async () => {
    const { payPal, maxStockLevel, failure } = await fetchProductAssetContent();
    return [payPal, maxStockLevel, Boolean(failure)];
  };
  sandbox().breakRequest('mobilePaymentSitePrefContentAsset', 'drop');
  expect(await read()).toEqual([undefined, 10, true]);
  expect(await read()).toEqual([true, 10, false]);
  // Here the request succeeds and the content cannot be parsed, which has to count as a failed
  // reading too.
  sandbox().breakRequest('mobilePaymentSitePrefContentAsset', { status: 200, body: { c_body: 'no JSON' } });
  expect(await read()).toEqual([true, 10, true]);
});

it('takes back what an earlier asset says where a later one says null', async () => {
  const asset = (settings: object) => ({ status: 200, body: { c_body: JSON.stringify(settings) } });
  sandbox().breakRequest('mobileSitePrefContentAsset', asset({ maxStockLevel: 4, klarnaCost: 7 }));
  // Null differs from a member that is absent: it removes the earlier 4 and leaves undefined,
  // where leaving the setting out would have kept the 4.
  sandbox().breakRequest('mobilePaymentSitePrefContentAsset', asset({ maxStockLevel: null }));
  const { maxStockLevel } = await fetchProductAssetContent();
  expect(maxStockLevel).toBeUndefined();
});
