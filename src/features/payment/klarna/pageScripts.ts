export const CANCEL_DIALOG_OPENED = 'cancelModalOpened';
export const CANCEL_DIALOG_CLOSED = 'cancelModalClosed';

/** Wraps the bridge's `postMessage` in a function that reads as a built-in one, for scripts that check it. */
export const BRIDGE_WRAPPER_SCRIPT = `
(function () {
  var bridge = window.ReactNativeWebView;
  var post = bridge.postMessage;
  var wrapper = function () { return post.apply(bridge, arguments); };
  wrapper.toString = function () {
    return String(Object.hasOwnProperty).replace('hasOwnProperty', 'postMessage');
  };
  bridge.postMessage = wrapper;
})();`;

/** Tells the app whenever the payment page opens or closes its "cancel the payment?" dialog. */
export const CANCEL_DIALOG_WATCHER_SCRIPT = `${BRIDGE_WRAPPER_SCRIPT}
(function () {
  function watch() {
    var root = document.getElementById('modal-root');
    if (!root) return;
    new MutationObserver(function () {
      var isOpen = document.getElementById('payment-cancel-dialog-light__confirm');
      window.ReactNativeWebView.postMessage(isOpen ? '${CANCEL_DIALOG_OPENED}' : '${CANCEL_DIALOG_CLOSED}');
    }).observe(root, { childList: true });
  }
  if (document.readyState === 'complete') watch();
  else window.addEventListener('load', watch);
})();
true;`;
