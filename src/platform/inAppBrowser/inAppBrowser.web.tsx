/*
 * Shows an address in a dialog with a web view, and settles once the dialog is closed. A sign-in
 * also watches each address about to load and ends with the one that matches its redirect.
 * `cancelAuth` is shared between the open sign-in and `closeAuth`, and is cleared when that
 * sign-in settles.
 */
import { showDialog } from '@/platform/simulator/dialogs';
import { SheetHeader } from '@/platform/simulator/SheetHeader';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { WebView } from '@/platform/webView/WebView';
import type { AuthResult, InAppBrowser } from './types';

/** Closes the sign-in page that is open. */
let cancelAuth: (() => void) | undefined;

function showBrowser(address: string, redirectUrl?: string): Promise<AuthResult> {
  const { hostname } = new URL(address);
  const label = redirectUrl ? 'Sign In' : 'Browser';

  return showDialog<AuthResult>((close) => {
    const cancel = () => close({ type: 'cancel' });
    if (redirectUrl) cancelAuth = cancel;
    const catchRedirect = ({ url }: { url: string }) => {
      if (!redirectUrl || !url.startsWith(redirectUrl)) return true;
      close({ type: 'success', url });
      return false;
    };
    return (
      <SystemDialog label={label} placement="page" onDismiss={cancel}>
        <SheetHeader title={hostname} closeText={redirectUrl ? 'Cancel' : 'Done'} onClose={cancel} />
        <WebView
          label={label}
          source={{ uri: address }}
          startInLoadingState
          onShouldStartLoadWithRequest={catchRedirect}
        />
      </SystemDialog>
    );
  });
}

export const inAppBrowser: InAppBrowser = {
  async open(url) {
    await showBrowser(url);
  },
  async openAuth(url, redirectUrl) {
    if (cancelAuth) throw new Error('Another sign-in is already open.');
    try {
      // Without `await`, `finally` would clear `cancelAuth` while the dialog is still open.
      return await showBrowser(url, redirectUrl);
    } finally {
      cancelAuth = undefined;
    }
  },
  closeAuth: () => cancelAuth?.(),
};
