import { cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import { kindOf } from '@/commerce/cart/lineKinds';
import { getCookies, getDwsidCookie } from '@/commerce/client/cookies';
import { toCart } from '@/foundation/destinations/checkout';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { isStorefrontAddress } from '@/foundation/storefront/storefrontHost';
import { isIos } from '@/foundation/utils/os';
import { parseJson } from '@/foundation/utils/parseJson';
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import { env } from '@/framework/env/env';
import type { Navigator } from '@/framework/navigator/types';
import { holdSession } from '@/framework/session/session';
import type { WebViewMessage } from '@/platform/webView/types';
import type { PageScreen } from '@/screens/WebView/types';
import { addToCart } from '@/state/cart/addToCart';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { getCartItems } from '@/state/selectors/cart';

/** Repeats what fails. All the steps that it is given share one allowance of further attempts. */
function createRetry({ retries, factor, minTimeout, maxTimeout, randomize }: typeof env.app.retry) {
  let used = 0;
  return async function retry<Result>(step: () => Promise<Result>): Promise<Result> {
    try {
      return await step();
    } catch (error) {
      if (used >= retries) throw error;
      const pause = minTimeout * factor ** used++ * (randomize ? 1 + Math.random() : 1);
      await sleep(Math.min(pause, maxTimeout));
      return retry(step);
    }
  };
}

function present(cookies: string | undefined): string {
  if (!cookies) throw new Error('The designer page has no session');
  return cookies;
}

interface Designer {
  uri: string;
  /** The line of the bag that is designed anew. */
  editedItemId?: string;
  navigator: Pick<Navigator, 'open'>;
  store: AppStore;
}

const designsIn = ({ getState }: AppStore) =>
  getCartItems(getState()).filter((line) => kindOf(line) === 'design');

/** Brings the design into the bag, unless its page has put it there: a member's storefront session is their own. */
async function addFromWebViewCart({ uri, store }: Designer): Promise<void> {
  const { dispatch } = store;
  const held = designsIn(store);
  const checkSession = holdSession();
  const retry = createRetry(env.app.retry);
  // Android's web view hands its cookies over with a delay.
  const cookies = await (isIos
    ? getCookies(uri, true).then(present)
    : retry(() => getDwsidCookie(uri, true).then(present)));
  let failure: unknown = new Error('The page has not put its design into the bag');
  const design = await retry(() => requireCommerceCloud().readWebViewCart(cookies)).catch(
    (error: unknown) => {
      failure = error;
    },
  );
  checkSession();
  if (design) {
    await addToCart(dispatch, design.productId, 1, { customProperties: design.customProperties });
    return;
  }
  // The session is the shopper's own, or nobody tells whose it is. The bag tells whether the design is there.
  await retry(async () => {
    await catchUpWithBasket(dispatch);
    // What is as it was stays the same object.
    if (designsIn(store).every((line) => held.includes(line))) throw failure;
  });
}

/** The message handler of one opened designer: it moves what the page adds to the web basket into the app's bag. */
export function onAddCartWebView(designer: Designer) {
  const { navigator, store } = designer;
  let { editedItemId } = designer;
  let isAdding = false;
  let isInProgress = false;

  /** One design takes the place of one: the line can hold several, and what the page adds later is a further one. */
  async function replaceEdited() {
    const itemId = editedItemId;
    editedItemId = undefined;
    if (itemId)
      await updateCartItem(store.dispatch, itemId, ({ quantity }) => ({ quantity: quantity - 1 })).catch(
        reportFailure,
      );
  }

  async function addDesign(page: PageScreen) {
    isInProgress = true;
    try {
      await addFromWebViewCart(designer);
      await replaceEdited();
    } catch (cause) {
      throw new Error(explainFailure(cause), { cause });
    } finally {
      isAdding = false;
      isInProgress = false;
    }
    void cartCreationAnalyticsEvent();
    if (!page.hasLeft()) void navigator.open(...toCart());
  }

  return async ({ data, url }: WebViewMessage, page: PageScreen) => {
    // The shopper can go on to any page, and any page can post a message.
    if (!isStorefrontAddress(url)) return undefined;
    const message = parseJson(data);
    if (message === undefined) {
      isAdding = false;
      throw new Error(string(keys.errors.common));
    }

    switch (Object(message).type) {
      case 'StartAddingToCart':
        isAdding = true;
        return { loading: true };
      case 'StopAddingToCart':
        isAdding = false;
        break;
      case 'AddToCart':
        // The mini cart also changes by itself, and several times for one add.
        if (!isAdding || isInProgress) return undefined;
        await addDesign(page);
        break;
    }
    return { loading: false };
  };
}
