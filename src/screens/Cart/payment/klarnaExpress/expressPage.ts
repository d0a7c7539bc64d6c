/*
 * Builds the HTML page that runs Klarna's express sign-in and reads what that page posts back.
 * Both sides share the seal and the cancellation text: the page puts the seal before each message,
 * and the reader drops whatever lacks it. A buyer's data is validated and reshaped into an
 * address, while a closed flow or unusable data becomes a cancellation. Text that fits neither
 * gives undefined, so the caller can go on waiting.
 */
import { escape as escapeHtml } from 'es-toolkit/string/escape';
import { object, string } from 'yup';
import { BRIDGE_WRAPPER_SCRIPT } from '@/features/payment/klarna/pageScripts';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { logError } from '@/foundation/errors/logError';
import { readValue } from '@/foundation/forms/fieldKinds';
import type { KlarnaExpressAddress, KlarnaExpressResult } from './types';

/**
 * The page's script and the reader both take the text from here, so the two cannot drift apart.
 */
const CANCELLED = 'cancelExpressKlarna';
/**
 * Both delays count from the moment the script runs. Watching is scheduled from within the press,
 * so the page gets the difference, 1000 - 800 = 200 ms; the watch time must stay the larger one.
 */
const PRESS_AFTER_MS = 800;
const WATCH_AFTER_MS = 1000;
/** Klarna also closes its flow after a sign-in. The buyer's data has to arrive first. */
const CANCEL_AFTER_MS = 500;

/**
 * The first three values end up in attributes of the library's script tag and are escaped for
 * HTML. The seal goes into the inline script as a JSON string literal.
 */
interface ExpressPageOptions {
  mid: string;
  env: string;
  cdnUrl: string;
  /** Starts each of the page's messages. Other pages and frames in the web view cannot know it. */
  seal: string;
}

/** A page that presses Klarna's express button by itself, so that the sign-in opens at once. */
export const buildExpressPage = ({ mid, env, cdnUrl, seal }: ExpressPageOptions) => `<!doctype html>
<html lang="en">
<head>
  <meta charset="UTF-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <meta http-equiv="X-UA-Compatible" content="ie=edge">
  <title>Klarna</title>
  <script>
    ${BRIDGE_WRAPPER_SCRIPT}
    (function () {
      function post(text) {
        window.ReactNativeWebView.postMessage(${JSON.stringify(seal)} + text);
      }

      window.klarnaExpressButtonAsyncCallback = function () {
        Klarna.ExpressButton.on('user-authenticated', function (buyer) { post(JSON.stringify(buyer)); });
      };

      function isOpen() {
        return document.body.classList.contains('klarna-express-button-fso-open');
      }

      function watchForClosing() {
        var wasOpen = isOpen();
        new MutationObserver(function () {
          // The library sets classes of its own before the flow opens, too.
          if (wasOpen && !isOpen()) setTimeout(function () { post('${CANCELLED}'); }, ${CANCEL_AFTER_MS});
          wasOpen = isOpen();
        }).observe(document.body, { attributeFilter: ['class'] });
      }

      setTimeout(function () {
        var shadow = document.querySelector('klarna-express-button').shadowRoot;
        var button = shadow && shadow.getElementById('klarna-express-button');
        // When the library is late, the buyer presses the button once it shows.
        document.getElementById('content-overlay').classList.add('hidden');
        if (!button) return;
        button.click();
        setTimeout(watchForClosing, ${WATCH_AFTER_MS - PRESS_AFTER_MS});
      }, ${PRESS_AFTER_MS});
    })();
  </script>
  <script async src="${escapeHtml(cdnUrl)}/express-button/v1/lib.js" data-id="${escapeHtml(mid)}" data-environment="${escapeHtml(env)}"></script>
  <style>
    html, body { height: 100%; margin: 0; background: #fff; }
    .content-container { position: relative; display: flex; width: 100%; height: 100%; align-items: center; justify-content: center; }
    .content-overlay { position: absolute; top: 0; right: 0; bottom: 0; left: 0; z-index: 10; background: #fff; }
    .content-overlay.hidden { display: none; }
    #klarna-express-button-fullscreen { background: #fff; }
  </style>
</head>
<body id="page-body">
  <div id="content-container" class="content-container">
    <div id="content-overlay" class="content-overlay"></div>
    <klarna-express-button data-locale="en-US" data-theme="default"></klarna-express-button>
  </div>
</body>
</html>`;

/**
 * For strings yup's `required` also refuses an empty one, so a buyer with phone '' fails as one
 * without a phone does.
 */
const required = string().required();

/**
 * Only the second street line may be absent or null. Fields not named here, such as the country,
 * pass validation but are not copied by readBuyer.
 */
const buyerSchema = object({
  first_name: required,
  last_name: required,
  phone: required,
  email: required,
  address: object({
    street_address: required,
    street_address2: string().nullable(),
    city: required,
    region: required,
    postal_code: required,
  }),
});

/** What Klarna knows, as if it had been filled into a form: its phone numbers begin with the country's code. */
function readBuyer(json: string): KlarnaExpressAddress {
  // Both broken JSON and a missing field throw here, and readExpressMessage catches either. A
  // phone of '+16175550100' comes out as '6175550100'.
  const { address, ...buyer } = buyerSchema.validateSync(JSON.parse(json));
  // Spreading an empty, null or absent second street line adds nothing, so address2 is then
  // missing from the result instead of undefined.
  return {
    firstName: buyer.first_name,
    lastName: buyer.last_name,
    phone: readValue(buyer.phone, 'phone'),
    emailAddress: buyer.email,
    address1: address.street_address,
    ...(address.street_address2 && { address2: address.street_address2 }),
    city: address.city,
    stateCode: readValue(address.region, 'state'),
    postalCode: readValue(address.postal_code, 'zip'),
    countryCode: COUNTRY_CODE,
  };
}

/** The outcome that a message tells, if it tells one and comes from the page built with this `seal`. */
export function readExpressMessage(message: string, seal: string): KlarnaExpressResult | undefined {
  // Undefined means that the message is to be ignored, which differs from a cancellation.
  if (!message.startsWith(seal)) return undefined;
  const text = message.slice(seal.length);
  // The match is exact: the same text with a trailing space falls through to the next check and is
  // ignored.
  if (text === CANCELLED) return { klarnaExpressCanceled: true };
  if (!text.includes('first_name')) return undefined;
  try {
    return { addressData: readBuyer(text) };
  } catch (error) {
    // The sign-in is over by now, so data that cannot be used still has to give an outcome;
    // undefined would leave the caller waiting.
    logError(error);
    return { klarnaExpressCanceled: true };
  }
}
