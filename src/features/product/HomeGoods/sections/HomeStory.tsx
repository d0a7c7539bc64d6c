/*
 * Places a product's short description, with an optional subheading, between two pictures picked
 * from the images it is given. The pictures are drawn even when there is no description.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import { HomeProductImage } from '@/features/product/ProductPage/hero/HomeProductImage';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { decodeHTMLEntities } from '@/foundation/utils/html';

/** The short description between two pictures of the selection. */
export function HomeStory({ product, images }: { product: NormalizedProduct; images: ProductImage[] }) {
  // The subheading sits inside the description's block, so a product with only `c_subhead` shows
  // neither.
  const { c_subhead, short_description } = product;

  // An image is recognised by its address containing the view type, and the first match wins.
  const picture = (viewType: string) => {
    const image = images.find(({ uri }) => uri.includes(viewType));
    // With no match, `HomeProductImage` still renders and gets undefined. The address as key makes
    // React mount a new component when the selection changes the picture, so no state carries over
    // from the old one.
    return <HomeProductImage key={image?.uri} imageData={image} />;
  };

  return (
    <>
      {picture(ProductImageGroupsType.ALTERNATE10)}
      {!!short_description && (
        <View style={styles.story}>
          {!!c_subhead && (
            <Text role="heading" style={[homeStyles.capitals, homeStyles.centered]}>
              {c_subhead}
            </Text>
          )}
          <Text style={[pdpStyles.productDescription, styles.description]}>
            {decodeHTMLEntities(short_description)}
          </Text>
        </View>
      )}
      {picture(ProductImageGroupsType.LIFESTYLE)}
    </>
  );
}

const styles = StyleSheet.create({
  story: { gap: 14, paddingVertical: 40 },
  description: { paddingVertical: 0, textAlign: 'center' },
});
