import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { PaymentInstruments } from '@/commerce/records/payment';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { readReturnLink } from '@/features/payment/providerPage/returnAddresses';
import { TRADITIONAL_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { appLink } from '@/foundation/links/appLink';
import { FLAG_RAISED, linkFlags } from '@/foundation/links/linkFlags';
import { HOME_PATH } from '@/foundation/navigation/homePath';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { isAndroid } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import { alert } from '@/platform/alert/alert';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { currentBasket, takeTurn } from '@/state/cart/changeBasket';

const LAUNCH_CHAT_DELAY = 5000;

interface LinkTarget {
  /** The links that lead here, each matched exactly. */
  from: string[];
  /** Nothing when the link opens no screen. */
  path?: string;
  /** Left in storage for the screen that acts on it. */
  flag?: AsyncStorageKeys;
  /** A guest would raise the flag for whoever signs in next. */
  isForMembers?: boolean;
}

const siteLink = (path: string) => `${env.app.siteName}/${path}`;

const getTargets = (): LinkTarget[] => [
  { from: [siteLink('Giftcertpurchase')], path: `product/${TRADITIONAL_GIFT_CARD_ID}` },
  { from: [siteLink('account')], path: 'account' },
  ...['account', 'account/profile', 'account/payments', 'check-in-qr-code'].map((path) => ({
    from: [appLink(path)],
    path,
  })),
  { from: [appLink('orders')], path: 'account/orders' },
  {
    from: [siteLink('wishlist'), appLink('wishlist')],
    path: 'account',
    flag: AsyncStorageKeys.DeeplinkedWishlist,
    isForMembers: true,
  },
  {
    from: [siteLink('support'), appLink('support')],
    path: 'account/support',
    flag: AsyncStorageKeys.DeeplinkedAccountFaq,
    isForMembers: true,
  },
  { from: [appLink('search'), appLink('Search')], flag: AsyncStorageKeys.DeeplinkedSearch },
];

async function getPersonalListingPath(): Promise<string> {
  return isGuestWithToken(await getToken()) ? 'account' : HOME_PATH;
}

const PROVIDERS: (string | undefined)[] = [PaymentInstruments.PAYPAL, PaymentInstruments.KLARNA];

/** Anybody can write such a link, so the bag has the last word, unless it cannot be read. */
async function tellOfApproval(): Promise<void> {
  const bag = await takeTurn(currentBasket).catch(recordFailure);
  if (!bag || bag.payments.some(({ paymentMethodId }) => PROVIDERS.includes(paymentMethodId)))
    alert('', string(keys.cart.orderYetToPlace));
}

/** A payment page that still waits goes on by itself. Without one, nothing has been ordered. */
function followPaymentReturn(outcome: 'approved' | 'cancelled'): string {
  if (Navigation.mustBeFinished()) return '';
  if (outcome === 'approved') void tellOfApproval();
  return appLink('cart');
}

/** The link to open for one of the fixed links ("" for none), with its flag stored. Nothing for any other URL. */
async function followFixedLink(url: string): Promise<string | undefined> {
  const paymentOutcome = readReturnLink(url);
  if (paymentOutcome) return followPaymentReturn(paymentOutcome);
  if (url.includes('/pplp/account')) return appLink(await getPersonalListingPath());

  const target = getTargets().find(({ from }) => from.includes(url));
  if (!target) return undefined;
  if (target.flag && !(target.isForMembers && isGuestWithToken(await getToken()))) {
    await setStorageValue(target.flag, FLAG_RAISED);
    linkFlags.emit(target.flag);
  }
  return target.path ? appLink(target.path) : '';
}

/** What to open for a URL that arrives while the app runs; "" for nothing. */
export async function formatUrl(url: string): Promise<string> {
  if (url !== appLink('chat')) return (await followFixedLink(url)) ?? url;
  displayDefaultGladlyChat();
  return '';
}

/** How long the tabs get to settle at launch. */
const DEFAULT_DELAY = isAndroid ? 2500 : 500;

/** Runs the callback once, after the given time or, without one, when the tabs have settled. */
function setDelay(callback: () => void, time?: number): void {
  setTimeout(callback, time || DEFAULT_DELAY);
}

/** What the app was launched for, once the tabs have settled. Nothing when the shopper has gone to another screen by then. */
async function whenSettled<T>(target: T, time?: number): Promise<T | undefined> {
  const screen = Navigation.getScreen();
  await new Promise<void>((settled) => setDelay(settled, time));
  return screen === Navigation.getScreen() ? target : undefined;
}

/** What to open for the URL that the app was launched with. */
export async function deeplinkResolver(url: string): Promise<string | undefined> {
  if (url === appLink('chat')) {
    void whenSettled(displayDefaultGladlyChat, LAUNCH_CHAT_DELAY).then((display) => display?.());
    return undefined;
  }
  const link = await followFixedLink(url);
  if (link === undefined) return url;
  return link ? whenSettled(link) : undefined;
}
