/*
 * Shows one option as a row with its current value and opens a sheet to change it. The values are
 * first normalized against the variants and the other choices, then filtered; the same filtered
 * list decides whether the row appears, the count in its title and the cells of the sheet, so
 * these cannot disagree. A pick goes straight to the caller's handler, and the new value comes
 * back through the selection.
 */
import { useMemo, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { getNormalizedHomeOptionValues } from '@/commerce/products/home/homeOptions';
import type { ProductOption } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import type { OnPressSwatch } from '@/features/product/ProductPage/options/swatches/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { SelectOptionValueModal } from './SelectOptionValueModal';

/**
 * Compared with the whole category code, so a subcategory needs an entry of its own.
 */
const CATEGORIES_WITH_SIZE_DETAILS = ['home-furniture-beds', 'home-furniture-sofas'];

interface Props {
  optionData: ProductOption;
  selection: HomeSelection;
  onPressOptionValue: OnPressSwatch;
}

/** The row of an option such as the size or the shade, which opens a sheet of its values. */
export function PDPHomeOptionGroup({ optionData, selection, onPressOptionValue }: Props) {
  const { productVariants, selectedOptions } = selection;
  const { isHomeRugs, isHomeFurniture, c_CategoryCode = '' } = selection.selectedProduct;
  // For rugs and furniture, values that cannot be combined with the current choice are left out.
  // For other goods they stay in the sheet as cells that cannot be pressed.
  const hideDisabledOptionValues = isHomeRugs || isHomeFurniture;
  const [isOpen, setIsOpen] = useState(false);
  // The selected options are a dependency because a choice in one option can change which values
  // of another are disabled.
  const values = useMemo(
    () =>
      getNormalizedHomeOptionValues(optionData, productVariants, selectedOptions).filter(
        ({ disabled }) => !(disabled && hideDisabledOptionValues),
      ),
    [optionData, productVariants, selectedOptions, hideDisabledOptionValues],
  );
  // Must stay below the hooks: the list can become empty from one render to the next, and React
  // needs the same hooks to run each time.
  if (values.length === 0) return null;

  // Names such as 'Rug Size' and 'Size' all get the one translated title; other options keep the
  // name from their data.
  const label = optionData.name.toLowerCase().includes('size')
    ? string(keys.pdp.optionSizeTitle)
    : optionData.name;
  const selectedValue = selectedOptions[optionData.id];
  // A single value already chosen leaves nothing to decide, so the row is disabled and loses its
  // arrow. A single value not yet chosen must still open the sheet, or it could not be picked.
  // With three values the row opens either way and its title ends in (3).
  const offersChoice = values.length > 1 || !selectedValue;

  return (
    <>
      <Pressable
        role="button"
        aria-label={label}
        accessibilityValue={{ text: selectedValue }}
        disabled={!offersChoice}
        onPress={() => setIsOpen(true)}
        style={styles.row}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>
            {capitalizeWords(label) + (values.length > 1 ? ` (${values.length})` : '')}
          </Text>
          {!!selectedValue && <Text style={homeStyles.body}>{capitalizeWords(selectedValue)}</Text>}
        </View>
        {offersChoice && <Image source={assetsImages.arrowDown} resizeMode="contain" style={styles.arrow} />}
      </Pressable>
      <SelectOptionValueModal
        isOpen={isOpen}
        closeModal={() => setIsOpen(false)}
        optionId={optionData.id}
        optionDataValues={values}
        selectedValue={selectedValue}
        showSizeDetails={
          optionData.id.includes(OptionIDs.primarysize) &&
          CATEGORIES_WITH_SIZE_DETAILS.includes(c_CategoryCode)
        }
        variantsExtendedData={selection.variantsExtendedData}
        handlePressOptionValue={onPressOptionValue}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.separatorPrimary,
  },
  texts: { flex: 1 },
  title: fontStyle('small', { lineHeight: 16, color: palette.textSecondary }),
  arrow: { width: 12, height: 12 },
});
