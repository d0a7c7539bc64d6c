/*
 * Serves one script, built once when the module loads, that adds an express checkout button and a
 * full-screen sign-in to the shop's page. The script stops at once unless its tag carries the
 * merchant id from the settings; otherwise it waits for the document, defines the element and
 * exposes `window.Klarna` before it calls the page's callback. A press marks the body after 100 ms
 * and opens the sign-in after 400 ms, and `isUnderWay` ignores further presses until it closes.
 * Sharing hands `expressBuyer` to the `user-authenticated` handler, then closes; cancelling just
 * closes.
 */
import { Hono } from 'hono';
import { settings } from '@/sandbox/settings';
import { shopSamples } from '@/sandbox/shop/shopSamples';

/**
 * One sample feeds both the sign-in page and `expressBuyer`, so what the shopper agrees to share
 * matches what the handler receives.
 */
const { email, address } = shopSamples.klarnaBuyer;

/** What the button's script tells the shop's page. */
export const expressBuyer = {
  first_name: address.first_name,
  last_name: address.last_name,
  phone: `+1${address.phone}`,
  email,
  address: {
    street_address: address.address1,
    street_address2: address.address2,
    city: address.city,
    region: address.state_code,
    postal_code: address.postal_code,
    country: address.country_code,
  },
};

/**
 * Inline, because the express button sits in a shadow root, where the page's own style sheets
 * don't reach.
 */
const BUTTON_STYLE =
  'width: 100%; min-width: 200px; min-height: 48px; margin-top: 12px; border: 1px solid #1c1c1e; border-radius: 24px; font: 16px system-ui, sans-serif; cursor: pointer;';

/**
 * `colours` comes last in the style, so it would win over the same property in the shared part.
 */
const button = (id: string, label: string, colours: string) =>
  `<button id="${id}" style="${BUTTON_STYLE} ${colours}">${label}</button>`;

/**
 * The script takes `shadowRoot.firstChild` as the button, so this markup must not begin with white
 * space or another element.
 */
const expressButton = button('klarna-express-button', 'Klarna express checkout', 'background: #ffb2c7');

/**
 * The script looks up the ids `share` and `cancel` as soon as this markup is inserted; if either
 * were gone, setting its `onclick` would throw before the page is shown.
 */
const signInPage = `
  <main style="max-width: 360px; margin: 0 auto; padding: 48px 24px; text-align: center; font: 16px/1.5 system-ui, sans-serif; color: #1c1c1e">
    <h1 style="font-size: 22px">Sign in with Klarna</h1>
    <p>Share with the shop:</p>
    <p>${address.first_name} ${address.last_name}<br>${address.address1}, ${address.city}<br>${email}</p>
    ${button('share', `Continue as ${address.first_name}`, 'color: #fff; background: #1c1c1e')}
    ${button('cancel', 'Cancel', 'color: inherit; background: none')}
    <small style="display: block; margin-top: 32px; color: #636366">This page is part of the sandbox. No real account is used.</small>
  </main>`;

// The element names, ids, class and globals are those that the app's page relies on.
const library = `(() => {
  if (document.currentScript.dataset.id !== ${JSON.stringify(settings.klarnaMerchantId)}) return;
  const OPEN = 'klarna-express-button-fso-open';
  const handlers = {};

  let isUnderWay = false;

  /** The page's body is marked some time before the sign-in opens. */
  function begin() {
    if (isUnderWay) return;
    isUnderWay = true;
    setTimeout(() => document.body.classList.add('klarna-express-button-fso-loading'), 100);
    setTimeout(signIn, 400);
  }

  function signIn() {
    const page = document.createElement('div');
    page.id = 'klarna-express-button-fullscreen';
    page.style.cssText = 'position: fixed; inset: 0; z-index: 100';
    page.innerHTML = ${JSON.stringify(signInPage)};
    const close = () => {
      page.remove();
      document.body.classList.remove(OPEN);
      isUnderWay = false;
    };
    page.querySelector('#cancel').onclick = close;
    page.querySelector('#share').onclick = () => {
      handlers['user-authenticated']?.(${JSON.stringify(expressBuyer)});
      close();
    };
    document.body.append(page);
    document.body.classList.add(OPEN);
  }

  function start() {
    customElements.define('klarna-express-button', class extends HTMLElement {
      connectedCallback() {
        this.attachShadow({ mode: 'open' }).innerHTML = ${JSON.stringify(expressButton)};
        this.shadowRoot.firstChild.onclick = begin;
      }
    });
    window.Klarna = { ExpressButton: { on: (name, handler) => { handlers[name] = handler; } } };
    window.klarnaExpressButtonAsyncCallback?.();
  }

  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', start);
  else start();
})();`;

/** A stand-in for the script behind Klarna's express button. */
export const klarnaExpressRoutes = () =>
  new Hono().get('/express-button/v1/lib.js', (c) =>
    c.body(library, 200, { 'Content-Type': 'text/javascript; charset=utf-8' }),
  );
