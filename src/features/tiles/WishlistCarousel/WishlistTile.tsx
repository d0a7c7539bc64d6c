import { Pressable, StyleSheet, Text, View } from 'react-native';
import { getGiftCardType } from '@/commerce/productLists/listItems';
import { getCustomerProductListItemImageURI } from '@/commerce/products/getCustomerProductListItemImageURI';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { BusyVeil } from '@/components/Loading/BusyVeil';
import { ProductItemPrices } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { TileBrand, TileTitle } from '@/features/tiles/Recommendations/tileParts';
import { imgQueryParams, qmDfRvSqLifImageQueryRatio } from '@/foundation/constants/images';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { useAppSelector } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { useWishlistItem, type WishlistItemOptions } from './useWishlistItem';

const WIDTH = 250;

export function WishlistTile(props: WishlistItemOptions) {
  const { item } = props;
  const { product } = item;
  const { isMoving, hasFailed, openItem, moveToBag } = useWishlistItem(props);
  const giftCards = useAppSelector((state) => getProductContentSelector(state)?.giftCards);

  const uri = product && getCustomerProductListItemImageURI(product, imgQueryParams.lifestyle);
  const isSoldByAdvisor = product?.c_whiteGloveRequired || product?.isHomeFurniture;

  return (
    <View role="group" aria-label={product?.title} style={styles.tile}>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.wishlistProductImage)}
        onPress={openItem}
      >
        <Image
          source={uri ? { uri } : assetsImages.imagePlaceholder2}
          contentFit="contain"
          style={styles.image}
        />
      </Pressable>
      <View style={styles.details}>
        {product && (
          <ProductItemPrices
            {...getGiftCardType(item)}
            price={product.price}
            maxPrice={product.price}
            customPrice={item.c_customPrice?.toString()}
            priceType={product.priceType}
            originalPrice={product.originalPrice}
            originalPriceMax={product.originalPriceMax}
            productGiftCardsContent={giftCards}
          />
        )}
        {product && <TileBrand product={product} />}
        {product && <TileTitle product={product} />}
        {hasFailed && (
          <View role="alert" style={styles.error}>
            <Image
              source={assetsImages.warning}
              contentFit="contain"
              tintColor={palette.textError}
              style={styles.warning}
            />
            <Text style={styles.errorText}>{string(keys.errors.common)}</Text>
          </View>
        )}
      </View>
      {!isSoldByAdvisor && (
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={string(keys.wishlist.addToBag)}
          accessibilityLabel={string(keys.accessibilityLabels.addToBag)}
          disabled={isMoving}
          handleOnPress={moveToBag}
        />
      )}
      {isMoving && <BusyVeil />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, width: WIDTH },
  image: {
    width: WIDTH,
    height: WIDTH * qmDfRvSqLifImageQueryRatio,
    backgroundColor: palette.imageBackground,
  },
  // Grows, so that the buttons of neighbouring tiles stand in one line.
  details: { flexGrow: 1, gap: 4, paddingTop: 14, paddingBottom: 16 },
  error: { marginTop: 4, flexDirection: 'row', alignItems: 'center', gap: 8 },
  warning: { width: 14, height: 14 },
  errorText: fontStyle('small', { flex: 1, color: palette.textError }),
});
