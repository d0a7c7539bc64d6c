/*
 * Lays out the main column of a product page from a single page model: title, options,
 * availability, personalization, total, delivery, store and reviews rows, then the reading matter.
 * A few conditions worked out before the markup decide which optional blocks appear, so that
 * blocks depending on the same state agree. The children receive slices of the model and change
 * the selection through its own callbacks.
 */
import { Text, View } from 'react-native';
import { checkSDDAvailabilityForPDP } from '@/commerce/delivery/sameDay';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import { PDPNotify } from '@/features/product/Notify/PDPNotify';
import { PersonalizationCta } from '@/features/product/ProductPage/bars/PersonalizationCta';
import { ReviewsSection } from '@/features/product/ProductPage/bars/ReviewsSection';
import { PDPSameNextDayDelivery } from '@/features/product/ProductPage/delivery/PDPSameNextDayDelivery';
import { FindInStoreRow } from '@/features/product/ProductPage/findInStore/FindInStoreRow';
import { OptionSelectors } from '@/features/product/ProductPage/options/OptionSelectors';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import {
  getMultiVariantTotal,
  isAllPersonalized,
  isSoldInQuantities,
} from '@/features/product/ProductPage/selection/selectionRules';
import type { Selection } from '@/features/product/ProductPage/types';
import type { PDPModel } from '@/features/product/ProductPage/usePDP';
import { SimilarItemsComponent } from '@/features/tiles/Recommendations/SimilarItemsComponent';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { Deferred } from '@/qvcomponents/Deferred';
import { getProductStatusText } from './getProductStatusText';
import { ProductInformation } from './ProductInformation';
import { useYmalPreferences } from './relatedLists';
import { TitleBlock } from './TitleBlock';

function TotalPrice({ selection }: { selection: Selection }) {
  // The total is a decimal object and not a number, hence greaterThan. At zero, as when no
  // quantity is chosen, the line is left out.
  const total = getMultiVariantTotal(selection);
  if (!total.greaterThan(0)) return null;

  return (
    <View style={pdpStyles.totalPriceBox}>
      <Text style={pdpStyles.totalPriceText}>
        {`${string(keys.pdp.total)}: ${getStringPrice({ value: total, currencyCode: defaultCurrency })}`}
      </Text>
    </View>
  );
}

/** What there is to choose and to know about the product. */
export function PDPContent({ page }: { page: PDPModel }) {
  const { originalProduct, selection, zip, askForSize } = page;
  const ymal = useYmalPreferences(page);
  // The selected product can differ from the original one, as with an item of a set. Reviews and
  // texts follow the selected product, while the shared id, the similar items and the store option
  // follow the original.
  const { selectedProduct, selectedVariant } = selection;
  const { masterZipCodeData } = zip;
  // Delivery needs a zip code that qualifies and at least something chosen that is not
  // personalized: once all of it is, the block goes, even for a zip code that qualifies.
  const showsDelivery = checkSDDAvailabilityForPDP(masterZipCodeData) && !isAllPersonalized(selection);
  // While the footer asks for an e-mail address, the page does not ask a second time.
  const showsUnavailable =
    selectedVariant &&
    !selectedVariant.available &&
    !isSoldInQuantities(selection) &&
    !page.outOfStock.outOfStockVariant;

  // showsUnavailable guards two separate blocks, the similar items above the personalization row
  // and the notify form below the total, so they come and go together. A chosen variant with
  // available false shows both on a product sold one at a time, and setting outOfStockVariant
  // hides both. The delivery block tests masterZipCodeData again because showsDelivery alone does
  // not tell the type checker that it is present. The actions container takes its own style only
  // when no delivery block precedes it; otherwise the style is false, which React Native ignores.
  return (
    <>
      <TitleBlock
        page={page}
        status={getProductStatusText(selectedProduct, originalProduct, selectedVariant)}
      />
      <OptionSelectors page={page} />
      {showsUnavailable && (
        <SimilarItemsComponent productId={getMasterIdForPdp(originalProduct)} ymal={ymal} />
      )}
      <PersonalizationCta selection={selection} askForSize={askForSize} />
      <TotalPrice selection={selection} />
      {showsUnavailable && (
        <PDPNotify
          selectedProduct={selectedProduct}
          selectedVariant={selectedVariant}
          setNotifyBoxOnLayout={page.scroll.setNotifyBoxOnLayout}
        />
      )}
      {showsDelivery && masterZipCodeData && (
        <PDPSameNextDayDelivery
          {...zip}
          {...page.variants}
          masterZipCodeData={masterZipCodeData}
          selectedVariant={selectedVariant}
          multiSelectedVariants={selection.multiSelectedVariants}
        />
      )}
      <View style={!showsDelivery && pdpStyles.pdpActionsContainer}>
        {originalProduct.c_displayFindInStoreOption && (
          <FindInStoreRow
            selection={selection}
            handlePressAddToCart={page.bag.handlePressAddToCart}
            askForSize={askForSize}
          />
        )}
        <ReviewsSection selectedProduct={selectedProduct} selectedVariant={selectedVariant} />
      </View>
      <Deferred>
        <ProductInformation
          selectedProduct={selectedProduct}
          productId={originalProduct.id}
          alsoAvailableProducts={page.alsoAvailableProducts}
        />
      </Deferred>
    </>
  );
}
