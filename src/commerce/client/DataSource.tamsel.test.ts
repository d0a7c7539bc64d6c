/**
 * @brand tamsel
 */
import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import { fetchSimilarProducts } from '@/commerce/recommendations/fetchSimilarProducts';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { sampleCategories, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { newClient, quantitiesOf, requestsTo, signInAs } from '@/testing/commerce';

/**
 * The distinct app types among the requests that match. A request without the header would add
 * undefined to the list, so a list of one expected value also shows that no matching request lacks
 * it.
 */
const appTypesOf = (pattern: string) => [
  ...new Set(requestsTo(pattern).map(({ headers }) => headers['x-apptype'])),
];

it('names the brand to the shop API but not to the login service, and never uses the search proxy', async () => {
  // With the flag on, the absence of proxy requests comes from the brand and not from a proxy that
  // is switched off.
  await setStorageValue(AsyncStorageKeys.MulesoftEnabled, true);
  const client = newClient();
  await signInAs();
  await client.fetchProductIndex({ keyword: 'polo' });
  await client.fetchFiltersAvailability({ keyword: 'polo' });
  await client.customSearchSuggestion('polo');
  await client.getStores({ postalCode: sampleZipCodes.sameDay });

  expect(appTypesOf('/qmdapi/')).toEqual(['DAZEDEVED']);
  expect(appTypesOf('/oauth2/login')).toEqual(['HVAPP']);
  expect(requestsTo('/proxy/')).toEqual([]);
});

it('keeps the categories outside the menu, offers no quick filters, and leads with lifestyle pictures', async () => {
  const client = newClient();
  expect((await client.fetchCategory()).categories.map(({ id }) => id)).toContain('tamsel-app');
  expect((await client.fetchCategory(sampleCategories.of120)).quickFilterAttr).toBeUndefined();

  const { images } = await client.fetchProduct(samples.polo.id);
  // The comparison includes the order, so lifestyle has to be the first group and not merely
  // present.
  expect(images.map(({ groupType }) => groupType)).toEqual(['lifestyle', 'alternate10', 'large']);
});

it('is recommended only what the brand sells', async () => {
  // The anchor is a dress that this brand does not sell, which makes foreign products likely
  // candidates. The recommendations data source may be undefined, and then the similar products
  // alone are checked.
  const recommended = [
    ...((await einsteinDataSource?.fetchRecommendedProducts('PDP', [samples.dress.id])) ?? []),
    ...(await fetchSimilarProducts(samples.dress.id)),
  ];
  const products = await newClient().fetchProducts(recommended.map(({ id }) => id));
  // Without a lower bound, an empty answer would pass the brand check that follows.
  expect(products.length).toBeGreaterThan(10);
  expect(products.map(({ brand }) => brand)).not.toContain('Davrin Olvesk');
});

it('learns from the basket check which lines the brand does not sell', async () => {
  const client = newClient();
  await client.addLines([{ productId: samples.polo.variantId }]);
  const { id } = await client.addLines([{ productId: samples.dress.variantId }]);

  const cart = await client.checkNonShoppableItems(id);
  // The dress is named apart and no longer counts among the lines, which leaves one polo.
  expect(cart.nonTamselItems?.productIDs).toEqual([samples.dress.variantId]);
  expect(quantitiesOf(cart)).toEqual({ [samples.polo.variantId]: 1 });
});
