/*
 * Builds the text of a script that runs by itself once injected into the review form. It relays
 * each window message as JSON, adds a viewport and the phone styles to the page's head, and after
 * a delay makes one pass over the images with an http address. The constants and the platform
 * check are written into the text when this module loads.
 */
import { isIos } from '@/foundation/utils/os';

/**
 * Counted from the moment the script runs. There is one pass only, so an image added later keeps
 * its http address.
 */
const INSECURE_IMAGES_DELAY_MS = 3500;

/**
 * Enters the script through JSON.stringify, which escapes the line breaks and the double quotes of
 * the last selector into a valid string literal.
 */
const PHONE_STYLES = `
  @media (max-width: 680px) {
    .bv-mbox-sidebar .bv-subject-image { display: none !important; }
    .bv-mbox-sidebar .bv-subject-name-header { width: 73% !important; }
    .bv-mbox[style*="top: 50px"] { margin-top: -50px !important; }
  }`;

/** Runs in the hosted review form: passes its messages on to the app, and fits it to a phone. */
export const reviewFormScript = `
  (function () {
    window.addEventListener('message', function (event) {
      window.ReactNativeWebView.postMessage(JSON.stringify(event.data));
    });

    function fitToPhone() {
      var viewport = document.createElement('meta');
      viewport.name = 'viewport';
      viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no';
      var style = document.createElement('style');
      style.textContent = ${JSON.stringify(PHONE_STYLES)};
      document.head.append(viewport, style);
    }
    if (${isIos} && document.readyState !== 'complete') window.addEventListener('load', fitToPhone);
    else fitToPhone();

    setTimeout(function () {
      document.querySelectorAll('img[src^="http:"]').forEach(function (image) {
        image.src = image.src.replace('http:', 'https:');
        image.style.setProperty('display', 'block', 'important');
      });
    }, ${INSECURE_IMAGES_DELAY_MS});
  })();
  true;`;
