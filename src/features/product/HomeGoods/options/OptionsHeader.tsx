/*
 * Heads the options with the chosen colour, up to two links and any error text. Everything is
 * derived from the selection on each render; the one state held here is whether the filter sheet
 * is open. Details of the fabric open through the modal stack, while the material filter is a
 * sheet rendered beside its link.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { isUpholstery } from '@/features/product/HomeGoods/selection/linkedProducts';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import { PDPSwatchModal } from '@/features/product/HomeGoods/swatchDetails/PDPSwatchModal';
import { TextLink } from '@/features/product/HomeGoods/TextLink';
import { HOME_PRODUCT_SELECTION_ERROR_ID } from '@/features/product/ProductPage/footer/getCtaConfig';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { RetryButton } from '@/foundation/navigation/RetryButton';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { useModals } from '@/framework/modals/useModals';
import { FilterByMaterialModal } from './FilterByMaterialModal';

/**
 * The props are handed to the modal as they are, so their names must stay those that
 * PDPSwatchModal takes.
 */
function SwatchDetailsLink(swatch: { productId: string; title: string }) {
  const { showModal } = useModals();
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.seeSwatchDetails)}
      hitSlop={HIT_SLOP}
      onPress={() => showModal(PDPSwatchModal, swatch)}
      style={styles.detailsLink}
    >
      <Text style={styles.detailsText}>{string(keys.pdp.seeSwatchDetails)}</Text>
      <Image source={assetsImages.infoBadge} resizeMode="contain" style={styles.badge} />
    </Pressable>
  );
}

/**
 * Spreading the selection supplies the material fields and the apply function; isOpen and
 * closeModal follow the spread so that the local state wins. Since the sheet is rendered here, it
 * goes away with the link when there are no materials to filter by.
 */
function MaterialFilterLink({ selection }: { selection: HomeSelection }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TextLink
        text={string(keys.pdp.filter)}
        label={string(keys.accessibilityLabels.openMaterialsFilter)}
        style={homeStyles.capitals}
        onPress={() => setIsOpen(true)}
      />
      <FilterByMaterialModal {...selection} isOpen={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
}

/** The chosen colour, the links that belong to upholstery, and what has gone wrong: some fabrics may be missing. */
export function OptionsHeader({ selection, isInSheet }: { selection: HomeSelection; isInSheet?: boolean }) {
  // Undefined until a value is chosen for the option in the colour's role; then neither the name
  // nor the details link is drawn, even if a swatch product ID is known.
  const color = selection.selectedOptions[selection.colorOptionId];
  const hasUpholstery = selection.optionsData.some(isUpholstery);
  // The details are a screen of their own, which cannot open above a sheet.
  const swatchProductId = !isInSheet && hasUpholstery && selection.variantDetails?.c_swatchProductID;
  // Having upholstery is not enough: materials that are still undefined, or an empty set of them,
  // give no filter link, so the sheet never opens without a choice.
  const hasFilter = hasUpholstery && Object.keys(selection.materialOptions ?? {}).length > 0;
  // One message at a time: a failure to load the variant outranks a missing choice, since choosing
  // again is no answer to it while it lasts.
  const error = selection.variantDataLoadingError
    ? string(keys.pdp.getVariantDataError)
    : selection.optionSelectionError?.[HOME_PRODUCT_SELECTION_ERROR_ID];

  // Without a filter link the title is centred across the row; with one it keeps to the left and
  // takes the remaining width. A failure of the linked products has its own message and retry
  // button, apart from the error below, so both can show together while the options already loaded
  // stay usable.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={[styles.title, !hasFilter && styles.centered]}>
          {!!color && <Text style={styles.color}>{capitalizeWords(color)}</Text>}
          {!!color && !!swatchProductId && <SwatchDetailsLink productId={swatchProductId} title={color} />}
        </View>
        {hasFilter && <MaterialFilterLink selection={selection} />}
      </View>
      {selection.linkedProductsFailed && (
        <>
          <AlertText style={[homeStyles.body, homeStyles.centered]}>{string(keys.errors.common)}</AlertText>
          <RetryButton onPress={() => void selection.retryLinkedProducts()} />
        </>
      )}
      {!!error && (
        <AlertText style={[homeStyles.body, homeStyles.centered, homeStyles.error]}>{error}</AlertText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  title: { flex: 1, alignItems: 'flex-start', gap: 6 },
  centered: { alignItems: 'center' },
  color: fontStyle('base'),
  detailsLink: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  detailsText: fontStyle('small', {
    fontSize: textSize.label,
    lineHeight: 16,
    textDecorationLine: 'underline',
  }),
  badge: { width: 12, height: 12 },
});
