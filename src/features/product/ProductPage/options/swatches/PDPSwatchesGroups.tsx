/*
 * Draws one selector per option that has values, and hands each press to the page, which holds the
 * selection. An option is first normalized against the current choices and the variants, then
 * drawn by `SwatchesGroup` with what is chosen for its id. For towels and sheeting only the colour
 * options take this path, and the template's own size component follows below them.
 */
import { StyleSheet, View } from 'react-native';
import { colorSwatchClickAnalyticsEvent, sizeClickAnalyticsEvent } from '@/analytics/events/product';
import { normalizeColorOptions, normalizeOptionData } from '@/commerce/products/options';
import type { ProductOption } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { PDPSheetingSizeOptions } from '@/features/product/ProductPage/options/quantities/PDPSheetingSizeOptions';
import { PDPTowelsSizeOptions } from '@/features/product/ProductPage/options/quantities/PDPTowelsSizeOptions';
import { isColorOption, isSizeOption } from './optionKinds';
import { SwatchesGroup } from './SwatchesGroup';
import type { OnPressSwatch, PDPSwatchesGroupsProps } from './types';

/** A selector for each option of the product. Towels and sheeting get rows with quantities for their sizes. */
export function PDPSwatchesGroups(props: PDPSwatchesGroupsProps) {
  const { selectedProduct: product, selectedOptions, isTowelsTemplate, isSheetingTemplate } = props;
  const { options, variants } = product;
  const isSoldInQuantities = isTowelsTemplate || isSheetingTemplate;
  if (!options) return null;

  const handlePressSwatch: OnPressSwatch = ({ value }, optionId) => {
    if (value) props.chooseOption(optionId, value);
    // Colour is tested first, so an id with both words counts as a colour. An option of neither
    // kind is chosen without an event.
    if (isColorOption(optionId)) colorSwatchClickAnalyticsEvent(product, { eVar71: value });
    else if (isSizeOption(optionId)) sizeClickAnalyticsEvent(product, { eVar70: value });
  };

  // Runs on each render, so the groups follow `selectedOptions` without any state of their own.
  const normalize = (option: ProductOption) =>
    isColorOption(option.id)
      ? normalizeColorOptions(
          option,
          product.imageGroups?.swatch,
          variants,
          selectedOptions,
          isSoldInQuantities,
        )
      : normalizeOptionData(option, selectedOptions, variants);

  // Options without values would leave an empty group. With `colorname` and `primarysize`, a
  // towels page keeps only the first here, while a plain product keeps both.
  const groups = options.filter(
    ({ id, values }) => values.length > 0 && (!isSoldInQuantities || isColorOption(id)),
  );

  return (
    <View style={styles.groups}>
      {groups.map((option) => (
        <SwatchesGroup
          key={option.id}
          swatchesData={normalize(option)}
          selectedSwatch={selectedOptions?.[option.id]}
          onPressSwatch={handlePressSwatch}
          product={product}
          showSizeChart={option.id === OptionIDs.primarysize}
          sizeChartCid={product.c_sizechart_cid}
          closeSwatchModal={props.closeSwatchModal}
          sizeError={props.sizeError}
        />
      ))}
      {isTowelsTemplate && <PDPTowelsSizeOptions {...props} />}
      {isSheetingTemplate && <PDPSheetingSizeOptions {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: { width: '100%' },
});
