import { useRef } from 'react';
import { ApprovalWebView } from '@/features/payment/providerPage/ApprovalWebView';
import { ProviderModalFrame, providerModalOptions } from '@/features/payment/providerPage/ProviderModalFrame';
import {
  getKlarnaReturnResult,
  type KlarnaResult,
  readKlarnaAddress,
} from '@/features/payment/providerPage/returnAddresses';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import type { WebViewMessage } from '@/platform/webView/types';
import { CANCEL_DIALOG_CLOSED, CANCEL_DIALOG_OPENED, CANCEL_DIALOG_WATCHER_SCRIPT } from './pageScripts';

interface KlarnaPageProps {
  paymentURL: string;
}

interface KlarnaWebViewProps extends KlarnaPageProps {
  onKlarnaCancelOrder: () => void;
  onKlarnaWebViewSuccess: (redirectResult: string) => void;
}

const title = string(keys.screenTitles.payWithKlarna);

function KlarnaWebView({ paymentURL, onKlarnaCancelOrder, onKlarnaWebViewSuccess }: KlarnaWebViewProps) {
  const isCancelDialogOpen = useRef(false);

  function followDialog({ data }: WebViewMessage) {
    if (data === CANCEL_DIALOG_OPENED) isCancelDialogOpen.current = true;
    if (data === CANCEL_DIALOG_CLOSED) isCancelDialogOpen.current = false;
  }

  function inspect(url: string) {
    if (getKlarnaReturnResult(url) === 'success') isCancelDialogOpen.current = false;
    const result = readKlarnaAddress(url, isCancelDialogOpen.current);
    if (result?.klarnaRedirectResult) onKlarnaWebViewSuccess(result.klarnaRedirectResult);
    else if (result) onKlarnaCancelOrder();
  }

  return (
    <ApprovalWebView
      label={title}
      source={{ uri: paymentURL }}
      injectedJavaScript={CANCEL_DIALOG_WATCHER_SCRIPT}
      onMessage={followDialog}
      onAddress={inspect}
    />
  );
}

function KlarnaPage({ paymentURL, resolve }: KlarnaPageProps & ModalProps<KlarnaResult>) {
  const cancel = () => resolve({ klarnaOrderCanceled: true });

  return (
    <ProviderModalFrame closeButtonHandler={cancel}>
      <KlarnaWebView
        paymentURL={paymentURL}
        onKlarnaCancelOrder={cancel}
        onKlarnaWebViewSuccess={(klarnaRedirectResult) => resolve({ klarnaRedirectResult })}
      />
    </ProviderModalFrame>
  );
}

export const KlarnaWebViewModal = makeModal<KlarnaResult, KlarnaPageProps>(
  KlarnaPage,
  providerModalOptions(title),
);
