/*
 * Fills a bag with one towel variant, adds that variant and a second one through
 * addQuantitiesToBag, then checks both the cart lines and the calls that reached the analytics
 * vendors.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { samples } from '@/sandbox/catalogue/samples';
import { getCartItems } from '@/state/selectors/cart';
import { fillBag } from '@/testing/openBag';
import { adobeHits, sentTo } from '@/testing/vendors';
import { addQuantitiesToBag } from './addSelectionToBag';

const { towel } = samples;

test('of several towels, only those that are new in the bag are reported as added', async () => {
  const store = await fillBag([{ ...towel, quantity: 3 }]);
  const product = await commerceDataSource.fetchProduct(towel.id);
  // With both records empty, the lines carry no monogram and no delivery zip code.
  const page = {
    originalProduct: product,
    selectedProduct: product,
    personalizedProducts: {},
    variantsFullData: {},
  };
  const variants = product.variants.filter(({ id }) => [towel.variantId, '100030102'].includes(id));
  await addQuantitiesToBag(
    store,
    page,
    variants.map((variant) => ({ ...variant, quantity: 2 })),
  );

  // The held variant grows from 3 to 3 + 2 = 5, while the second gets its own line of 2.
  expect(getCartItems(store.getState()).map(({ quantity }) => quantity)).toEqual([5, 2]);
  const named = (vendor: string, method: string, name: string) =>
    sentTo(vendor, method).filter(([first]) => first === name);
  // Two variants were passed, but one was already held, so each vendor should hear of a single
  // add. A count of 2 would mean the raised line was reported as well.
  expect(adobeHits('Add to bag from PDP')).toHaveLength(1);
  expect(named('appsFlyer', 'logEvent', 'af_add_to_cart')).toHaveLength(1);
  expect(named('dynatrace', 'enterAutoAction', 'add to cart')).toHaveLength(1);
});
