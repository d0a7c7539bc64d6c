/*
 * Checks what happens when the buttons of engagement content are pressed, and how web pages
 * exchange the wishlist with the app. The press helper renders one button per action and presses
 * them all in order, after which the tests look at the navigator, the opened links or the vendor
 * hits. The last tests call the id parser and the message handler directly.
 */
import { waitFor } from '@testing-library/react-native';
import type { EngagementAction } from '@/commerce/records/engagement';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import type { WebViewRouteData } from '@/foundation/destinations/web';
import { registerExternalAction } from '@/framework/app/registries';
import { env } from '@/framework/env/env';
import { samples } from '@/sandbox/catalogue/samples';
import { discoverActions } from '@/state/discover/discoverActions';
import { addToProductList } from '@/state/productLists/addToProductList';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { passTime, pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { getProductIdFromUrl } from './getProductIdFromUrl';
import { onWishlistMessage } from './wishlistBridge';

const site = env.app.siteName;
/**
 * Only the first id is put in the store, so a link to the second leads to a story that the app
 * does not have.
 */
const [PUBLISHED, WITHDRAWN] = [
  '11111111-1111-1111-1111-111111111111',
  '22222222-2222-2222-2222-222222222222',
];

/**
 * The story is stored before rendering, so links to it can be resolved when the buttons are
 * pressed. The labels are numbered, which lets each button be found by its own text.
 */
function press(actions: EngagementAction[], fromOnboarding = false) {
  const store = createTestStore();
  store.dispatch({ type: discoverActions.get.done, value: [{ id: PUBLISHED, content: { story: {} } }] });
  const private_blocks = actions.map((each, index) => ({
    private_type: 'CTA',
    text: `Go ${index}`,
    actions: each,
  }));
  const { navigator } = renderWithApp(
    <EngagementComp noScrollView json={{ private_blocks }} fromOnboarding={fromOnboarding} />,
    { store },
  );
  for (const { text } of private_blocks) pressButton(text);
  return { ...navigator, store };
}

// Some tests install fake timers, and putting the real ones back here also works when such a test
// fails.
afterEach(() => jest.useRealTimers());

it.each([
  [`${site}/men/polos/${samples.polo.id}.html`, `/product/${samples.polo.id}`],
  [`${site}/men/polos/999.html`, 'zuzir://men/polos/999.html'],
  [`${site}/core/${PUBLISHED}`, `zuzir://core/${PUBLISHED}`],
  [`${site}/core/${WITHDRAWN}?from=app`, '/shop'],
  [`${site}/core/a-tag`, 'zuzir://core/a-tag'],
  [`${site}/Stores-Details?StoreID=1001`, expect.stringMatching(/Stores-Appointment\?StoreID=1001$/)],
  ['www.example.com/a', 'https://www.example.com/a'],
  [`https://example.com/?to=${site}/a`, `https://example.com/?to=${site}/a`],
])('follows the link %s', async (value, path) => {
  const { open } = press([{ type: 'deep-link', value }]);
  await waitFor(() => expect(open).toHaveBeenCalled());
  expect(open.mock.calls[0]?.[0]).toEqual(path);
});

// Both presses fall within the same moment of fake time, so the phone link must give way to the
// mail link.
it('carries out only the last of two quick presses', async () => {
  jest.useFakeTimers();
  press([
    { type: 'phone', value: '5550142' },
    { type: 'email', value: 'a@example.com', subject: 'Hats & caps', body: 'Two please' },
  ]);
  await passTime(300);
  expect(fakeDevice.openedLinks).toEqual([
    'mailto:a@example.com?subject=Hats%20%26%20caps&body=Two%20please',
  ]);
});

it('does nothing with a wardrobe link inside onboarding', async () => {
  jest.useFakeTimers();
  const { open } = press([{ type: 'deep-link', value: `${site}/wardrobe` }], true);
  // Waits well beyond the 300 ms that suffice for a press above, so a link that was merely delayed
  // would be noticed.
  await passTime(1000);
  expect(open).not.toHaveBeenCalled();
  expect(adobeHits()).toEqual([]);
});

// The id is found after exactly two folders: one or three give null. The last row has two folders,
// but its file name is no product id.
it.each([
  ['https://shop.example/men/polos/123456.html?x=1', '123456'],
  ['https://shop.example/men/polos/CYO12-34.html', 'CYO12-34'],
  ['https://shop.example/men/123456.html', null],
  ['https://shop.example/a/men/polos/123456.html', null],
  ['https://shop.example/help/returns/how-to-return.html', null],
])('finds the product id in %s', (address, id) => expect(getProductIdFromUrl(address)).toBe(id));

describe('the wishlist in web pages', () => {
  it('is shown as it is by then', async () => {
    const { open, store } = press([{ type: 'deep-link', value: `${site}/men` }]);
    await waitFor(() => expect(open).toHaveBeenCalled());
    const page = open.mock.lastCall?.[1] as WebViewRouteData | undefined;
    // The product is saved after the page was opened. The script is a function, so calling it
    // afterwards must give the list with that product.
    await addToProductList(store.dispatch, GUEST_WISH_LIST_ID, samples.polo.id);
    expect(page?.storefrontScript?.()).toContain(`var saved = ["${samples.polo.id}"]`);
  });

  it('takes well-formed messages from the storefront alone', async () => {
    const add = jest.fn();
    registerExternalAction('addToProductList', add);
    const data = (productId: string) => JSON.stringify({ type: 'add', productId });

    await onWishlistMessage({ url: 'https://example.com/', data: data('foreign') });
    // The text 'null' is valid JSON but holds no message, so it must be passed over without an
    // error.
    await onWishlistMessage({ url: `${site}/men`, data: 'null' });
    await onWishlistMessage({ url: `${site}/men`, data: data('ours') });
    expect(add.mock.calls).toEqual([['ours']]);
  });
});
