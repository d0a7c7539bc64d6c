import type { Dispatch } from 'redux';
import { cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import { getCookies, getDwsidCookie } from '@/commerce/client/cookies';
import { toCart } from '@/foundation/destinations/checkout';
import { keys, string } from '@/foundation/i18n/i18n';
import { isStorefrontAddress } from '@/foundation/storefront/storefrontHost';
import { isIos } from '@/foundation/utils/os';
import { parseJson } from '@/foundation/utils/parseJson';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import type { Navigator } from '@/framework/navigator/types';
import type { WebViewMessage } from '@/platform/webView/types';
import type { PageScreen } from '@/screens/WebView/types';
import { cartActions } from '@/state/cart/cartActions';
import { changeBasket } from '@/state/cart/changeBasket';
import { refreshBasketData } from '@/state/cart/refreshBasketData';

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

async function transferDesign(dispatch: Dispatch, uri: string, variantId?: string): Promise<void> {
  const retry = createRetry(env.app.retry);
  // Android's web view hands its cookies over with a delay.
  const cookies = await (isIos
    ? getCookies(uri, true).then(present)
    : retry(() => getDwsidCookie(uri, true).then(present)));
  await retry(() =>
    changeBasket(dispatch, (basket) => basket.addFromWebViewCart(cookies, variantId), {
      types: cartActions.add,
      silent: true,
    }),
  );
}

interface Designer {
  uri: string;
  variantId?: string;
  navigator: Pick<Navigator, 'open' | 'stacks'>;
  dispatch: Dispatch;
}

/** The message handler of one opened designer: it moves what the page adds to the web basket into the app's bag. */
export function onAddCartWebView({ uri, variantId, navigator, dispatch }: Designer) {
  let isAdding = false;
  let isInProgress = false;

  async function addDesign(page: PageScreen) {
    isInProgress = true;
    try {
      await transferDesign(dispatch, uri, variantId);
    } catch (cause) {
      throw new Error(string(keys.errors.common), { cause });
    } finally {
      isAdding = false;
      isInProgress = false;
    }
    void cartCreationAnalyticsEvent();
    refreshBasketData(navigator, dispatch);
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
