/*
 * Signs a member in, puts two variants in the bag, starts the app and opens one page after
 * another, gathering what went wrong on each. Every opening goes through findFaults, which waits
 * for the page to come to rest and then reads both the recorded failures and the screen. The
 * visits share one sandbox, one navigator and one list of failures, so they run strictly in turn.
 * Answers have to be altered before openPages is called, as signing in already happens within it.
 */
import { act, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { openOrderReview } from '@/features/payment/openOrderReview';
import { keys, string } from '@/foundation/i18n/i18n';
import { sleep } from '@/foundation/utils/sleep';
import { recentFailures } from '@/platform/failures/recordFailure';
import { sampleCategories, sampleStores, samples } from '@/sandbox/catalogue/samples';
import { prepareOrder, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { findRefusals } from './findRefusals';

// It covers each new page for two seconds, whatever the documents hold.
jest.mock('@/features/shell/ScreenWrapper/GlobalLoader', () => ({
  GlobalLoader: ({ children }: React.PropsWithChildren) => children,
}));

const { polo, sale } = samples;

const PATIENCE_MS = 10_000;

const PAGES = {
  qm: [
    'for-you',
    'discover',
    'discover/polo-shirt',
    'stores',
    `Stores-Details?StoreID=${sampleStores.stocked}`,
  ],
  tamsel: ['feed', 'feed/polo-shirt', 'calendar'],
};

const SHARED_PAGES = [
  'shop',
  'shop/men',
  `pindex/${sampleCategories.of120}`,
  `product/${polo.id}`,
  `product/${polo.id}/reviews`,
  'account',
  'account/profile',
  'account/address-book',
  'account/payments',
  'account/orders',
  'wardrobe',
  'cart',
  'cart/checkout',
];

const LOOK_EVERY_MS = 100;

const isLoading = () => screen.queryAllByRole('progressbar', { name: 'Loading' }).length > 0;

/** Not a refusal or the like, but code that could not deal with what it was given. */
const isSlip = (error: unknown): error is Error =>
  error instanceof Error && /^(Type|Range|Reference|Syntax)Error$/.test(error.name);

const FRAMES_TOLD = 8;

async function findFaults(open: () => Promise<unknown>): Promise<string[]> {
  // Marks where the list stood before the page opened, so that failures of earlier pages are not
  // counted again.
  const [latest] = recentFailures();
  await act(open);
  const { requests } = sandbox();
  // Starting at -1 forces at least one wait of 100 ms, since no count of requests equals it. After
  // that the page is at rest once a wait brings no new request and no loading indicator shows.
  // Running out of patience throws nothing: the page is examined as it stands.
  for (let waited = 0, asked = -1; waited < PATIENCE_MS; waited += LOOK_EVERY_MS) {
    if (requests.length === asked && !isLoading()) break;
    asked = requests.length;
    await act(() => sleep(LOOK_EVERY_MS));
  }

  const failures = recentFailures();
  // The newest come first: if the mark is now at index 2, entries 0 and 1 belong to this page.
  const slips = failures
    .slice(0, latest ? failures.indexOf(latest) : undefined)
    .map(({ error }) => error)
    .filter(isSlip);
  return [
    ...new Set(slips.map(({ stack = '' }) => stack.split('\n').slice(0, FRAMES_TOLD).join('\n'))),
    ...findRefusals(),
    ...(isLoading() ? ['It never stops loading.'] : []),
    ...(screen.queryAllByText(string(keys.errors.common)).length > 0
      ? ['It says that something went wrong.']
      : []),
  ];
}

/** Opens the brand's pages as a member who has something in the bag, and orders it. Gives the faults of each page. */
export async function openPages(only?: string): Promise<Record<string, string[]>> {
  const { brand } = globalThis.__TEST__;
  const faults: Record<string, string[]> = {};
  async function visit(page: string, open: () => Promise<unknown>) {
    if (only && page !== only) return;
    // A failed opening becomes that page's fault, so the remaining pages are still visited.
    const found = await findFaults(open).catch((error) => [String(error)]);
    if (found.length > 0) faults[page] = found;
  }

  const { token } = await signInAs();
  const customerId = token.customer_id ?? '';
  sandbox().shop.putInBasket(customerId, polo.variantId);
  sandbox().shop.putInBasket(customerId, sale.variantId, 1, { storeId: sampleStores.stocked });
  sandbox().shop.movePickUps(sampleStores.stocked);
  const { navigator } = await startWholeApp();

  for (const path of [...PAGES[brand], ...SHARED_PAGES]) await visit(path, () => navigator.open(`/${path}`));
  // Ordering comes last, after the cart and checkout have been opened with the bag as filled
  // above.
  await visit('the confirmation', async () => {
    const { id, productDetails = [] } = await prepareOrder(commerceDataSource);
    const order = await commerceDataSource.submitOrder(id);
    await openOrderReview(navigator, { order, productDetails });
  });
  return faults;
}
