/*
 * Runs the product page inside the whole app, against a sandbox shop, a fake device and recorded
 * vendor calls. A test opens a product route, acts on what is shown, and then checks the screen,
 * the requests sent, the stored state or the reported events. Conditions that must hold while the
 * page first loads, such as a location or a broken request, are set up before the route is opened.
 * Checks that something did not happen often first wait for the request or event that could have
 * caused it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import type { PDPRouteData } from '@/foundation/destinations/product';
import { isNetworkFailure } from '@/foundation/errors/logError';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { recentFailures } from '@/platform/failures/recordFailure';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { addToProductList } from '@/state/productLists/addToProductList';
import { getWishlistItem, getWishlistProductIds } from '@/state/selectors/wishlist';
import { requestsTo } from '@/testing/commerce';
import { signInMember } from '@/testing/createTestStore';
import { fakeDevice, pressBack } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { adobeHits, sentTo } from '@/testing/vendors';

const { polo } = samples;
/**
 * Keeps a request broken however often it is repeated, so that a retry cannot quietly succeed
 * before `mend` is called.
 */
const ALWAYS = { times: Number.POSITIVE_INFINITY };

/**
 * Starts the app itself, so anything the launch depends on has to be staged before this call. The
 * path may carry a query string as well as an id.
 */
async function openProduct(path: string, data?: PDPRouteData) {
  const launched = await startWholeApp();
  await act(() => launched.navigator.open(`/product/${path}`, data));
  return launched;
}

/** The footer's main button, once it reads `name` and takes presses. */
const findButton = (name: string) =>
  waitFor(() => {
    // `waitFor` repeats the whole callback until it stops throwing, so a button that is there but
    // still disabled or worded differently is waited for.
    const button = screen.getByTestId('product-cta');
    expect(button).toHaveAccessibleName(name);
    expect(button).toBeEnabled();
    return button;
  });

async function press(name: string) {
  const button = await findButton(name);
  // The async callback makes `act` also flush the promise work that the press sets off.
  await act(async () => void fireEvent.press(button));
}
/**
 * A function, so that each attempt inside `waitFor` reads the hits anew.
 */
const views = () => adobeHits(`pdp:${polo.id}`);

/**
 * The latitude is derived from the zip code, so different codes give different places: "10001"
 * becomes 10.001. The code must therefore be numeric.
 */
function standAt(postalCode: string) {
  fakeDevice.permissions.location = 'granted';
  fakeDevice.place = { latitude: Number(postalCode) / 1000, longitude: -74, postalCode };
}

test('the view is reported once for each appearance, and the product counts as recently viewed', async () => {
  const leaveAction = jest.fn();
  const { navigator } = await openProduct(`${polo.id}?UTM_source=mail`, {
    productFindingMethod: 'search',
    dynatraceAction: { leaveAction },
  });
  // The campaign in the link's query wins over the 'search' given as route data. Matching against
  // an array of one also proves that there was only one view.
  await waitFor(() =>
    expect(views()).toMatchObject([{ data: { productfindingmethod: 'externalcampaign' } }]),
  );

  // Covering the page and returning to it counts as a second appearance, yet the action is left
  // only once and the product is stored only once.
  await act(() => navigator.open('/sign-in'));
  await act(() => navigator.pop());
  await waitFor(() => expect(views()).toHaveLength(2));
  expect(leaveAction).toHaveBeenCalledTimes(1);
  expect(JSON.parse(fakeDevice.storage.get('RECENTLY_VIEWED_ITEMS') ?? '')).toEqual([{ id: polo.id }]);
});

test('Android’s back key leads back into the sheet that the product was opened from, as the arrow does', async () => {
  const navBackButtonHandler = jest.fn();
  await openProduct(polo.id, { navBackButtonHandler });
  await screen.findByTestId('product-cta');
  // The key press must be reported as handled, in addition to calling the handler that leads back
  // to the sheet.
  await act(async () => expect(pressBack()).toBe(true));
  expect(navBackButtonHandler).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('product-cta')).toBeNull();
});

test('a blocker of trackers costs the page its reviews and recommendations, and nobody is told of a lost connection', async () => {
  const blocked = ['/reviews/', '/einstein/'].map((path) => sandbox().breakRequest(path, 'drop', ALWAYS));
  await openProduct(polo.id);
  await screen.findByText(polo.name);
  // Waits until both broken requests have really been made; without this, finding no alert would
  // prove little.
  await act(() => Promise.all(blocked.map(({ reached }) => reached)));
  await waitFor(() =>
    expect(recentFailures().filter(({ error }) => isNetworkFailure(error))).toHaveLength(2),
  );
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a slow product is shown as loading, and one that cannot be loaded as an error, until a retry', async () => {
  // The stalled request holds the page in its loading state until `mend` lets it go on.
  const stall = sandbox().breakRequest(`/products/${samples.towel.id}?`, 'stall');
  const { navigator } = await openProduct(samples.towel.id, { category: 'home-towels' });
  await screen.findByTestId('product-ghost');

  const outage = sandbox().breakRequest(`/products/${samples.lamp.id}?`, { status: 500 }, ALWAYS);
  stall.mend();
  await findButton('Select Quantity');

  await act(() => navigator.open(`/product/${samples.lamp.id}`, { category: 'home-lighting' }));
  await screen.findByText('Something went wrong, please try again later');
  expect(screen.queryByTestId('product-ghost')).toBeNull();
  // The outage is mended before the button is pressed, so the retry can load the product.
  outage.mend();
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(samples.lamp.name);

  // Opened without a category, the page shows a plain progress indicator, whereas the towel with
  // its home category got the outline.
  sandbox().breakRequest(`/products/${polo.id}?`, 'stall');
  await act(() => navigator.open(`/product/${polo.id}`));
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
});

test('the top bar is light over a gift card’s picture, and dark once it has its own background', async () => {
  const lightArrows = () => screen.UNSAFE_queryAllByProps({ source: assetsImages.arrowLight }).length;
  await openProduct(samples.giftCard.id);
  const title = await screen.findByRole('heading', { name: samples.giftCard.name });
  const scrollTo = (y: number) => fireEvent.scroll(title, { nativeEvent: { contentOffset: { y } } });

  // Offset 350 is the last one with the light bar and 351 the first with the dark one. The counts
  // of light arrows are compared with each other, so the test does not depend on how many there
  // are in total.
  scrollTo(350);
  const overPicture = lightArrows();
  scrollTo(351);
  expect(lightArrows()).toBeLessThan(overPicture);
  scrollTo(0);
  expect(lightArrows()).toBe(overPicture);
});

test('the e-gift card opens the gift card’s page on its own tab, at the amount it was saved with', async () => {
  // The route names a variant, but the page that opens carries the name of the gift card it
  // belongs to.
  await openProduct(samples.virtualGiftCard.variantId, { preselectedPDPAmount: '250' });
  expect(await screen.findByRole('radio', { name: 'eGift Card' })).toBeChecked();
  expect(screen.getByRole('radio', { name: '$250' })).toBeChecked();
  expect(screen.getByRole('heading', { name: samples.giftCard.name })).toBeOnTheScreen();
});

test('a zip code that the shop refuses does not keep the product from loading', async () => {
  standAt(sampleZipCodes.unknown);
  await openProduct(polo.id);
  await screen.findByDisplayValue(sampleZipCodes.unknown);
  // The second request shows that the product is asked for again after the refusal.
  expect(requestsTo(`/products/${polo.id}?`)).toHaveLength(2);
  // Hidden elements are included because the name may lie beneath the view that holds the zip code
  // field.
  expect(screen.getByText(polo.name, { includeHiddenElements: true })).toBeOnTheScreen();
});

test('an outage is not taken for a refused zip code', async () => {
  standAt(sampleZipCodes.sameDay);
  const { reached } = sandbox().breakRequest(sampleZipCodes.sameDay, { status: 503 });
  await openProduct(polo.id);
  // The failing request has to be reached first, or the section checked for below might merely not
  // have appeared yet.
  await reached;
  await screen.findByText(polo.name);
  expect(screen.queryByText('Get It Fast')).toBeNull();
});

test('the link of a variant, as a scanned tag has it, opens the product in its colour and size', async () => {
  // This is a variant's id used as the path, with no route data to preselect a colour or size.
  const whiteL = '100001204';
  await openProduct(whiteL);
  await findButton('Add to bag');
  expect(screen.getByRole('radio', { name: 'Color - White' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'L' })).toBeChecked();
});

test('a linked variant is added once, with its zip code, leaves the wish list and is reported', async () => {
  standAt(sampleZipCodes.sameDay);
  const { navigator, store } = await startWholeApp();
  // The wish list is filled before the page opens, because the route data below looks up the id of
  // the list item.
  await act(() => addToProductList(store.dispatch, GUEST_WISH_LIST_ID, polo.id));
  await act(() =>
    navigator.open(`/product/${polo.id}`, {
      deeplinkedProductId: polo.largeVariantId,
      preselectedVariantID: polo.variantId,
      productFindingMethod: 'wishlist',
      addToBagFromWishlistMode: {
        listId: GUEST_WISH_LIST_ID,
        listItemId: getWishlistItem(store.getState(), polo.id)?.id,
      },
    } satisfies PDPRouteData),
  );
  // The zip code must have taken effect before the button is pressed, since the request is later
  // checked for it.
  await screen.findByText(/Eligible for Same Day Delivery/);

  await press('Add to bag');
  // A second press once the button is ready again: the basket still holds one piece and only one
  // event is reported.
  await press('Add to bag');
  await screen.findByText('Item Added to Bag');

  // The deep-linked variant is the one added, although the route data also preselects another.
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [polo.largeVariantId]: 1 });
  expect(JSON.stringify(requestsTo(/POST .*\/items/)[0])).toContain(sampleZipCodes.sameDay);
  expect(getWishlistProductIds(store.getState())).toEqual([]);
  expect(adobeHits('Add to bag from PDP')).toHaveLength(1);
  expect(sentTo('appsFlyer', 'logEvent').map(([name]) => name)).toContain('af_add_to_cart');
});

test('an add that fails for another reason than stock says so, and confirms and reports nothing', async () => {
  await openProduct(polo.id);
  fireEvent.press(await screen.findByRole('radio', { name: 'M' }));
  sandbox().breakRequest(/POST .*\/items/, { status: 500 }, ALWAYS);

  await press('Add to bag');
  await screen.findByText('Something went wrong, please try again later');
  // The button must become usable again after the failure, so that the shopper can try once more.
  await findButton('Add to bag');
  // Proves that the press did send a request, so the absent confirmation and event are due to the
  // failure.
  expect(requestsTo(/POST .*\/items/)).not.toEqual([]);
  expect(screen.queryByText(/Item Added to Bag|currently unavailable/)).toBeNull();
  expect(adobeHits('Add to bag from PDP')).toEqual([]);
});

test('the heart stands for the chosen variant, and marketing can reword the button', async () => {
  // Staged before `openProduct`, because that call launches the app.
  stageVendorAnswer('braze', 'featureFlags', [
    { id: 'pdp_add_to_bag_button', enabled: true, properties: { btn_text: 'Make it mine' } },
  ]);
  const { store } = await openProduct(polo.id, { preselectedVariantID: polo.variantId });
  // Several hearts can be on the screen, and the last one is taken for the footer's. It is looked
  // up afresh each time, so its current state is read.
  const heart = () => screen.getAllByRole('button', { name: 'Favorite' }).at(-1);
  await findButton('Make it mine');

  const footerHeart = heart();
  if (footerHeart) fireEvent.press(footerHeart);
  expect(heart()).toBeSelected();
  // The list stores the id of the chosen variant, not that of the product, which is why picking
  // another size below empties the heart.
  await waitFor(() => expect(getWishlistProductIds(store.getState())).toEqual([polo.variantId]));

  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'L' })));
  expect(heart()).not.toBeSelected();
});

test('a heart that the shop refuses says so as it empties', async () => {
  const { store } = await openProduct(polo.id);
  // Signing in comes first, so that the heart is saved through the shop's product lists, where the
  // request is made to fail.
  await act(() => signInMember(store));
  sandbox().breakRequest(/POST .*\/product_lists/, { status: 500 }, ALWAYS);
  const [heart] = await screen.findAllByRole('button', { name: 'Favorite' });

  if (heart) fireEvent.press(heart);
  // The heart fills at once, before the shop has answered, and is emptied again only when the
  // refusal arrives.
  expect(heart).toBeSelected();
  expect(await screen.findByText(/Something went wrong/)).toBeOnTheScreen();
  expect(heart).not.toBeSelected();
});
