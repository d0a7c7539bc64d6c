/*
 * Puts together the parts of a product page that are for reading: shipping, notices, related
 * products, the description, details and sharing. Its data comes from two sides, the product in
 * the props and shared content in the store, and each optional block is left out when its data is
 * missing. The related products navigate to their own pages, while the shipping and details rows
 * open modals.
 */
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { pdpAlsoAvailableInAnalyticsEvent } from '@/analytics/events/product';
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductDetailsBar } from '@/features/product/ProductPage/bars/ProductDetailsBar';
import { ShippingAndReturnBar } from '@/features/product/ProductPage/bars/ShippingAndReturnBar';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import { ShareButton } from '@/features/product/ProductPage/share/ShareButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { convertStrFromHTML, decodeHTMLEntities } from '@/foundation/utils/html';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getDefaultReturnDescriptionSelector, getProductContentSelector } from '@/state/selectors/product';

function AlsoAvailable({ products }: { products: NormalizedProduct[] }) {
  const navigator = useNavigator();

  const onPressAlsoAvailableLink = (product: NormalizedProduct) => {
    // Recorded before the navigation starts, and with the product being opened, not the one on the
    // page.
    pdpAlsoAvailableInAnalyticsEvent(product);
    void navigator.open(
      ...toProduct(product.id, {
        category: product.c_CategoryCode,
      }),
    );
  };

  // The brand is the link's text, but the id is the key, since two of the products may share a
  // brand.
  return (
    <View style={pdpStyles.availableContainer}>
      <Text style={pdpStyles.availableTitle}>{string(keys.pdp.alsoAvailable)}</Text>
      <View style={pdpStyles.availableLinksWrap}>
        {products.map((product) => (
          <Pressable
            key={product.id}
            role="link"
            hitSlop={HIT_SLOP}
            onPress={() => onPressAlsoAvailableLink(product)}
            style={({ pressed }) => [pdpStyles.availableLink, pressed && pdpStyles.availableLinkPressed]}
          >
            <Text style={pdpStyles.availableLinkText}>{product.brand}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

interface Props {
  selectedProduct: NormalizedProduct;
  /** The id to share: for a set, the set's. */
  productId: string;
  /**
   * An empty list hides the block with its heading. The memo compares by reference, so a new array
   * on each render of the parent would make this component render again each time.
   */
  alsoAvailableProducts: NormalizedProduct[];
}

/** What there is to read about a product, whatever is chosen. */
export const ProductInformation = memo(function ProductInformation(props: Props) {
  const { selectedProduct, productId, alsoAvailableProducts } = props;
  // The default covers a product that is flagged as in-store only but has no description: the
  // converter then still gets a string.
  const { c_isInStoreOnly, c_inStoreOnlyDescription = '', short_description } = selectedProduct;
  // The banner comes from the store and not from the product, so it does not change with the
  // selection.
  const { pdpBanner } = useAppSelector(getProductContentSelector);
  // This may not be loaded yet. The shipping row then gets undefined, and its modal reads the text
  // itself.
  const returnDescription = useAppSelector(getDefaultReturnDescriptionSelector);

  // The two product texts are treated differently: the in-store notice is converted from HTML,
  // while the short description only has its entities decoded. The info container stays in place
  // even when its three blocks are all absent.
  return (
    <>
      <ShippingAndReturnBar returnText={returnDescription?.c_body} />
      <View style={pdpStyles.pdpInfoContainer}>
        {c_isInStoreOnly && (
          <View style={pdpStyles.inStoreOnlyContainer}>
            <Text style={pdpStyles.inStoreOnlyText}>{convertStrFromHTML(c_inStoreOnlyDescription)}</Text>
          </View>
        )}
        {!!pdpBanner && (
          <View style={pdpStyles.fastShippingWrap}>
            <Text style={pdpStyles.fastShippingText}>{pdpBanner}</Text>
          </View>
        )}
        {alsoAvailableProducts.length > 0 && <AlsoAvailable products={alsoAvailableProducts} />}
      </View>
      {!!short_description && (
        <Text style={pdpStyles.productDescription}>{decodeHTMLEntities(short_description)}</Text>
      )}
      <ProductDetailsBar selectedProduct={selectedProduct} />
      <ShareButton productId={productId} />
    </>
  );
});
