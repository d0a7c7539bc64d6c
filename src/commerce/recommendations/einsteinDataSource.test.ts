/*
 * Checks what the recommendations client sends and how it reads the answers, using the requests
 * that the sandbox records. Each recommender must get only the anchors it understands, and the
 * shopper's token must stay out. The last test calls the factory directly, because the shared
 * client is created once, on import, and would not notice later changes to the settings.
 */
import { env } from '@/framework/env/env';
import { samples } from '@/sandbox/catalogue/samples';
import { newClient, requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { createEinsteinDataSource, einsteinDataSource } from './einsteinDataSource';
import type { RecommenderKey } from './types';

const ids = [samples.polo.id, samples.dress.id];
/**
 * A product anchor carries all four members, with the unused ones as empty strings; only id or sku
 * is filled, depending on the recommender.
 */
const blank = { id: '', sku: '', altId: '', altIdType: '' };
const byId = { products: ids.map((id) => ({ ...blank, id })) };
const bySku = { products: ids.map((sku) => ({ ...blank, sku })) };
const sentTo = (recommender: string) => requestsTo(`/${recommender}`).map(({ body }) => JSON.parse(body));

afterEach(() => jest.restoreAllMocks());

it.each<[RecommenderKey, string, object]>([
  ['PDP', 'product-to-product-customized', byId],
  ['WARDROBE', 'product-to-product-customized', byId],
  ['CART', 'products-in-all-categories-cart', bySku],
  ['ORDER_CONFIRMATION', 'products-in-all-categories-cart', bySku],
  ['CATEGORY', 'products-in-a-category', { categories: [{ id: 'men' }] }],
  ['SEARCH_NULL', 'products-in-all-categories-null-search', {}],
])('%s asks %s with its own anchors only', async (key, recommender, anchors) => {
  // Every key gets the same ids and category, so the recorded body shows which of them it uses.
  // The second call has no anchors and must send the realm alone.
  const recommended = await einsteinDataSource?.fetchRecommendedProducts(key, ids, 'men');
  await einsteinDataSource?.fetchRecommendedProducts(key);

  expect(recommended?.length).toBeGreaterThan(0);
  expect(sentTo(recommender)).toEqual([{ ...anchors, realm: 'sandbox' }, { realm: 'sandbox' }]);
});

it("finds products of the shop for the quiz's first division, without the shopper's token", async () => {
  const client = newClient();
  // Uses the shop as a shopper first, so that the missing authorization header below means
  // something.
  await client.fetchCart();
  const answers = { division: ['men', 'women'], style: ['men_classic'] };
  const [first] = (await einsteinDataSource?.fetchStyleQuizRecommendedProducts(answers)) ?? [];

  expect(await client.checkProduct(first?.id)).toBe(true);
  expect(requestsTo('/einstein/')[0]?.headers.authorization).toBeUndefined();
  // Two divisions are answered, but only the first becomes a category.
  expect(sentTo('style-quiz-plp')).toMatchObject([
    {
      categories: [{ id: 'men' }],
      rules: [{ type: 'show', values: ['men_classic'], operator: 'equals', field: 'custom_style' }],
    },
  ]);
});

it('takes an answer without a list for an empty one, and passes a failure on', async () => {
  sandbox().breakRequest('/einstein/', { status: 200, body: {} });
  expect(await einsteinDataSource?.fetchRecommendedProducts('SEARCH_NULL')).toEqual([]);
  sandbox().breakRequest('/einstein/', { status: 500, body: {} });
  await expect(einsteinDataSource?.fetchRecommendedProducts('SEARCH_NULL')).rejects.toThrow('500');
});

it('exists only when it is configured and a feature needs it', () => {
  // The client is configured here, so its absence is due to the features alone. Further down a
  // feature is on and only the configuration is taken away.
  const features = jest.replaceProperty(env.app, 'features', {});
  expect(createEinsteinDataSource()).toBeUndefined();
  features.replaceValue({ completeTheLook: { locale: ['en-US'] } });
  expect(createEinsteinDataSource()).toBeDefined();
  jest.replaceProperty(env.app, 'einsteinDataSource', undefined);
  expect(createEinsteinDataSource()).toBeUndefined();
});
