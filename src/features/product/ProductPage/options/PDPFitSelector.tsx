/*
 * Shows the fits of a product set as radio pills and hands the pressed fit's whole product to
 * `setSelectedProduct`. The fit string is the link in both directions: it marks the selected pill
 * and finds the member on a press. No state is kept here, so the highlight moves when the parent
 * passes a new `selectedProductData`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { fitSelectionAnalyticsEvent } from '@/analytics/events/product';
import { getNormalizeTamselFitTitle } from '@/commerce/products/getNormalizeTamselFitTitle';
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionPillButton } from '@/components/OptionPills/OptionPillButton';
import { OptionPillButtonContainer } from '@/components/OptionPills/OptionPillButtonContainer';
import { SwatchTitle } from '@/components/OptionPills/SwatchTitle';
import { keys, string } from '@/foundation/i18n/i18n';

interface Props {
  /** The set. */
  productData: NormalizedProduct;
  /** The member of the set on show. */
  selectedProductData?: NormalizedProduct;
  setSelectedProduct: (product: NormalizedProduct) => void;
}

/** Switches between the members of a product set that differ by fit. */
export const PDPFitSelector = memo(function PDPFitSelector({
  productData,
  selectedProductData,
  setSelectedProduct,
}: Props) {
  const members = productData.setProducts ?? [];
  // Members without a fit get no pill, and a set in which none has one renders nothing.
  const fits = members.flatMap(({ id, c_tamselFits: fit }) => (fit ? [{ id, fit }] : []));
  if (fits.length === 0) return null;

  const onPressFitSelector = (fit: string) => {
    // Compares the raw fit that the pill holds as its `value`, not the normalised title on show.
    const member = members.find(({ c_tamselFits }) => c_tamselFits === fit);
    if (member) setSelectedProduct(member);
    // Reports the set, not the member that was picked.
    fitSelectionAnalyticsEvent(productData, fit);
  };

  return (
    <View style={styles.block}>
      <SwatchTitle title={string(keys.pdp.fit)} />
      <OptionPillButtonContainer>
        {fits.map(({ id, fit }) => (
          <OptionPillButton
            key={id}
            title={getNormalizeTamselFitTitle(fit)}
            value={fit}
            isSelected={fit === selectedProductData?.c_tamselFits}
            accessibilityRole="radio"
            handlePressPill={onPressFitSelector}
          />
        ))}
      </OptionPillButtonContainer>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { width: '100%', marginBottom: 20 },
});
