/*
 * Builds the product page body for home goods around one selection. The selection hook runs first;
 * its product, variant and images feed the page frame, and the add-to-bag hook then takes the
 * frame model, the selection and the state of the swatch sheet. The option groups on the page and
 * in the sheet get the same selection object, and one function draws the footer for both, so a
 * choice, an error or a busy state reads alike in either place.
 */
import type { ViewStyle } from 'react-native';
import { PDPNotify } from '@/features/product/Notify/PDPNotify';
import { useLookProducts, useYmalPreferences } from '@/features/product/ProductPage/content/relatedLists';
import { TitleBlock } from '@/features/product/ProductPage/content/TitleBlock';
import { PDPFooterCta } from '@/features/product/ProductPage/footer/PDPFooterCta';
import { SwatchesModal, useSwatchesModal } from '@/features/product/ProductPage/options/SwatchesModal';
import { PDPFrame } from '@/features/product/ProductPage/PDPFrame';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { type PDPFrameModel, usePDPFrame } from '@/features/product/ProductPage/usePDPFrame';
import { LookProducts } from '@/features/tiles/Recommendations/LookProducts';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { keys, string } from '@/foundation/i18n/i18n';
import { Deferred } from '@/qvcomponents/Deferred';
import { PDPHomeOverallSwatchesGroups } from './options/PDPHomeOverallSwatchesGroups';
import { HomeAccordion } from './sections/HomeAccordion';
import { HomeServiceInfo } from './sections/HomeServiceInfo';
import { HomeStory } from './sections/HomeStory';
import { useHomeSelection } from './selection/useHomeSelection';
import { useHomeAddToBag } from './useHomeAddToBag';

/**
 * Kept apart from the page body so that its hooks run when the frame mounts the far content, not
 * as part of the body's own render.
 */
function RelatedHomeGoods({ page }: { page: PDPFrameModel }) {
  // The look follows the selected product, which can differ from the one the page was opened with
  // once a linked product's variant is chosen.
  const lookProducts = useLookProducts(page.selection.selectedProduct.c_lookProductIDs);
  return (
    <>
      {lookProducts.length > 0 && <LookProducts lookProducts={lookProducts} />}
      <YmalCarousel {...useYmalPreferences(page)} recommenderKey="PDP" />
    </>
  );
}

/** The body of the product page for furniture, lighting and rugs. */
export function PDPHomeComponent(props: PDPComponentProps) {
  const { originalProduct } = props;
  const selection = useHomeSelection(props);
  const { selectedProduct, selectedVariant, selectedImages, variantDetails } = selection;
  // The frame takes a map of details by variant ID. Here it holds one entry at most, and it is
  // empty until the details of the chosen variant are there.
  const page = usePDPFrame(props, selection, variantDetails ? { [variantDetails.id]: variantDetails } : {});
  const sheet = useSwatchesModal();
  const bag = useHomeAddToBag(page, selection, sheet);
  // Shared by the footer and the notice, so that both speak of the same variant. The colour option
  // is passed on because in home goods another option, such as upholstery, can play that role.
  const subject = {
    selectedProduct,
    selectedVariant,
    selectedImages,
    overrideColorOptionId: selection.colorOptionId,
  };
  // While the footer asks for an e-mail address, the page does not ask a second time.
  const offersNotice = selectedVariant && !selectedVariant.available && !page.outOfStock.outOfStockVariant;

  // Called twice, with extra styles for the sheet. The order of props matters:
  // wishlistActionInProgress must come after the wishlist spread, or the spread would overwrite it
  // and the heart could be pressed while a variant loads. Update mode needs both editCartItemMode
  // and editableCartItemID.
  const renderFooter = (containerStyles?: ViewStyle) => (
    <PDPFooterCta
      {...subject}
      {...page.outOfStock}
      {...page.wishlist}
      isHomeProductTemplate
      isNotShoppableViaApp={variantDetails?.c_whiteGloveRequired}
      updateProductMode={Boolean(props.editCartItemMode && props.editableCartItemID)}
      optionSelectionError={selection.optionSelectionError}
      isAddingToCart={bag.isAddingToCart}
      disabled={selection.variantDataLoading}
      // Until the chosen variant has loaded, the heart is still the one before's.
      wishlistActionInProgress={page.wishlist.wishlistActionInProgress || selection.variantDataLoading}
      onClickCta={bag.onClickCta}
      onRefreshOriginalProduct={props.onRefreshOriginalProduct}
      containerStyles={containerStyles}
    />
  );

  return (
    <>
      <PDPFrame
        page={page}
        images={selectedImages}
        footer={renderFooter()}
        addedLine={bag.addedLine}
        farContent={<RelatedHomeGoods page={page} />}
      >
        <TitleBlock page={page} />
        <PDPHomeOverallSwatchesGroups selection={selection} />
        {offersNotice && <PDPNotify {...subject} setNotifyBoxOnLayout={page.scroll.setNotifyBoxOnLayout} />}
        <HomeServiceInfo kind={originalProduct} shipMethod={variantDetails?.c_vendorShipMethod} />
        <Deferred>
          <HomeStory product={selectedProduct} images={selectedImages} />
          <HomeAccordion originalProduct={originalProduct} selection={selection} />
        </Deferred>
      </PDPFrame>
      <SwatchesModal
        {...sheet}
        accessibilityLabel={string(keys.pdp.selectColor)}
        footer={renderFooter(pdpStyles.footerInSheet)}
      >
        <PDPHomeOverallSwatchesGroups selection={selection} isInSheet />
      </SwatchesModal>
    </>
  );
}
