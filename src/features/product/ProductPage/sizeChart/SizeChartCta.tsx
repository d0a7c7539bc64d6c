/*
 * Draws the pressable label that opens the size chart as a page of the app's navigator. A press
 * records the analytics event, pushes the web view destination, and then lets the caller close the
 * sheet that the label stood in. The chart's address is built from the selected product's id,
 * sizeChartCid and a flag read from the store, and the shared script goes along to restyle the
 * page.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { sizeChartAnalyticsEvent } from '@/analytics/events/product';
import { getSizeChartUrl } from '@/commerce/products/getSizeChartUrl';
import type { NormalizedProduct } from '@/commerce/records/product';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { toWebView } from '@/foundation/destinations/web';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { SIZE_CHART_INJECTED_JAVASCRIPT } from './sizeChartScript';

interface Props {
  sizeChartCid: string;
  selectedProduct: NormalizedProduct;
  /** The longer label with an arrow, for the size pills' title. */
  standardPdp?: boolean;
  /**
   * Left out where no sheet has to close; the press then ends with the push.
   */
  closeSwatchModal?: () => void;
}

export function SizeChartCta({ sizeChartCid, selectedProduct, standardPdp, closeSwatchModal }: Props) {
  const navigator = useNavigator();
  const { useDynamicSizeChart } = useAppSelector(getProductContentSelector);

  // The result of push is dropped with void, so closeSwatchModal runs right after the push has
  // been started and does not wait for the page to open.
  const onPress = useDebouncedOpening(() => {
    sizeChartAnalyticsEvent(selectedProduct, sizeChartCid);
    // The Dynatrace action is entered while these arguments are built, so it has begun before push
    // runs, and it travels with the destination.
    void navigator.push(
      ...toWebView({
        uri: getSizeChartUrl({ useDynamicSizeChart, sizeChartCid, productId: selectedProduct.id }),
        title: string(keys.screenTitles.sizeGuide),
        injectedJavaScript: SIZE_CHART_INJECTED_JAVASCRIPT,
        dynatraceAction: Dynatrace.enterManualAction(string(keys.dtCustomActions.pdpSizeChart)),
      }),
    );
    closeSwatchModal?.();
  }, CTA_DEBOUNCE_TIMEOUT);

  // The arrow function around onPress drops the press event, so the debounced handler is called
  // without arguments. standardPdp changes the visible text and adds the arrow, while the
  // accessible name stays the same.
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.sizeChart)}
      hitSlop={HIT_SLOP}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={styles.label}>
        {string(standardPdp ? keys.quickShop.sizeChart : keys.screenTitles.sizeGuide)}
      </Text>
      <Image
        source={assetsImages.sizeChartIcon}
        resizeMode="contain"
        tintColor={palette.textPrimary}
        style={styles.icon}
      />
      {standardPdp && <Image source={assetsImages.arrowRight} resizeMode="contain" style={styles.icon} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
  label: { fontFamily: fontText, fontSize: textSize.small, color: palette.textPrimary },
  icon: { width: 16, height: 16 },
});
