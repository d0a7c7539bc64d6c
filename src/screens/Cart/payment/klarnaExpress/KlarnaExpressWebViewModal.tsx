/*
 * Shows Klarna's express sign-in as a modal that resolves with either the buyer's address or a
 * cancellation. The inner component builds the page with a seal, loads it in a web view and reads
 * each message back with that same seal. The outer component turns the two callbacks into the
 * modal's result, and its close button counts as a cancellation.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProviderModalFrame, providerModalOptions } from '@/features/payment/providerPage/ProviderModalFrame';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { heightPercentage, widthPercentage } from '@/foundation/theme/percentages';
import { env } from '@/framework/env/env';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { randomUUID } from '@/platform/random/random';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { WebViewMessage } from '@/platform/webView/types';
import { WebView } from '@/platform/webView/WebView';
import { buildExpressPage, readExpressMessage } from './expressPage';
import type { KlarnaExpressAddress, KlarnaExpressResult } from './types';

const title = string(keys.screenTitles.payWithKlarna);

interface KlarnaExpressWebViewProps {
  onKlarnaExpressCancel: () => void;
  onKlarnaExpressSuccess: (address: KlarnaExpressAddress) => void;
}

function KlarnaExpressWebView({ onKlarnaExpressCancel, onKlarnaExpressSuccess }: KlarnaExpressWebViewProps) {
  // The function is passed uncalled, so React runs it for the first render only. A new seal on a
  // later render would change the page and make messages from the one already loaded unreadable.
  const [seal] = useState(randomUUID);
  const loading = useRef<DynatraceAction>(null);

  useEffect(() => {
    loading.current = Dynatrace.enterManualAction('Klarna');
  }, []);

  // Clearing the ref means that a second load end finds nothing to leave, so the action ends once.
  function onLoadEnd() {
    loading.current?.leaveAction();
    loading.current = null;
  }

  function onMessage({ data }: WebViewMessage) {
    // A message that tells no outcome gives undefined and leaves the modal open.
    const result = readExpressMessage(data, seal);
    if (result?.addressData) onKlarnaExpressSuccess(result.addressData);
    else if (result) onKlarnaExpressCancel();
  }

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!env.app.klarnaExpress) return null;
  const { domain, ...shop } = env.app.klarnaExpress;

  return (
    <View style={styles.page}>
      <WebView
        label={title}
        source={{ html: buildExpressPage({ ...shop, seal }), baseUrl: domain }}
        onLoadEnd={onLoadEnd}
        onMessage={onMessage}
      />
      <View style={styles.cornerCover} />
    </View>
  );
}

function KlarnaExpressPage({ resolve }: ModalProps<KlarnaExpressResult>) {
  const cancel = () => resolve({ klarnaExpressCanceled: true });

  return (
    <ProviderModalFrame closeButtonHandler={cancel}>
      <KlarnaExpressWebView
        onKlarnaExpressCancel={cancel}
        onKlarnaExpressSuccess={(addressData) => resolve({ addressData })}
      />
    </ProviderModalFrame>
  );
}

export const KlarnaExpressWebViewModal = makeModal<KlarnaExpressResult>(
  KlarnaExpressPage,
  providerModalOptions(title),
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Hides the page's own controls, which would sit right under the top bar's close button.
  cornerCover: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: widthPercentage(36),
    height: heightPercentage(7),
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
