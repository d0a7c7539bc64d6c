/*
 * Loads the size chart's address in a web view, injects the shared script into it, and covers it
 * with a spinner while it loads. Everything that the address depends on arrives as props,
 * including the flag that the opener took from the store.
 */
import { StyleSheet } from 'react-native';
import { AUTHORIZATION } from '@/commerce/client/headers';
import { getSizeChartUrl } from '@/commerce/products/getSizeChartUrl';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { WebView } from '@/platform/webView/WebView';
import { SIZE_CHART_INJECTED_JAVASCRIPT } from './sizeChartScript';

interface Props {
  sizeChartCid: string;
  productId: string;
  useDynamicSizeChart: boolean;
}

/** The storefront's size chart. It is shown outside the store and the router, so it reads neither. */
export function SizeChartWebView(chart: Props) {
  // Without an AUTHORIZATION value no headers are set at all, rather than an empty Authorization
  // header. startInLoadingState is what brings renderLoading into play for the first load.
  return (
    <WebView
      label={string(keys.pdp.sizeChart)}
      source={{
        uri: getSizeChartUrl(chart),
        headers: AUTHORIZATION ? { Authorization: AUTHORIZATION } : undefined,
      }}
      injectedJavaScript={SIZE_CHART_INJECTED_JAVASCRIPT}
      incognito
      scalesPageToFit={false}
      startInLoadingState
      renderLoading={() => <LoopingSpinner style={styles.loading} />}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
