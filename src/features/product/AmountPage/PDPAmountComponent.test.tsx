/*
 * Drives the amount page for gift cards and donations as a shopper would, against the sandbox
 * shop. Each page test opens a sample product, picks or types an amount, and then looks at the
 * screen, the requests sent or the basket lines. The helpers wait until the page has settled after
 * each press, so that steps can follow one another. The typed-amount rules are checked directly,
 * without a page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { isAmountProduct } from '@/features/product/ProductPage/page/productKinds';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { samples } from '@/sandbox/catalogue/samples';
import { fetchProductContent } from '@/state/product/productContent';
import { getGuestWishlist } from '@/state/productLists/fetchProductLists';
import { getProductContentSelector } from '@/state/selectors/product';
import { getWishlistItem } from '@/state/selectors/wishlist';
import { requestsTo } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { getAmountError } from './amountRules';
import { PDPAmountComponent } from './PDPAmountComponent';

const { giftCard, virtualGiftCard, customGiftCard, donation } = samples;
/**
 * Matches the requests that add items to a basket. It serves both to count them and to make one
 * fail.
 */
const ADDS = /POST .*\/baskets\/.*\/items/;

/**
 * Given props come last and replace the defaults, even the product. Passing a store lets a test
 * prepare its state beforehand or open a second page on the same state.
 */
async function open(id: string, props?: Partial<PDPComponentProps>, store = createTestStore()) {
  const product = await commerceDataSource.fetchProduct(id);
  const page = renderWithApp(
    <PDPAmountComponent
      componentId="product"
      originalProduct={product}
      requestedInvalidZipCode=""
      onRefreshOriginalProduct={jest.fn()}
      onScrollEvent={jest.fn()}
      {...props}
    />,
    { store },
  );
  await screen.findByRole('heading', { name: product.title });
  return page;
}

const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * The async act lets updates that follow the change finish before the next step.
 */
const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const toggleMessage = () => act(async () => fireEvent.press(screen.getByRole('checkbox')));
const lines = () => sandbox().shop.readBasket()?.lines;

async function addToBag({ navigator }: Awaited<ReturnType<typeof open>>) {
  // Forgets earlier visits to the cart. Without this, a second add in the same test would pass on
  // the first one's navigation.
  navigator.open.mockClear();
  await pressWhenShown('Add to bag');
  await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/cart', undefined));
  // Waits for the button to come back, so that the next press is not lost on a disabled one.
  await waitFor(() => expect(screen.getByTestId('product-cta')).toBeEnabled());
}

/**
 * Expects the message and then an enabled button: a refusal must leave the page ready for another
 * try.
 */
async function expectRefusal(message: RegExp) {
  await pressWhenShown('Add to bag');
  await screen.findByText(message);
  await waitFor(() => expect(screen.getByTestId('product-cta')).toBeEnabled());
}

// Each text breaks one rule at a time where it can: -5 and 1005 are multiples of 5, so only the
// range can refuse them. The last two rows show that both ends, 5 and 1000, are allowed.
test.each([
  ['abc', /characters/],
  ['1,000', /characters/],
  ['10.0', /nearest dollar/],
  ['7', /multiple of \$5/],
  ['', /between/],
  ['-5', /between/],
  ['1005', /between/],
  ['5', /^$/],
  ['1000', /^$/],
])('the typed amount "%s" is answered with %s', (text, message) => {
  // No error becomes an empty string, which is the only thing the pattern /^$/ accepts.
  expect(getAmountError(text) ?? '').toMatch(message);
});

test('a donation is added only for a sound amount, and reported', async () => {
  const page = await open(donation.id, { productFindingMethod: 'search' });
  await expectRefusal(/amount for your donation/);
  await type('Custom amount', '-20');
  await expectRefusal(/between \$5 and \$1000/);
  // Neither the empty amount nor -20 may have reached the shop.
  expect(requestsTo(ADDS)).toEqual([]);

  await type('Custom amount', '50');
  fireEvent(screen.getByLabelText('Custom amount'), 'blur');
  expect(screen.getByText(/^\$50 amount/)).toBeOnTheScreen();
  await addToBag(page);
  expect(lines()).toMatchObject([
    { variantId: donation.id, custom: { c_gcPrice: 50, c_isDonationProductitem: true } },
  ]);
  await waitFor(() => expect(adobeHits('Add to bag from PDP')).toHaveLength(1));
});

test('a failed add removes nothing and is not repeated', async () => {
  const page = await open(giftCard.id, { preselectedPDPAmount: '100' });
  await addToBag(page);
  sandbox().breakRequest(ADDS, { status: 500 });
  await expectRefusal(/with \$100 amount is not available/);

  // One request from the add that worked and one from the add that failed; a repeat would make
  // three.
  expect(requestsTo(ADDS)).toHaveLength(2);
  // The line from the first add is still there, once. At 100 the card is sold under the custom
  // card's id, not under the id the page was opened with.
  expect(lines()).toMatchObject([{ variantId: customGiftCard.id, quantity: 1 }]);
  await addToBag(page);
  expect(screen.queryByText(/not available/)).toBeNull();
});

test('only the fields on show are checked, and a message that is switched off is not sent', async () => {
  const page = await open(giftCard.id, { isVirtualGiftCard: true, preselectedPDPAmount: '110' });
  // 110 arrives as a preselected amount and shows in the field, as a typed amount would.
  expect(screen.getByLabelText('Custom amount')).toHaveDisplayValue('110');
  await toggleMessage();
  await type('Add a message', 'Café 🎂');
  await type('Recipient’s Email Address', 'ada@example.com');
  // Differs from the first address in its capital only, which is enough to be refused.
  await type('Confirm Email Address', 'Ada@example.com');
  await expectRefusal(/Email doesn't match/);
  expect(screen.getByText(/remove all emoji/)).toBeOnTheScreen();

  // Two mistakes are now on the form, an emoji and unequal addresses. Switching off the message
  // hides one and changing the tab hides the other, so neither may hold up the add.
  await toggleMessage();
  choose('Traditional Gift Card');
  await addToBag(page);
  // The greeting is sent empty although text had been typed. toEqual also refuses further fields,
  // such as those of the recipient.
  expect(lines()?.[0]?.custom).toEqual({ c_isCustomPGC: true, c_greeting: '', c_customPGCPrice: 110 });
});

test('settings that could not be read at launch are read when the page opens', async () => {
  const store = createTestStore();
  sandbox().breakRequest('/content/', { status: 503 }, { times: 2 });
  // Run while content requests fail, so the settings expected at the end have to come from a read
  // made for the page.
  await fetchProductContent(store.dispatch);
  await open(giftCard.id, {}, store);
  expect(screen.getByRole('radio', { name: '$75' })).toBeOnTheScreen();
  await waitFor(() => expect(getProductContentSelector(store.getState()).giftCards).toBeDefined());
});

test('an amount that the other kind of card does not offer shows as a typed one', async () => {
  await open(giftCard.id);
  choose('$75');
  choose('eGift Card');
  // 75 has a chip among the traditional amounts but none here, so it moves to the field. Going
  // back turns it into a chip again and empties the field.
  expect(screen.getByLabelText('Custom amount')).toHaveDisplayValue('75');
  choose('Traditional Gift Card');
  expect(screen.getByRole('radio', { name: '$75' })).toBeChecked();
  expect(screen.getByLabelText('Custom amount')).toHaveDisplayValue('');
});

test('an e-gift card that is known only by its id is sold as one', async () => {
  const product = await commerceDataSource.fetchProduct(virtualGiftCard.id);
  // Without the flag, only the id can tell what kind of product this is.
  const originalProduct = { ...product, c_isVirtualGiftCard: undefined };
  expect(isAmountProduct(originalProduct)).toBe(true);

  const page = await open(virtualGiftCard.id, { originalProduct, isVirtualGiftCard: true });
  choose('$250');
  // All four fields are filled, since the e-gift card is sent only with names and two equal
  // addresses.
  for (const label of ['Recipient’s Name', 'Senders name']) await type(label, 'Ada');
  for (const label of ['Recipient’s Email Address', 'Confirm Email Address'])
    await type(label, 'ada@example.com');
  await addToBag(page);
  expect(lines()).toMatchObject([
    { variantId: virtualGiftCard.variantId, custom: { c_isVGC: true, c_gcPrice: 250 } },
  ]);
});

test('the heart saves the open tab’s card at its amount, until it is moved to the bag', async () => {
  const store = createTestStore();
  // The guest's list is loaded first, so that the heart has a list to save to.
  await getGuestWishlist(store.dispatch);
  // Reads the store anew at each call, so it can be asked before and after a change.
  const saved = () => getWishlistItem(store.getState(), giftCard.id);
  const first = await open(giftCard.id, {}, store);
  choose('$75');
  await pressWhenShown('Favorite');
  await waitFor(() => expect(saved()).toMatchObject({ c_customPrice: '75' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Favorite', selected: true })).toBeEnabled());
  choose('eGift Card');
  // The heart follows the open tab's product, and the e-gift card has not been saved.
  expect(screen.getByRole('button', { name: 'Favorite' })).not.toBeSelected();
  // Takes the first page away, or queries for the second would find two of everything.
  first.unmount();

  // The item's id has to be read now, because the add is expected to remove the item from the
  // list.
  const addToBagFromWishlistMode = { listId: GUEST_WISH_LIST_ID, listItemId: saved()?.id };
  await addToBag(await open(giftCard.id, { preselectedPDPAmount: '75', addToBagFromWishlistMode }, store));
  expect(saved()).toBeUndefined();
});
