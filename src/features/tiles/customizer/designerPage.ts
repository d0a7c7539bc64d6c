import { getUrlsParams } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';

export interface Design {
  id: string;
  title: string;
  /** `recipeId`, `cyoProductId` and `designId` reopen the design of a bag line. */
  recipeId?: string;
  cyoProductId?: string;
  designId?: string;
}

const DIALOG_DELAY_MS = 800;

const isDevelopment = () => /dev|adhoc/.test(env.app.envName);

function getSite(): string {
  const { envName, siteName, devSiteName, stagingSiteName } = env.app;
  if (isDevelopment()) return devSiteName;
  return envName.includes('staging') ? stagingSiteName : siteName;
}

function getSavedDesign({ recipeId, cyoProductId, designId }: Design) {
  if (recipeId && cyoProductId) return { fluidRecipeId: recipeId, cyoProductId };
  return designId ? { designId } : undefined;
}

/** The storefront's page of a product that the shopper designs. */
export function getProductWebViewUrl(design: Design): string {
  const titlePart = design.title.toLowerCase().replace(/\s/g, '-').replace(/'/g, '');
  const saved = getSavedDesign(design);
  const query = saved ? `?${getUrlsParams({ webcat: 'cart', ...saved })}` : '';
  return `${getSite()}/${encodeURIComponent(titlePart)}/${encodeURIComponent(design.id)}.html${query}`;
}

const POST = `function post(type) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type }));
  }`;

/** Where the partner's designer comes from, if this build knows it. */
export const getPartnerOrigin = () =>
  isDevelopment() ? env.app.designerOrigin.development : env.app.designerOrigin.production;

/** The partner's designer runs in a frame, and tells the page when a design is saved. */
export function getPartnerListenerScript(): string {
  const origin = getPartnerOrigin() ?? null;
  return `(function () {
  ${POST}
  window.addEventListener('message', function (event) {
    if (event.origin === ${JSON.stringify(origin)} && event.data && event.data.type === 'save') {
      post('StartAddingToCart');
    }
  });
})();`;
}

/** Reports presses of the page's own designer, and changes of the web basket. */
export const designerPageScript = `(function () {
  ${POST}
  function stopAtDialog() {
    if (document.querySelector('.fc-dialog-wrapper')) post('StopAddingToCart');
  }
  function onAddPress() {
    post('StartAddingToCart');
    setTimeout(stopAtDialog, ${DIALOG_DELAY_MS});
  }
  // A refusal can take longer than that, and the app's loader would cover it.
  new MutationObserver(stopAtDialog).observe(document.body, { childList: true });

  var spinner = document.querySelector('.cyoSpinnerContainer');
  function listenOnceReady() {
    var control = document.querySelector('.fc-add-to-cart-container');
    if (control && spinner.style.display === 'none') control.addEventListener('click', onAddPress);
  }
  if (spinner) {
    new MutationObserver(listenOnceReady).observe(spinner, { attributeFilter: ['style'] });
    listenOnceReady();
  }

  var miniCart = document.getElementById('mini-cart');
  if (miniCart) {
    new MutationObserver(function () {
      post('AddToCart');
    }).observe(miniCart, { subtree: true, childList: true, characterData: true });
  }

  document.querySelectorAll('a[href^="http://maps."]').forEach(function (link) {
    link.href = link.href.replace('http:', 'https:');
  });
})();`;
