/*
 * Drives the state slices through a whole test store, by dispatching actions or calling the
 * functions that fetch, and then reads the state or a selector. Several tests load something first
 * and break the request or withhold the input afterwards, since what a slice keeps after a failure
 * shows only when it already held a value. The order of those steps therefore matters.
 */
import type { AppStore } from '@/framework/app/types';
import { sampleStores, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { accountActions } from './account/accountActions';
import { getLocationStores, getNearbyStores } from './bopis/findStores';
import { fetchCategory } from './category/fetchCategory';
import { discoverActions } from './discover/discoverActions';
import { setShowCheckoutNotication, setShowStyleQuizModal } from './global/setters';
import { getStoreDetails } from './inStore/getStoreDetails';
import { pollsActions } from './polls/pollsActions';
import {
  fetchRecommendedProducts,
  fetchRecommendedStyleQuizProducts,
  setStyleQuizLoading,
} from './product/recommendations';
import { getCurrentStoreDetails } from './selectors/inStore';
import { getRecommendedProductsSelector, getStyleQuizLoading } from './selectors/product';

const OUTAGE = { status: 500, body: {} };

let store: AppStore;
// Each test starts from a new store, so slices filled by one test do not show up in the next.
beforeEach(() => {
  store = createTestStore();
});

it('keeps one result for each category', async () => {
  await fetchCategory(store.dispatch);
  // The failure reaches the caller and is also filed under its own key, leaving the root result as
  // it was.
  await expect(fetchCategory(store.dispatch, 'unknown')).rejects.toThrow();

  expect(store.getState().category.data).toEqual({
    root: { loading: false, value: expect.objectContaining({ id: 'root' }) },
    unknown: { loading: false, error: expect.any(Error) },
  });
});

it("files one inbox into both brands' buckets", () => {
  const messages = [
    { id: 'by tab', inbox: 'qmmag', tab: 'sport' },
    { id: 'no inbox', tab: 'sport' },
    { id: 'unknown tab', inbox: 'qmmag', tab: 'opera' },
    { id: 'by inbox', inbox: 'plp', tab: 'sport' },
    { id: 'feed', inbox: 'feed' },
  ];
  // The gap skips the message with the unknown tab, which is expected in none of the buckets
  // checked below.
  const [byTab, noInbox, , byInbox, feed] = messages;

  // A second load replaces the first.
  store.dispatch({ type: discoverActions.get.done, value: messages });
  store.dispatch({ type: discoverActions.get.done, value: messages });

  const { discover, tamselEngagement } = store.getState();
  // Arrays must match in length even here, so a bucket with a message too many fails, whether the
  // second load doubled it or the unknown tab slipped in.
  expect(discover).toMatchObject({
    sport: [byTab, noInbox],
    plp: [byInbox],
    other: [feed],
    showLoading: false,
  });
  // One action fills both slices, but they sort differently: the feed message is under other above
  // and under feed here.
  expect(tamselEngagement).toMatchObject({
    feed: [feed],
    calendar: [],
    data: { value: [] },
    showLoading: false,
  });
});

it('has nothing left to show of what a member had asked for', () => {
  // Taken before anything is set, so logging out has to bring back the whole slice and not just
  // the two flags.
  const before = store.getState().global;
  setShowCheckoutNotication(store.dispatch, true);
  setShowStyleQuizModal(store.dispatch, true);
  store.dispatch({ type: accountActions.logout });
  expect(store.getState().global).toEqual(before);
});

it('files and withdraws a release notice', () => {
  const value = { pollId: '7', email: 'a@example.com', notify: { status: 'Complete' } };

  store.dispatch({ type: pollsActions.completeNotifyPoll, value });
  // The status is lifted out of notify, and the string id '7' finds the same key as the number 7.
  expect(store.getState().polls.notices[7]).toEqual({
    pollId: '7',
    email: 'a@example.com',
    status: 'Complete',
  });

  store.dispatch({ type: pollsActions.removeNotifyPoll, value });
  // Withdrawing leaves an entry under the key, without the email, instead of removing the key.
  expect(store.getState().polls.notices[7]).toEqual({ status: '' });
});

// In the second row the details held belong to a store other than the one asked for, so keeping
// them would show the wrong store.
it.each([
  ['keeps the details of the same store', sampleStores.stocked, sampleStores.stocked],
  ['drops those of another store', sampleStores.alsoStocked, undefined],
])('a failed in-store load %s', async (_what, storeId, heldId) => {
  await getStoreDetails(store.dispatch, sampleStores.stocked);
  // The outage starts after the first load, which has to succeed for there to be details to keep
  // or drop.
  sandbox().breakRequest('/stores/', OUTAGE);

  await expect(getStoreDetails(store.dispatch, storeId)).rejects.toThrow();

  expect(getCurrentStoreDetails(store.getState())?.id).toBe(heldId);
});

describe('a store search', () => {
  it('keeps the stores found when the position is refused, and ends when it has no place', async () => {
    const found = await getNearbyStores(store.dispatch, { postalCode: sampleZipCodes.sameDay, radius: '30' });
    expect(found?.length).toBeGreaterThan(0);

    await expect(getLocationStores(store.dispatch, { radius: '30' })).rejects.toThrow();
    // Compares by identity: the refused search must leave the very array that the first one found.
    expect(store.getState().bopis.data?.value).toBe(found);

    // Without a postal code the search resolves instead of rejecting, and the earlier stores go
    // too, with loading ended.
    await getNearbyStores(store.dispatch, {});
    expect(store.getState().bopis.data).toEqual({ loading: false });
  });

  it('looks around the device', async () => {
    fakeDevice.permissions.location = 'granted';
    await getLocationStores(store.dispatch, { radius: '30' });
    expect(store.getState().bopis.data?.value?.map(({ id }) => id)).toContain(sampleStores.stocked);
  });
});

describe('recommendations', () => {
  // The arguments pick the entry, and the state is read at each call, so it can be used after
  // later fetches.
  const entryOf = (...place: Parameters<typeof getRecommendedProductsSelector>) =>
    getRecommendedProductsSelector(...place)(store.getState());

  it('are kept for each product, and after a failure as they were', async () => {
    await fetchRecommendedProducts(store.dispatch, 'PDP', [samples.polo.id]);
    // Two failures, one for each product in the loop: the first already has recommendations, the
    // second has none.
    sandbox().breakRequest('/einstein/', OUTAGE, { times: 2 });
    for (const { id } of [samples.polo, samples.sale]) {
      await expect(fetchRecommendedProducts(store.dispatch, 'PDP', [id])).rejects.toThrow();
    }

    expect(entryOf('PDP', [samples.polo.id])?.recommendations.length).toBeGreaterThan(0);
    expect(entryOf('PDP', [samples.sale.id])).toBeUndefined();
  });

  it('for the style quiz are asked for division by division', async () => {
    // The kids division covers both kids_preppy and boys_sport, so three styles make two requests.
    const style = ['men_classic', 'kids_preppy', 'boys_sport'];
    // Set by hand first, so that false at the end shows the fetch has cleared it.
    setStyleQuizLoading(store.dispatch, true);

    await fetchRecommendedStyleQuizProducts(store.dispatch, {
      division: ['men', 'kids'],
      style,
      brand: [],
      interests: [],
    });

    const asked = sandbox().requests.filter(({ url }) => url.includes('/einstein/'));
    // Sorting makes the check independent of which request went out first; the order of styles
    // within a request still counts.
    expect(asked.map(({ body }) => JSON.parse(body).rules[0].values).sort()).toEqual([
      ['kids_preppy', 'boys_sport'],
      ['men_classic'],
    ]);
    expect(entryOf('STYLE_QUIZ')).toBeDefined();
    expect(getStyleQuizLoading(store.getState())).toBe(false);
  });
});
