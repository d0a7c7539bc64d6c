import { ApprovalWebView } from '@/features/payment/providerPage/ApprovalWebView';
import { ProviderModalFrame, providerModalOptions } from '@/features/payment/providerPage/ProviderModalFrame';
import { readPayPalAddress } from '@/features/payment/providerPage/returnAddresses';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';

interface PayPalResult {
  payPalOrderCanceled?: true;
}

interface PayPalPageProps {
  checkoutURL: string;
}

interface PayPalWebViewProps extends PayPalPageProps {
  onPayPalCancelOrder: () => void;
  onPayPalWebViewSuccess: () => void;
}

const title = string(keys.screenTitles.payWithPayPal);

function PayPalWebView({ checkoutURL, onPayPalCancelOrder, onPayPalWebViewSuccess }: PayPalWebViewProps) {
  function inspect(url: string) {
    const outcome = readPayPalAddress(url);
    if (outcome === 'cancelled') onPayPalCancelOrder();
    if (outcome === 'approved') onPayPalWebViewSuccess();
  }

  return (
    <ApprovalWebView
      label={title}
      source={{ uri: checkoutURL }}
      androidLayerType="software"
      onAddress={inspect}
    />
  );
}

function PayPalPage({ checkoutURL, resolve }: PayPalPageProps & ModalProps<PayPalResult>) {
  const cancel = () => resolve({ payPalOrderCanceled: true });

  return (
    <ProviderModalFrame closeButtonHandler={cancel}>
      <PayPalWebView
        checkoutURL={checkoutURL}
        onPayPalCancelOrder={cancel}
        onPayPalWebViewSuccess={() => resolve({})}
      />
    </ProviderModalFrame>
  );
}

export const PayPalWebViewModal = makeModal<PayPalResult, PayPalPageProps>(
  PayPalPage,
  providerModalOptions(title),
);
