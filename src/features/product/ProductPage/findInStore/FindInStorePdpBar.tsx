/*
 * Renders the store link of a product page with one line of note under it. The note is either the
 * personalization message or an optional stock word followed by the store's address or a general
 * pick-up text. The stock word comes from a query keyed by variant and store, so it appears only
 * once that pair has been answered.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { getPDPStoreAddress } from '@/commerce/address/normalizeAddress';
import { stockOf } from '@/commerce/products/stockOf';
import type { NormalizedStore } from '@/commerce/records/store';
import { Link } from '@/components/Link/Link';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { readStock } from '@/state/cart/shortage';

/** Whether the store has the variant; unknown until there is an answer for this very pair. */
const useStoreStock = (variantId?: string, storeId?: string): boolean | undefined =>
  useQuery({
    queryKey: ['storeStock', variantId, storeId],
    queryFn:
      variantId && storeId
        ? async () => Boolean(stockOf(await readStock(variantId, storeId), storeId))
        : skipToken,
  }).data;

interface Props {
  onPress: () => void;
  selectedVariantId?: string;
  /**
   * Takes the place of the whole store line, stock word included, even when a store is known.
   */
  selectedVariantPersonalized?: boolean;
  /** Options are chosen and a variant is selected. */
  showStoreAvailabilityInfo?: boolean;
  /** The shopper's pick-up store, or else the saved one. */
  storeData?: NormalizedStore;
  wrapperStyles?: StyleProp<ViewStyle>;
}

/** Leads to the store finder, and tells whether the shopper's store has the chosen variant. */
export const FindInStorePdpBar = memo(function FindInStorePdpBar({
  onPress,
  selectedVariantId,
  selectedVariantPersonalized,
  showStoreAvailabilityInfo,
  storeData,
  wrapperStyles,
}: Props) {
  // Has three states: true, false and undefined. Without a variant or a store the query is
  // skipped, and a first request that is pending or has failed leaves it undefined too, so the
  // test below is against undefined; a plain truth test would hide "Out of Stock".
  const isInStock = useStoreStock(selectedVariantId, storeData?.id);

  return (
    <Link
      icon={assetsImages.locationIcon}
      title={string(keys.quickShop.findInStore)}
      label={string(keys.accessibilityLabels.pdpFindInStore)}
      onPress={onPress}
      containerStyles={wrapperStyles}
    >
      {selectedVariantPersonalized && (
        <Text style={styles.note}>{string(keys.pdp.personalizedItemsNotAvailablePickUp)}</Text>
      )}
      {showStoreAvailabilityInfo && !selectedVariantPersonalized && (
        <Text numberOfLines={1} style={styles.note}>
          {isInStock !== undefined && (
            <Text style={isInStock && styles.inStock}>
              {string(isInStock ? keys.stores.inStock : keys.stores.outStock)}{' '}
            </Text>
          )}
          {storeData ? getPDPStoreAddress(storeData) : string(keys.stores.pickUpNear)}
        </Text>
      )}
    </Link>
  );
});

/**
 * The stock word is nested in the note and inherits its font and size, so inStock sets the color
 * alone. When sold out, the word keeps the note's color.
 */
const styles = StyleSheet.create({
  note: { fontFamily: fontText, fontSize: textSize.small, lineHeight: 14, color: palette.textSecondary },
  inStock: { color: palette.textSuccess },
});
