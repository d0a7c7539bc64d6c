/*
 * Sends a link from the content to its place in the app. The first checks go by the path: chat,
 * wardrobe and store details have handling of their own, and some of them return at once, so their
 * order counts. What is left goes to the shop if its story is withdrawn, and otherwise to the
 * designer, a product or the page of the link. State is read through getState when it is needed,
 * not captured beforehand.
 */
import { snapLensCardClickAnalyticsEvent } from '@/analytics/events/engagement';
import { wardrobeCardClickAnalyticsEvent } from '@/analytics/events/wardrobe';
import { displayStylistGladlyChat } from '@/analytics/liveChat/gladly';
import { reportScreenView } from '@/analytics/screens/reportScreenView';
import { commerceDataSource } from '@/commerce/dataSource';
import { findStoryMessage } from '@/commerce/engagement/stories';
import { toAppointment } from '@/features/appointment/useAppointment';
import type { useOpenCYOInWebView } from '@/features/tiles/customizer/useOpenCYOInWebView';
import { toShop } from '@/foundation/destinations/browsing';
import type { Destination } from '@/foundation/destinations/destination';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { getUrlQueryParam } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';
import type { Navigator } from '@/framework/navigator/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { getCustomerId } from '@/state/selectors/account';
import { getDiscoverMessages } from '@/state/selectors/discover';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import type { AppState } from '@/state/types';
import { getProductIdFromUrl } from './getProductIdFromUrl';
import { toAppLink } from './toAppLink';
import { getWebviewAddToWishlistScript, onWishlistMessage } from './wishlistBridge';

/**
 * Captures an id of 8, 4, 4, 4 and 12 word characters after /core/. It has to end the link or be
 * followed by a query, so a longer path is no match.
 */
const STORY_LINK = /\/core\/(\w{8}(?:-\w{4}){3}-\w{12})(?:\?|$)/;

interface LinkOrigin extends Pick<ReturnType<typeof useOpenCYOInWebView>, 'toDesigner'> {
  navigator: Navigator;
  getState: () => AppState;
  routePath?: string;
  fromOnboarding?: boolean;
}

/**
 * An empty or absent list proves nothing about a story, so the link counts as withdrawn only when
 * there are messages and none is found for its id.
 */
function isWithdrawnStory(link: string, state: AppState): boolean {
  const id = STORY_LINK.exec(link)?.[1];
  const messages = getDiscoverMessages(state) ?? [];
  return id !== undefined && messages.length > 0 && !findStoryMessage(messages, id);
}

/** The screen of that path or, failing one, the web view. */
const toPage = (link: string, { getState, routePath }: LinkOrigin): Destination => [
  toAppLink(link),
  {
    onMessage: onWishlistMessage,
    // Runs when the script is asked for, so the hearts show the wishlist of that moment and not of
    // the press.
    storefrontScript: () => getWebviewAddToWishlistScript(getWishlistProductIds(getState()) ?? []),
    referrer: routePath,
    category: link,
  },
];

/**
 * A link without a product id skips the fetch. A failed fetch goes to recordFailure, and without a
 * product the link opens as a page, so the press still leads somewhere.
 */
async function findProductOrPage(link: string, origin: LinkOrigin): Promise<Destination> {
  const id = getProductIdFromUrl(link);
  const product = id ? await commerceDataSource.fetchProduct(id).catch(recordFailure) : undefined;
  if (!id || !product) return toPage(link, origin);

  // Entered only once a product is known, then handed to whichever of the two destinations is
  // opened.
  const dynatraceAction = Dynatrace.enterAutoAction(string(keys.dtCustomActions.discoverPdp));
  return (
    origin.toDesigner(product, dynatraceAction) ??
    toProduct(id, { referrer: origin.routePath, category: link, dynatraceAction })
  );
}

/** Editors link to the storefront, and the app shows its own screen wherever it has one. */
export async function openDeepLink(link: string, origin: LinkOrigin): Promise<void> {
  const { navigator, getState, routePath } = origin;
  // Tests only the beginning, so a query or a longer path still matches, whereas the chat link has
  // to be equal as a whole.
  const leadsTo = (pathOnSite: string) => link.startsWith(env.app.siteName + pathOnSite);

  if (link === `${env.app.siteName}/chat`) return displayStylistGladlyChat();
  if (leadsTo('/snap')) void snapLensCardClickAnalyticsEvent();
  if (leadsTo('/wardrobe')) {
    // During onboarding a wardrobe link neither opens anything nor reports a click.
    if (origin.fromOnboarding) return;
    void wardrobeCardClickAnalyticsEvent();
  }
  if (leadsTo('/Stores-Details?StoreID')) {
    reportScreenView(
      { routePath, page: 'Landmark Stores', section: 'storelocator' },
      getCustomerId(getState()),
    );
    return navigator.open(...toAppointment(getUrlQueryParam('StoreID', link) ?? undefined));
  }
  return isWithdrawnStory(link, getState())
    ? navigator.open(...toShop())
    : navigator.openWhenReady(findProductOrPage(link, origin));
}
