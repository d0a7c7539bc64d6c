import { Text, View } from 'react-native';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPModel } from '@/features/product/ProductPage/usePDP';
import { getProductStatusText } from './getProductStatusText';
import { PDPPromos } from './PDPPromos';
import { ProductPrices } from './ProductPrices';

export function TitleBlock({ page: { originalProduct, selection, promosList } }: { page: PDPModel }) {
  const { selectedProduct, selectedVariant } = selection;
  const brand = selectedProduct.brand || originalProduct.brand;
  const status = getProductStatusText(selectedProduct, originalProduct, selectedVariant);

  return (
    <View style={pdpStyles.topDescriptionContainer}>
      {!!brand && <Text style={pdpStyles.headerBrand}>{brand}</Text>}
      <Text role="heading" style={pdpStyles.headerTitle}>
        {selectedProduct.title || originalProduct.title}
      </Text>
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
