/*
 * Draws the head of the product description: brand, title, prices, status line and promotions, in
 * that order. What it shows comes from the selected product, with the original product filling in
 * for a missing brand or title.
 */
import { Text, View } from 'react-native';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPFrameModel } from '@/features/product/ProductPage/usePDPFrame';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';
import { BalancedText } from '@/platform/text/BalancedText';
import { PDPPromos } from './PDPPromos';
import { ProductPrices } from './ProductPrices';

export function TitleBlock({ page, status }: { page: PDPFrameModel; status?: string }) {
  const { originalProduct, selection, promosList } = page;
  const { selectedProduct, selectedVariant } = selection;
  // `||` also passes over an empty string. If both brands are empty, the `!!` below turns the
  // value into false, because React Native does not accept a bare string, even an empty one,
  // directly inside a `View`.
  const brand = selectedProduct.brand || originalProduct.brand;

  return (
    <View style={pdpStyles.topDescriptionContainer}>
      {!!brand && <Text style={pdpStyles.headerBrand}>{capitalizeWords(brand)}</Text>}
      <BalancedText role="heading" style={pdpStyles.headerTitle}>
        {capitalizeWords(selectedProduct.title || originalProduct.title)}
      </BalancedText>
      <ProductPrices
        productData={selectedProduct}
        selectedVariant={selectedVariant}
        containerStyles={pdpStyles.headerPrices}
      />
      {!!status && <Text style={pdpStyles.headerSubtitle}>{status}</Text>}
      <PDPPromos promos={promosList} />
    </View>
  );
}
