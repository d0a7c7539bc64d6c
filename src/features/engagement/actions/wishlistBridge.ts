import { isStorefrontAddress } from '@/foundation/storefront/storefrontHost';
import { parseJson } from '@/foundation/utils/parseJson';
import { getExternalAction } from '@/framework/app/registries';
import type { WebViewMessage } from '@/platform/webView/types';

const DIALOG = '.wl-confirm-modal.wishlist-dialog .dialog-content';
const DIALOG_STYLES = `${DIALOG} .wl-title { margin-bottom: 0px; } ${DIALOG} p, ${DIALOG} .button { display: none; }`;

/**
 * Makes a storefront page's hearts show the app's wishlist, and tell the app when one is pressed. Other sites
 * must never get to run it, as it names what is on the list.
 */
export const getWebviewAddToWishlistScript = (productIds: readonly string[]): string => `(function () {
  // Android tells of some loads twice.
  if (window.showsAppWishlist) return;
  window.showsAppWishlist = true;
  var saved = ${JSON.stringify(productIds)};
  var sheet = document.createElement('style');
  sheet.textContent = ${JSON.stringify(DIALOG_STYLES)};
  document.head.appendChild(sheet);

  document.querySelectorAll('.add-to-favorites').forEach(function (heart) {
    var productId = heart.getAttribute('data-item');
    var add = heart.querySelector('.add-to-favorites-link');
    var remove = heart.querySelector('.remove-favorites');
    if (!add || !remove) return;
    if (saved.includes(productId)) {
      add.style.display = 'none';
      remove.style.display = 'block';
    }
    heart.addEventListener('click', function (event) {
      // The page's own styles decide which of the two shows, and its own script may have changed that by now.
      var isAdd = add.contains(event.target) ||
        (!remove.contains(event.target) && getComputedStyle(add).display !== 'none');
      var type = isAdd ? 'add' : 'remove';
      window.ReactNativeWebView.postMessage(JSON.stringify({ productId: productId, type: type }));
    });
  });
})();`;

const ACTION_OF_TYPE = new Map<unknown, string>([
  ['add', 'addToProductList'],
  ['remove', 'removeFromProductList'],
]);

/** Any page can post a message, but only the storefront's may change the wishlist. */
export async function onWishlistMessage({ data, url }: WebViewMessage): Promise<undefined> {
  const message = isStorefrontAddress(url) ? parseJson(data) : undefined;
  const { type, productId }: { type?: unknown; productId?: unknown } =
    (typeof message === 'object' && message) || {};
  if (typeof productId === 'string') await getExternalAction(ACTION_OF_TYPE.get(type) ?? '')?.(productId);
}
