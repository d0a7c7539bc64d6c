/*
 * Orders the options, draws each as swatches or as a row, and turns a press into a new selection.
 * Both press handlers look for a matching variant and end in one function that writes the choice
 * back to the selection; the changed selection then redraws the header and the groups. Nothing is
 * stored here, which keeps the copy on the page and the one in the sheet in step.
 */
import { StyleSheet, View } from 'react-native';
import { colorSwatchClickAnalyticsEvent, sizeClickAnalyticsEvent } from '@/analytics/events/product';
import { getVariantBySelectedOption, getVariantSelection } from '@/commerce/products/variants';
import type { ProductVariant } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import type { OnPressSwatch } from '@/features/product/ProductPage/options/swatches/types';
import { OptionsHeader } from './OptionsHeader';
import { getVariantForSwatch, orderOptions, toSwatches } from './optionRules';
import { PDPHomeColorSwatchesGroup } from './PDPHomeColorSwatchesGroup';
import { PDPHomeOptionGroup } from './PDPHomeOptionGroup';

interface Props {
  selection: HomeSelection;
  isInSheet?: boolean;
}

/** Every option of a home product: swatches for the one in the colour's role, a row for each of the others. */
export function PDPHomeOverallSwatchesGroups({ selection, isInSheet }: Props) {
  const { selectedProduct, selectedOptions, productVariants, colorOptionId } = selection;
  const options = orderOptions(selection.optionsData, colorOptionId);
  if (options.length === 0) return null;

  // The options are stored even when no variant fits, so the press stays visible while the variant
  // becomes undefined. The selection error is cleared only when a variant was found, because until
  // then the choice is still incomplete.
  function choose(chosen: SelectedOptions, variant?: ProductVariant) {
    if (variant) selection.setOptionSelectionError({});
    selection.setSelectedOptions(chosen);
    void selection.setSelectedVariant(variant);
  }

  // A swatch may move the other options. With size L chosen and ink made in M alone, pressing ink
  // finds ink-M, and the whole selection is taken from that variant, so the size reads M. Keeping
  // L would leave options and variant at odds.
  const handlePressColorSwatch: OnPressSwatch = ({ value }, optionId) => {
    if (!value) return;
    colorSwatchClickAnalyticsEvent(selectedProduct, { eVar71: value });
    const chosen = { ...selectedOptions, [optionId]: value };
    const variant = getVariantForSwatch(productVariants, chosen, optionId);
    choose(variant ? getVariantSelection(variant) : chosen, variant);
  };

  // Unlike a swatch, this keeps the other options and accepts an exact match alone; a combination
  // that is not made leaves no variant selected.
  const handlePressOptionValue: OnPressSwatch = ({ value }, optionId) => {
    const chosen = { ...selectedOptions, [optionId]: value };
    if (value) choose(chosen, getVariantBySelectedOption(productVariants, chosen));
    if (optionId.toLowerCase().includes('size')) sizeClickAnalyticsEvent(selectedProduct, { eVar70: value });
  };

  return (
    <View style={styles.box}>
      <OptionsHeader selection={selection} isInSheet={isInSheet} />
      {options.map((option) =>
        option.id === colorOptionId ? (
          <PDPHomeColorSwatchesGroup
            key={option.id}
            swatchesData={toSwatches(option, selection)}
            productVariants={productVariants}
            selectedColor={selectedOptions[option.id]}
            onPressSwatch={handlePressColorSwatch}
          />
        ) : (
          <PDPHomeOptionGroup
            key={option.id}
            optionData={option}
            selection={selection}
            onPressOptionValue={handlePressOptionValue}
          />
        ),
      )}
      {selection.variantDataLoading && <BusyVeil />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 14, paddingBottom: 28 },
});
