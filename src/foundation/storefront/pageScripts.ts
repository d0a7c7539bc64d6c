import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { isIos } from '@/foundation/utils/os';

// These run inside storefront pages. Each is a closed function, so that any number can be joined.

const SITE_FURNITURE =
  'footer, #backToLocatorBtn, #secondary, #secondary-post, #abandon-bag, .mini-cart-mask';
const SIGN_UP_DIALOG = '.ui-dialog.ui-widget.emailsignupform';
const SITE_CHAT_BUTTON = '#custom-gladly-chat-button';
const USUAL_BANNER_HEIGHT = 64;

const hide = (...selectors: string[]) => `${selectors.join(', ')} { display: none !important; }`;

const pageScript = (body: string) => `(function () {
  function addStyles(parent, css) {
    var sheet = document.createElement('style');
    sheet.textContent = css;
    parent.appendChild(sheet);
  }
  ${body}
  var giftHeader = document.querySelector('.slot-grid-header');
  if (giftHeader && location.href.includes('Gift-Services')) giftHeader.style.top = '0px';
})();`;

const hidesSiteChat = getBrandObject({ vevozadurodu: isIos, tamsel: true });

/** Takes the storefront's own header, footer and pop-ups out of a page. */
export const jsRemoveWebViewComponents = pageScript(`
  addStyles(document.head, '${hide('header', SITE_FURNITURE, ...(hidesSiteChat ? [SITE_CHAT_BUTTON] : []))}');
  addStyles(document.body, '${hide(SIGN_UP_DIALOG, `${SIGN_UP_DIALOG} + .ui-widget-overlay`)}');
  addStyles(document.head, '#wrapper { padding-top: 0 !important; }');
`);

/** The FAQ lays itself out below the header, so there the header keeps its place, unseen. */
const faqPageScript = pageScript(`
  addStyles(
    document.head,
    '${hide('header .header-banner .header-promotion', SITE_FURNITURE)}' +
      'header { opacity: 0 !important; pointer-events: none !important; }'
  );
  var banner = document.querySelector('body header .top-banner');
  var height = (banner && banner.offsetHeight) || ${USUAL_BANNER_HEIGHT};
  addStyles(document.head, '#wrapper { padding-top: ' + height + 'px !important; }');
`);

export const jsWebViewFaqPage = `if (location.href.includes('/support') || document.querySelector('#wrapper .pt_faq')) {
  ${faqPageScript}
} else {
  ${jsRemoveWebViewComponents}
}`;

/** Fits a page to the screen, and keeps it from being zoomed. */
export const lockViewportScript = `(function () {
  var viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no';
  document.head.appendChild(viewport);
})();`;
