/*
 * Checks that content once shown survives a failed reload. Each case draws a part of the app for a
 * signed-in member and waits for its text. Then all requests are made to fail, the clock moves on
 * and the app comes back from the background. The old text must remain, with no error message in
 * its place.
 */
import { act, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { SavedStore } from '@/features/stores/finder/SavedStore';
import { sleep } from '@/foundation/utils/sleep';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { PDPReviewComponent } from '@/screens/Reviews/PDPReviewComponent';
import { useReviewPages } from '@/screens/Reviews/useReviewPages';
import { MainPage } from '@/screens/Wardrobe/MainPage';
import { useSelectedItem, useWardrobeItems } from '@/screens/Wardrobe/useWardrobe';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { MINUTE } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { setAppState } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';

const { id: productId, variantId } = samples.polo;

const Wardrobe = () => <MainPage {...useWardrobeItems()} {...useSelectedItem()} />;
const Reviews = () => <PDPReviewComponent productId={productId} {...useReviewPages(productId)} />;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['the wardrobe', '14 items', async () => <Wardrobe />],
  ['a product’s reviews', 'Based on 25 Reviews', async () => <Reviews />],
  [
    'the saved store’s stock',
    '1 of 1 items ',
    async () => {
      // Read while the sandbox still answers, as the outage begins only after the drawing.
      const store = await commerceDataSource.getStoreDetails(sampleStores.stocked);
      return <SavedStore store={store} productIds={[variantId]} />;
    },
  ],
])('%s stays as it is when it is old and cannot be read again', async (_name, content, draw) => {
  const store = createTestStore();
  await signInMember(store);
  // Marks the launch's loading of the account as over, since no launch does so here.
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  renderWithApp(await draw(), { store });
  await screen.findByText(content);

  const outage = sandbox().breakRequest(/./, { status: 400 }, { times: Infinity });
  // Only Date.now is moved, by 31 minutes. Timers run on as usual, so the sleep below really lasts
  // half a second.
  const later = Date.now() + 31 * MINUTE;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  // Waits until a request has met the outage. Without it the test could pass because nothing was
  // read again.
  await act(() => outage.reached);
  // Everything on the page fails, one after the other.
  await act(() => sleep(500));

  expect(screen.getByText(content)).toBeOnTheScreen();
  expect(screen.queryByText('Something went wrong, please try again later')).toBeNull();
});
