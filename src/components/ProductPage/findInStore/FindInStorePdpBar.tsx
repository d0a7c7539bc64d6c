/*
 * Draws a pressable bar with a title and at most one note below it. A personalized variant gets
 * the note that pick-up is not available. Otherwise, once `showStoreAvailabilityInfo` is on, the
 * note joins the answer of `useStoreStock` with the store's address. The stock is asked for as
 * soon as both ids are known, even while no note shows it.
 */
import { memo } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { getPDPStoreAddress } from '@/commerce/address/normalizeAddress';
import type { NormalizedStore } from '@/commerce/records/store';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { useStoreStock } from './useStoreStock';

interface Props {
  /**
   * `memo` compares this by identity, so a handler made anew on each parent render redraws the bar
   * each time.
   */
  onPress: () => void;
  selectedVariantId?: string;
  /**
   * Wins over `showStoreAvailabilityInfo`: with both on, only the personalized note is drawn.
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
  // Has three states, and undefined must not be read as out of stock. True or false puts the
  // matching words before the address, while undefined leaves the address alone. Without a store
  // nothing is asked, and the general pick-up text takes the place of the address.
  const isInStock = useStoreStock(selectedVariantId, storeData?.id);

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.pdpFindInStore)}
      onPress={() => onPress()}
      style={[styles.row, wrapperStyles]}
    >
      <Image source={assetsImages.locationIcon} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <BrandText style={styles.title}>{string(keys.quickShop.findInStore)}</BrandText>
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
      </View>
      <Image source={assetsImages.arrowRight} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
});

/**
 * `inStock` sets only a colour, because a Text nested in another inherits the font and size of
 * `note`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 12, letterSpacing: 1, textTransform: 'uppercase' },
  note: { fontFamily: fontText, fontSize: 11, lineHeight: 14, color: palette.textSecondary },
  inStock: { color: palette.textSuccess },
  arrow: { width: 12, height: 12 },
});
