/*
 * Draws a pressable row with the product's picture, a title and a share icon, and hands a press
 * over to handleShare. The customer's id and the result of useHasLeft are read by hooks while
 * rendering, since hooks cannot be called from the press handler, which then passes on the values
 * of the latest render.
 */
import { Pressable, StyleSheet } from 'react-native';
import { getSelectedProductLifestyleImage } from '@/commerce/products/getSelectedProductLifestyleImage';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { handleShare } from '@/features/product/ProductPage/share/handleShare';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

interface Props {
  product: NormalizedProduct;
  variant?: ProductVariant;
  /**
   * Has a say in the row's picture alone; it is not passed to handleShare.
   */
  defaultColor?: string;
}

/** A row that shares the product in the signed-in customer's name. */
export function ShareThisProductCTA({ product, variant, defaultColor }: Props) {
  const customerID = useAppSelector(getCustomerId);
  const hasMovedOn = useHasLeft();

  // isPDP is fixed to true, so the share is treated as one from the product page wherever the row
  // is placed. The label is set on the Pressable, so the row is announced as one button.
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.shareThisProduct)}
      onPress={() => handleShare({ product, variant, isPDP: true, customerID, hasMovedOn })}
      style={styles.row}
    >
      <Image
        source={getSelectedProductLifestyleImage(product, variant, defaultColor)}
        style={styles.picture}
      />
      <BrandText style={styles.title}>{string(keys.pdp.shareThisProduct)}</BrandText>
      <Image source={assetsImages.shareIcon} contentFit="contain" style={styles.icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 20,
    paddingRight: 36,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderLight,
  },
  picture: { width: 26, height: 32 },
  title: { flex: 1, fontSize: 12, letterSpacing: 1, textTransform: 'uppercase' },
  icon: { width: 15, height: 15 },
});
