/*
 * Runs the product listing inside the whole app against the sandbox shop, and checks its filters,
 * searches, sections, failures and analytics. `openListing` starts the app and opens a path; the
 * other helpers scroll, press and read the filter chips. Timing is steered by `breakRequest`,
 * which fails or stalls matching requests: `reached` tells that one has come in, and `mend` ends
 * the trouble. Requests are told apart by their `count`: 1 for the details of a listing, 33 for
 * its products.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { sampleCategories, sampleSearches } from '@/sandbox/catalogue/samples';
import { discoverActions } from '@/state/discover/discoverActions';
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { adobeHits, sentTo } from '@/testing/vendors';

/**
 * For a break that has to hold until it is mended, however many requests run into it.
 */
const ALWAYS = { times: Number.POSITIVE_INFINITY };
const ERROR = 'Something went wrong, please try again later';
/**
 * The ending keeps `count=1` from also matching the `count=15` of a section's request.
 */
const DETAILS_REQUEST = /product_search.*count=1(&|$)/;
const NEW_ARRIVALS = `/shop/pindex/${sampleCategories.of120}`;

/**
 * The app is started first and the listing opened from inside it. `data` is what an opener would
 * hand over, such as `fromSearch`.
 */
async function openListing(path: string, data?: object) {
  const launched = await startWholeApp();
  await act(() => launched.navigator.open(path, data));
  return launched;
}

/** For so long after a scroll the list expects another. */
const MOMENTUM_MS = 150;

const findTiles = () => screen.findAllByLabelText(/^Product title/);
/**
 * Waits out the momentum inside `act`, so that what the list does when its timer ends is flushed
 * before the test goes on.
 */
async function scrollTo(y: number) {
  await act(async () => {
    fireEvent.scroll(screen.getByTestId('product-list'), { nativeEvent: { contentOffset: { x: 0, y } } });
    await sleep(MOMENTUM_MS);
  });
}
/**
 * Asking for `disabled: false` makes this wait until the button can be used, not merely until it
 * is drawn.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name, disabled: false });
  await act(async () => void fireEvent.press(button));
}
/**
 * Takes what follows the first ' - ' of the label: "Remove filter refinement - Blue" gives 'Blue'.
 * The chips come in screen order, so the expectations check their order too.
 */
const chips = () =>
  screen
    .queryAllByLabelText(/^Remove filter refinement/)
    .map(({ props }) => props.accessibilityLabel.split(' - ')[1]);

describe('a listing', () => {
  // Ahead of the library's own clean-up, which first lets the list's timers run outside `act`.
  afterEach(cleanup);

  test('a category reports its view and its count once, and a quick filter replaces the other refinements', async () => {
    await openListing(`${NEW_ARRIVALS}?refinements[color_groups][0]=Blue`);
    await findTiles();
    expect(chips()).toEqual(['Blue']);

    // Watched only from here, so the count spoken for the first listing is not among the calls.
    const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
    await press('Quick filter refinement - Hats');
    // Read before the new tiles are awaited: the chips follow the press and do not wait for the
    // products.
    expect(chips()).toEqual(['Hats']);
    expect(screen.getByLabelText('Quick filter refinement - Hats')).toBeDisabled();
    await findTiles();
    expect(say.mock.calls).toEqual([[expect.stringMatching(/^Showing \d+ of \d+$/), { queue: true }]]);

    await press('Clear All');
    expect(screen.getByLabelText('Quick filter refinement - Hats')).toBeEnabled();
    await findTiles();
    expect(adobeHits('Apply Quick Filter')).toMatchObject([{ data: { filtervalue: 'Hats' } }]);
    // Three listings have been shown by now, for Blue, for Hats and without a filter, yet the view
    // is reported once.
    expect(sentTo('braze', 'logCustomEvent').filter(([name]) => name === 'View PLP')).toHaveLength(1);
    expect(sentTo('dynatrace', 'reportDoubleValue')).toEqual([
      ['PLP view', 'plp_results', expect.any(Number)],
    ]);
  });

  // Each row names the event that must be sent and its opposite, which must not be.
  test.each([
    ['polo', /^Showing|Polo/, 'Search Success', 'Null Searches'],
    [sampleSearches.withoutHits, 'Sorry, no items matched your search.', 'Null Searches', 'Search Success'],
  ])('the search for %s is reported', async (keyword, text, sent, notSent) => {
    await openListing(`/shop/pindex?keyword=${keyword}`, { fromSearch: true });
    await screen.findAllByText(text);

    await waitFor(() => expect(adobeHits('Search Results')).toHaveLength(1));
    expect(adobeHits(sent)).toMatchObject([{ data: { searchTerm: keyword } }]);
    expect(adobeHits(notSent)).toEqual([]);
  });

  test('a search that is answered after the shopper has left is reported once they see it', async () => {
    // Holds the answer back so that the shopper can leave while the search is still under way.
    const slow = sandbox().breakRequest(DETAILS_REQUEST, 'stall');
    await openListing('/shop/pindex?keyword=polo', { fromSearch: true });
    await act(() => slow.reached);
    // Remembers the listing's tab, so that the test can come back to it.
    const { selectedIndex } = Navigation.getTabs();
    await act(() => Navigation.selectTab(0));
    slow.mend();
    // Gives the late answer time to arrive; without the pause the empty list of hits would prove
    // nothing.
    await act(() => sleep(500));
    expect(adobeHits('Search Results')).toEqual([]);

    await act(() => Navigation.selectTab(selectedIndex));
    await waitFor(() => expect(adobeHits('Search Results')).toHaveLength(1));
  });

  // The products and the category are fetched separately, so each is made to fail in turn.
  test.each(['/products/(', '/categories/'])(
    'a failure of %s is not shown as an empty result, and can be made good',
    async (request) => {
      const outage = sandbox().breakRequest(request, { status: 400 }, ALWAYS);
      await openListing(NEW_ARRIVALS);

      expect(await screen.findByText(ERROR)).toBeOnTheScreen();
      expect(screen.queryByText(/no items matched/)).toBeNull();
      // The error must take the place of the loading ghost, not join it.
      expect(screen.queryByTestId('grid-ghost')).toBeNull();

      outage.mend();
      await press('Try again');
      await findTiles();
    },
  );

  test('a filter path is applied, with what its link refines it by, before any products are asked for', async () => {
    await openListing(`${NEW_ARRIVALS}/r/blue?prefn1=type&prefv1=Hats`);
    await findTiles();

    // The refinement from the query comes before the filter from the path.
    expect(chips()).toEqual(['Hats', 'Blue']);
    // An array in `toMatchObject` must match in length as well, so this also proves that products
    // were asked for once, with the filter already in place.
    expect(requestsTo(/product_search.*count=33/)).toMatchObject([{ url: expect.stringContaining('Hats') }]);
  });

  test('a pick stays when it is made while the shop is still asked about the link’s filter', async () => {
    // Matches on the link's own colour, so the details for the later pick are not held up.
    const slow = sandbox().breakRequest(/product_search.*Teal/, 'stall');
    await openListing(`${NEW_ARRIVALS}/r/blue?prefn1=basecolors&prefv1=Teal`);
    await act(() => slow.reached);
    await press('Quick filter refinement - Hats');
    slow.mend();
    await findTiles();
    // The answer about the link's filter comes after the pick and must not bring Teal or Blue
    // back.
    expect(chips()).toEqual(['Hats']);
  });

  test.each(['/r/blue', '?refinements[color_groups][0]=Blue'])(
    'a link to %s never shows the whole category while its filter is unknown',
    async (filter) => {
      // Not made to last, so "Try again" succeeds without a `mend`.
      sandbox().breakRequest(DETAILS_REQUEST, { status: 400 });
      await openListing(`${NEW_ARRIVALS}${filter}`);
      await screen.findByText(ERROR);

      await press('Try again');
      await findTiles();
      expect(chips()).toEqual(['Blue']);
      const searches = requestsTo(/product_search.*count=33/).map(({ url }) => decodeURIComponent(url));
      // The full list of product searches holds a single, filtered one, so the whole category was
      // never asked for, not even before the retry.
      expect(searches).toEqual([expect.stringContaining('color_groups_api=Blue')]);
      expect(screen.getByLabelText('Filter & Sort')).toBeEnabled();
    },
  );

  test('filters that could not be read are asked for again by a press on their button', async () => {
    sandbox().breakRequest(DETAILS_REQUEST, { status: 400 });
    await openListing(NEW_ARRIVALS);
    // The products show although the details failed; only the filters are missing.
    await findTiles();
    await press('Filter & Sort');
    expect(await screen.findByRole('button', { name: 'Color' })).toBeOnTheScreen();
  });

  test('a section that could not be loaded can be asked for again, as often as it takes', async () => {
    // Two failures cover the first load and the first retry. The loop therefore meets the error
    // twice, and its second press succeeds.
    const outage = sandbox().breakRequest(
      /product_search.*Sweaters.*count=15/,
      { status: 400 },
      { times: 2 },
    );
    await openListing(`/shop/pindex/${sampleCategories.gridBreak}`);
    await act(() => outage.reached);
    await findTiles();
    await scrollTo(900);
    for (const _ of [1, 2]) {
      await screen.findByText(ERROR);
      await press('Try again');
    }
    await waitFor(() => expect(screen.queryByText(ERROR)).not.toBeOnTheScreen());
  });

  test('a pick that is still on its way is there when the filters open again', async () => {
    await openListing(NEW_ARRIVALS);
    await press('Filter & Sort');
    await press('Color');
    // Set up once the filters are open, so it is the request for the pick that stalls.
    const slow = sandbox().breakRequest(DETAILS_REQUEST, 'stall');
    fireEvent.press(screen.getByLabelText('Filter refinement - Blue'));
    await slow.reached;
    await press('Apply (1)');
    await waitFor(() => expect(screen.queryByTestId('filters-veil')).not.toBeOnTheScreen());

    await press('Filter & Sort');
    // The pick is counted though the shop has not answered yet, so the modal did not fall back to
    // the listing's earlier state.
    expect(await screen.findByLabelText('Apply (1)')).toBeOnTheScreen();
    slow.mend();
    await waitFor(() => expect(screen.queryByTestId('filters-veil')).not.toBeOnTheScreen());
    fireEvent.press(screen.getByLabelText('Sort By refinement - Newest'));
    await waitFor(() => expect(screen.queryByTestId('filters-veil')).not.toBeOnTheScreen());
    // Still 1 after a sort was chosen as well, since the count covers filters and not the sort.
    await press('Apply (1)');
    await waitFor(() => expect(chips()).toEqual(['Blue']));
  });

  test('a change builds on the one before, however slow the shop is', async () => {
    await openListing(`${NEW_ARRIVALS}?refinements[color_groups][0]=Blue`);
    await findTiles();
    await press('Filter & Sort');
    // Stalls the details throughout, so the sort and the quick filter are both chosen before
    // either has been answered.
    const slow = sandbox().breakRequest(DETAILS_REQUEST, 'stall', ALWAYS);
    fireEvent.press(await screen.findByLabelText('Sort By refinement - Newest'));
    await slow.reached;
    await press('Apply (1)');
    await press('Quick filter refinement - Hats');
    slow.mend();

    await findTiles();
    expect(chips()).toEqual(['Hats']);
    // The last product search must carry the sort although the quick filter was pressed after it:
    // the quick filter replaces refinements, not the sort.
    expect(requestsTo(/product_search.*count=33/).at(-1)?.url).toMatch(/sort=newest/);
    await press('Filter & Sort');
    expect(await screen.findByLabelText('Sort By refinement - Newest')).toBeChecked();
  });

  test('the filter modal applies each pick at once, and keeps one whose details cannot be had', async () => {
    await openListing(NEW_ARRIVALS);
    await press('Filter & Sort');
    await press('Color');
    const color = (name: string) => screen.getByLabelText(`Filter refinement - ${name}`);
    // The veil lies over the filters while details are loading, so its absence means that the last
    // pick has been dealt with.
    const settled = () => waitFor(() => expect(screen.queryAllByTestId('filters-veil').length).toBe(0));
    expect(screen.getByRole('button', { name: 'Clear' })).toBeDisabled();

    fireEvent.press(color('Blue'));
    await settled();
    sandbox().breakRequest(DETAILS_REQUEST, { status: 400 });
    fireEvent.press(color('Red'));
    // Checked straight after the press, before the failure comes back: the count does not wait for
    // the shop.
    expect(screen.getByLabelText('Apply (2)')).toBeOnTheScreen();
    await screen.findByText(ERROR);
    await settled();
    expect(color('Red')).toBeChecked();

    fireEvent.press(screen.getByLabelText('Sort By refinement - Newest'));
    await settled();
    expect(screen.getByRole('button', { name: 'Clear All' })).toBeEnabled();
    // Blue and Red make two; the sort chosen in between adds nothing.
    await press('Apply (2)');

    await findTiles();
    expect(chips()).toEqual(['Blue', 'Red']);
    expect(requestsTo(/product_search.*count=33/).at(-1)?.url).toContain('sort=newest');
    expect(adobeHits('Apply Sort')).toMatchObject([{ data: { sortvalue: 'newest' } }]);
  });

  test('"View all" on a section opens it in full, and removing its chip returns to the sections', async () => {
    const { navigator } = await openListing(`/shop/pindex/${sampleCategories.gridBreak}`);
    await screen.findByRole('heading', { name: 'Polo Shirts' });
    await press('View all');

    await waitFor(() => expect(sentTo('dynatrace', 'leaveAction')).toContainEqual(['View All']));
    expect(chips()).toEqual(['Polo Shirts']);
    expect(decodeURIComponent(navigator.location.search)).toMatch(/gridBreak=true&limit=200/);
    // The category names the attribute without the prefix that a search needs.
    expect(requestsTo(/product_search.*=sfccClass/)).toEqual([]);

    await press('Remove filter refinement - Polo Shirts');
    expect(await screen.findByRole('heading', { name: 'Polo Shirts' })).toBeOnTheScreen();
    // An empty query shows that removing the chip also took away the parameters that "View all"
    // had added.
    expect(navigator.location.search).toBe('');
  });

  test('a listing with a hero has one set of controls, and hides its title at the top', async () => {
    const { store } = await openListing(NEW_ARRIVALS);
    await findTiles();
    // The hero is tied to the listing by its category id, which has to be that of the category
    // opened above.
    const plpOptions = { categoryId: sampleCategories.of120, isHero: true, row: 0 };
    const value = [{ id: 'hero', inbox: 'plp', content: { story: {}, plpOptions } }];
    // Puts the hero straight into the store, as a finished fetch would, after the listing is
    // already showing.
    act(() => void store.dispatch({ type: discoverActions.get.done, value }));

    // Nothing is measured in a test, so the hero's height has to be reported by hand.
    fireEvent(await screen.findByTestId('listing-hero'), 'layout', {
      nativeEvent: { layout: { height: 600 } },
    });

    const title = () => screen.getByRole('heading', { name: 'New Arrivals' });
    expect(title()).toHaveStyle({ opacity: 0 });
    expect(screen.getAllByLabelText('Filter & Sort')).toHaveLength(1);

    // Once the native driver has set a view's opacity, React cannot change it.
    const hidden = title();
    act(() => void store.dispatch({ type: discoverActions.get.done, value: [] }));
    // A different instance shows that the title was mounted anew rather than given a new style.
    expect(title() === hidden).toBe(false);
    expect(title()).not.toHaveStyle({ opacity: 0 });
  });
});
