/*
 * Opens the size chart as a full-screen modal from a link row. Importing the module registers the
 * web view under MODAL_ID, and a press then shows the modal by that same name. The props and the
 * store's flag are passed along at that moment, as the modal has no store to read from.
 */
import { StyleSheet } from 'react-native';
import { fullScreenBackStackModalOptions } from '@/components/FullScreenModal/fullScreenModalOptions';
import { Link } from '@/components/Link/Link';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { SizeChartWebView } from './SizeChartWebView';

const MODAL_ID = 'SizeChartWebView';

// Has to run before showModal names the component, hence at module level and not inside the press
// handler.
Navigation.registerComponent(MODAL_ID, () => SizeChartWebView);

/** The link from the product details to the size chart. */
export function SizeChartModelCta(chart: { sizeChartCid: string; productId: string }) {
  const { useDynamicSizeChart } = useAppSelector(getProductContentSelector);

  const showSizeChart = () => {
    const component = {
      id: MODAL_ID,
      name: MODAL_ID,
      options: fullScreenBackStackModalOptions(string(keys.pdp.sizeChart), MODAL_ID),
      passProps: { ...chart, useDynamicSizeChart },
    };
    // Nothing awaits the modal, so a rejected promise is caught here and recorded instead of going
    // unhandled.
    Navigation.showModal({ stack: { children: [{ component }] } }).catch(recordFailure);
  };

  return (
    <Link
      icon={assetsImages.sizeChartIcon}
      title={string(keys.pdp.sizeFitText)}
      onPress={showSizeChart}
      containerStyles={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 0, borderBottomWidth: 1 },
});
