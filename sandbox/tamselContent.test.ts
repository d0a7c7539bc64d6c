/*
 * Checks that the product ids shown to one app, whether in stories, search, recommendations or
 * looks, belong to goods its bag accepts. Each test gathers ids from one source, first asserts
 * that there are enough of them, and then expects the list of refused ids to be empty. The
 * requests of all tests go to one sandbox, made when the module loads.
 */
import { allProducts, findOwner } from './catalogue/catalogue';
import { createSandbox } from './createSandbox';
import { publishedContent } from './engagement/content/publishedContent';
import { settings } from './settings';
import { isOtherBrand } from './shop/baskets/products';

// The Tamsel app's bag takes the main label's goods out again, so what that app shows may not lead to them.

const sold = allProducts().filter((product) => !isOtherBrand(product));

/**
 * An id without an owner in the catalogue counts as refused too, so dead references fail the
 * tests. Returning the ids, not a flag, lets a failure show which ones are wrong.
 */
const refusedOf = (ids: string[]) =>
  ids.filter((id) => {
    const product = findOwner(id);
    return !product || isOtherBrand(product);
  });

/**
 * Taken off the sandbox and called on its own, and shared by the tests below.
 */
const { request } = createSandbox();

async function asTamsel(path: string) {
  const headers = { 'x-apptype': 'DAZEDEVED', 'x-dw-client-id': settings.commerceClientId };
  return (await request(`/qmdapi/dw/shop/v20_10${path}`, { headers })).json();
}

/**
 * Without a body argument JSON.stringify gives undefined, and the POST goes out with no body.
 */
async function recommended(path: string, body?: object): Promise<string[]> {
  const headers = { 'x-cq-client-id': settings.einsteinClientIds.tamsel };
  const response = await request(path, { method: 'POST', headers, body: JSON.stringify(body) });
  const { recs }: { recs: { id: string }[] } = await response.json();
  return recs.map(({ id }) => id);
}

it('names in its stories only what its bag takes', () => {
  // The magazine, Discover and For You are the other app's.
  const shown = publishedContent('http://shop.example').messages.filter(({ inbox }) => inbox !== 'qmmag');
  // Searching the serialised messages finds ids at any depth. The first group catches a productId
  // property and the second the id in a product link.
  const named = [...JSON.stringify(shown).matchAll(/"productId":"([^"]+)"|\/shop\/product\/([^"]+)\.html/g)];
  // Only one of the two groups is filled for each match, so the other is undefined.
  const ids = named.flatMap(([, tile, link]) => tile ?? link ?? []);

  // Guards against an empty pass, for a changed format that the pattern misses would leave nothing
  // to refuse.
  expect(ids.length).toBeGreaterThan(20);
  expect(refusedOf(ids)).toEqual([]);
});

it.each(['q=dress', 'q=cashmere', 'refine_1=cgid=women-dresses', 'refine_1=cgid=archive'])(
  'finds only what its bag takes: %s',
  async (query) => {
    const { hits } = await asTamsel(`/product_search?${query}&count=200`);
    expect(hits.length).toBeGreaterThan(0);
    expect(refusedOf(hits.map((hit: { product_id: string }) => hit.product_id))).toEqual([]);
  },
);

it('recommends with each product, and with each bag, only what its bag takes', async () => {
  const recommenders = `/einstein/v3/personalization/recs/${settings.einsteinSiteId}`;
  const similar = `/similar/similar-items?clientId=${settings.similarItemsClientIds.tamsel}`;
  // Starts two requests for each product sold, without waiting; they are all awaited together
  // further down.
  const recommendations = sold.map(({ id }) => [
    recommended(`${recommenders}/product-to-product-customized`, { products: [{ id }] }),
    recommended(`${similar}&products=${id}`),
  ]);
  const others = ['null-search', 'cart'].map((name) =>
    recommended(`${recommenders}/products-in-all-categories-${name}`, {}),
  );
  const quiz = recommended(`${recommenders}/style-quiz-plp`, { categories: [{ id: 'women' }] });
  const ids = (await Promise.all([...recommendations.flat(), ...others, quiz])).flat();

  expect(ids.length).toBeGreaterThan(1000);
  expect(refusedOf(ids)).toEqual([]);
});

it('completes looks only with what its bag takes', async () => {
  const products = await Promise.all(sold.map(({ id }) => asTamsel(`/products/${id}`)));
  // Products without a look contribute nothing.
  const looks = products.flatMap(({ c_lookProductIDs }) => c_lookProductIDs ?? []);

  expect(looks.length).toBeGreaterThan(100);
  expect(refusedOf(looks)).toEqual([]);
});
