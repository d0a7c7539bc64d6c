/*
 * Builds, once at import, the JavaScript source that both size chart openers inject into the web
 * page. The style sheet, the viewport tag and an optional font link are described as data,
 * serialised to JSON and appended to the page's head by a small function.
 */
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';

const STYLES = `
  body { margin: 0; color: ${palette.textPrimary}; font: 12px/1.6 'Brand Text', Helvetica, Arial, sans-serif; }
  * { outline: none; }
  header, footer, .size-chart-help, .footer-mobile, .footer-desktop, .info-block, .office-closed, .live-chat,
  #consent-toggle, #consent-link { display: none !important; }
  .brand-logo { margin-top: 15px; }
  .centred { padding: 0 15px; }
  h1 { font: 1.875rem/1.875rem 'Brand Display', Georgia, serif; }
  th, td { height: 46px; }
  .size-option input { opacity: 0; }
  .toggle-option label { color: ${palette.textPrimary}; font: 1.5em 'Brand Mono Regular', sans-serif; }
  .fit-guide-tabs { margin-top: 1.25rem; }
`;

const { storefrontFontsUrl } = env.app;

/**
 * Each pair is a tag name and the DOM properties to assign to it, so keys must be property names
 * such as textContent, and values must survive JSON.
 */
const HEAD_ELEMENTS = [
  [
    'meta',
    { name: 'viewport', content: 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no' },
  ],
  ['style', { textContent: STYLES }],
  ...(storefrontFontsUrl ? [['link', { rel: 'stylesheet', href: storefrontFontsUrl }]] : []),
];

/** Runs in the storefront's size chart, to make it fit a phone and match the app's type. */
export const SIZE_CHART_INJECTED_JAVASCRIPT = `(function (elements) {
  elements.forEach(function (element) {
    document.head.appendChild(Object.assign(document.createElement(element[0]), element[1]));
  });
})(${JSON.stringify(HEAD_ELEMENTS)});`;
