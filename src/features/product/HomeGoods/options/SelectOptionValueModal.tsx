/*
 * Offers the values of one option as a grid of cells in a sheet. Each cell combines its name,
 * optional size details and a price or price range, and a press reports the entry to the caller
 * before the sheet closes. The columns are computed from the screen width, the inset of the sheet
 * and the gap, so those three must match the styles in use.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type HomeOptionValue, OptionIDs } from '@/commerce/records/selection';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import type { VariantsExtendedData } from '@/features/product/HomeGoods/selection/useVariantDetails';
import type { OnPressSwatch } from '@/features/product/ProductPage/options/swatches/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { ChoiceSheet, SHEET_INSET, type SheetState } from './ChoiceSheet';
import { getPriceString, getSizeDetails } from './optionRules';

const GAP = 6;

/**
 * The first match wins, and size is the fallback for an ID that fits none of the others. As the ID
 * is lowered first, the constants it is compared with must be lower case.
 */
function getTitle(optionId: string): string {
  const id = optionId.toLowerCase();
  if (id.includes(OptionIDs.shades)) return string(keys.pdp.modalSelectShade);
  if (id.includes(OptionIDs.finish)) return string(keys.pdp.modalSelectFinish);
  return string(id.includes('hardware') ? keys.pdp.modalSelectHardware : keys.pdp.modalSelectSize);
}

interface Props extends SheetState {
  optionId: string;
  optionDataValues: HomeOptionValue[];
  selectedValue?: string;
  showSizeDetails: boolean;
  variantsExtendedData: VariantsExtendedData;
  handlePressOptionValue: OnPressSwatch;
}

export function SelectOptionValueModal({ isOpen, closeModal, optionId, optionDataValues, ...props }: Props) {
  // One or two values get two columns, so a single value fills half the width.
  const columns = optionDataValues.length > 2 ? 3 : 2;
  // On a screen 390 wide, three columns give (390 - 40 - 12) / 3 = 112.67, cut to 112. Rounding up
  // to 113 would need 351 of the 350 available and push the third cell onto the next line.
  const width = Math.floor((SCREEN_WIDTH - 2 * SHEET_INSET - GAP * (columns - 1)) / columns);

  function renderCell(entry: HomeOptionValue) {
    const {
      name,
      value,
      available,
      disabled,
      priceRange,
      matchedVariants: [variant],
    } = entry;
    const isSelected = value === props.selectedValue;
    // The details come from the first variant matched. Without a match, or before its extended
    // data yields any, the line is left out.
    const sizeDetails =
      props.showSizeDetails && variant && getSizeDetails(props.variantsExtendedData[variant.id]);
    const price = getPriceString(priceRange);
    // Sold out and disabled differ: a sold-out value is greyed but can still be chosen, while a
    // disabled one is faded and takes no press.
    const tone = !available && homeStyles.secondary;

    return (
      <Pressable
        key={value}
        role="radio"
        aria-checked={isSelected}
        disabled={disabled}
        onPress={() => {
          props.handlePressOptionValue(entry, optionId);
          closeModal();
        }}
        style={[
          styles.cell,
          { width },
          isSelected && available && styles.selected,
          disabled && styles.disabled,
        ]}
      >
        <Text style={[styles.name, tone]}>{name}</Text>
        {!!sizeDetails && <Text style={[styles.small, tone]}>{sizeDetails}</Text>}
        {!!price && <Text style={[styles.small, styles.price, tone]}>{price}</Text>}
      </Pressable>
    );
  }

  return (
    <ChoiceSheet title={getTitle(optionId)} isOpen={isOpen} closeModal={closeModal}>
      <View style={styles.grid}>{optionDataValues.map(renderCell)}</View>
    </ChoiceSheet>
  );
}

/**
 * The automatic top margin pushes the price to the foot of its cell, so prices in one line of the
 * grid align even when names differ in length.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  cell: { minHeight: 80, gap: 6, padding: 12, backgroundColor: '#F5F5F5' },
  selected: { backgroundColor: '#E8E6E5' },
  disabled: { opacity: 0.5 },
  name: fontStyle('base', { fontSize: textSize.body }),
  small: fontStyle('small', { lineHeight: 15, letterSpacing: 0 }),
  price: { marginTop: 'auto' },
});
