/*
 * Builds the accordion of a home product's page: dimensions, details and shipping, in that order,
 * each present only if it has content. Facts come from the chosen variant's details once they are
 * loaded and from the selected product until then. The shipping text is fetched through hooks in
 * the component and handed to the plain function that assembles the items, which therefore calls
 * no hooks itself.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet } from 'react-native';
import { pdpDetailsTabsOpenAnalyticsEvent } from '@/analytics/events/product';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';
import { AccordionComponent, type AccordionItem } from '@/components/Accordion/AccordionComponent';
import { isUpholstery } from '@/features/product/HomeGoods/selection/linkedProducts';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import { useReturnText } from '@/features/product/ProductPage/bars/useReturnText';
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { useAppSelector } from '@/state/hooks';
import { getReturnDescriptionSelector } from '@/state/selectors/product';
import { DetailsContent } from './DetailsContent';
import { DimensionsContent } from './DimensionsContent';
import { ShippingContent } from './ShippingContent';

interface Props {
  /**
   * Decides the category flags and the shipping override, whereas the texts come from `selection`.
   */
  originalProduct: NormalizedProduct;
  selection: HomeSelection;
}

/** The product's own shipping text, or else the shop's. */
function useShippingText(overrideAssetId?: string): string | undefined {
  // `||` rather than `??`, so an empty override id also falls back to the shop's text.
  const assetId = overrideAssetId || DEFAULT_RETURN_DESCRIPTION_ASSET_ID;
  const asset = useAppSelector(getReturnDescriptionSelector)[assetId];
  return useReturnText(asset?.c_body, assetId).data;
}

function getAccordionItemsData(
  { originalProduct, selection }: Props,
  shippingText?: string,
): AccordionItem[] {
  // `selectedProduct` is there from the start; `selectedVariant` and `variantDetails` may be
  // undefined.
  const { selectedProduct, selectedVariant, variantDetails } = selection;
  // The source is swapped as a whole: once variant details exist, a description missing there is
  // not filled in from the product. The empty default lets the length check below work when there
  // are no dimensions.
  const { c_dimensionData = [], imageGroups, description } = variantDetails ?? selectedProduct;
  // Both conditions count: an upholstery option on a product that isn't furniture doesn't bring
  // the care introduction.
  const isUpholstered = originalProduct.isHomeFurniture && selection.optionsData.some(isUpholstery);

  // An item whose condition fails leaves false, undefined or an empty string in the list, and
  // `compact` removes it. The shipping item is shown while variant details are still loading and
  // goes away if they then say that white glove delivery is required.
  return compact([
    c_dimensionData.length > 0 && {
      title: string(keys.pdp.dimensions),
      renderDetailText: (
        <DimensionsContent
          dimensionsData={c_dimensionData}
          productImageGroups={imageGroups}
          selectedOptions={selectedVariant && selection.selectedOptions}
        />
      ),
    },
    description && {
      title: string(keys.pdp.details),
      renderDetailText: (
        <DetailsContent
          productId={getMasterIdForPdp(selectedProduct)}
          productDescription={description}
          productCare={selectedProduct.c_productCare}
          showCareIntro={isUpholstered || originalProduct.isHomeRugs}
        />
      ),
    },
    shippingText &&
      !variantDetails?.c_whiteGloveRequired && {
        title: string(keys.pdp.shippingAndDelivery),
        renderDetailText: <ShippingContent description={shippingText} />,
      },
  ]);
}

export function HomeAccordion(props: Props) {
  const shippingText = useShippingText(props.originalProduct.c_shippingReturnsOverrideAssetID);
  return (
    <AccordionComponent
      items={getAccordionItemsData(props, shippingText)}
      paddingHorizontal={20}
      contentStyle={styles.content}
      handleChangeAccordionState={(isOpen, { title }) => {
        // Reported on opening only, so closing a section sends no event.
        if (isOpen) pdpDetailsTabsOpenAnalyticsEvent(title, props.selection.selectedProduct);
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
});
