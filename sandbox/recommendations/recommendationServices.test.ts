/*
 * Checks the recommendation services through requests to the whole sandbox, turning the returned
 * ids back into catalogue products so that garments and departments can be compared.
 */
import { findProduct } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import { createSandbox } from '@/sandbox/createSandbox';
import { settings } from '@/sandbox/settings';

async function recommended(path: string, body?: object) {
  // Each call gets a sandbox of its own. Without a `body`, `JSON.stringify` gives undefined and
  // the request is sent with none.
  const response = await createSandbox().request(path, {
    method: 'POST',
    headers: { 'x-cq-client-id': settings.einsteinClientIds.qm },
    body: JSON.stringify(body),
  });
  const { recs }: { recs: { id: string }[] } = await response.json();
  return recs.map(({ id }) => findProduct(id));
}

// Each case leaves the other field blank, so the second passes only if a blank id gives way to the
// sku.
it.each([
  ['product-to-product-customized', { id: samples.dress.id, sku: '' }],
  ['products-in-all-categories-cart', { id: '', sku: samples.dress.variantId }],
])('%s offers other things from the same department', async (recommender, product) => {
  const products = await recommended(
    `/einstein/v3/personalization/recs/${settings.einsteinSiteId}/${recommender}`,
    { products: [product] },
  );

  expect(products).toHaveLength(10);
  // An id unknown to the catalogue becomes undefined, which also fails here, as its division is
  // not `Women`.
  expect(products.filter((each) => each?.division !== 'Women' || each.garment === 'dress')).toEqual([]);
});

it('offers things like a sold-out product, and never that product', async () => {
  const products = await recommended(
    `/similar/similar-items?products=${samples.soldOut.id}&clientId=${settings.similarItemsClientIds.qm}`,
  );

  // An empty answer would fail too, since the set must hold `loafer`.
  expect(new Set(products.map((each) => each?.garment))).toEqual(new Set(['loafer']));
  expect(products.map((each) => each?.id)).not.toContain(samples.soldOut.id);
});
