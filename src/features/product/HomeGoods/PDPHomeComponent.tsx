import { PDPNotify } from '@/features/product/Notify/PDPNotify';
import { TitleBlock } from '@/features/product/ProductPage/content/TitleBlock';
import { PDPFooterCta } from '@/features/product/ProductPage/footer/PDPFooterCta';
import { PDPFrame } from '@/features/product/ProductPage/PDPFrame';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { usePDPFrame } from '@/features/product/ProductPage/usePDPFrame';
import { LookProducts } from '@/features/tiles/Recommendations/LookProducts';
import { YmalCarousel } from '@/features/tiles/Recommendations/YmalCarousel';
import { Deferred } from '@/qvcomponents/Deferred';
import { PDPHomeOverallSwatchesGroups } from './options/PDPHomeOverallSwatchesGroups';
import { HomeAccordion } from './sections/HomeAccordion';
import { HomeServiceInfo } from './sections/HomeServiceInfo';
import { HomeStory } from './sections/HomeStory';
import { useHomeSelection } from './selection/useHomeSelection';
import { useHomeAddToBag } from './useHomeAddToBag';

/** The body of the product page for furniture, lighting and rugs. */
export function PDPHomeComponent(props: PDPComponentProps) {
  const { originalProduct } = props;
  const selection = useHomeSelection(props);
  const { selectedProduct, selectedVariant, selectedImages, variantDetails } = selection;
  const page = usePDPFrame(props, selection, variantDetails ? { [variantDetails.id]: variantDetails } : {});
  const { isAddingToCart, onClickCta, ...confirmation } = useHomeAddToBag(page, selection);
  const subject = {
    selectedProduct,
    selectedVariant,
    selectedImages,
    overrideColorOptionId: selection.colorOptionId,
  };
  // While the footer asks for an e-mail address, the page does not ask a second time.
  const offersNotice = selectedVariant && !selectedVariant.available && !page.outOfStock.outOfStockVariant;

  const footer = (
    <PDPFooterCta
      {...subject}
      {...page.outOfStock}
      {...page.wishlist}
      isHomeProductTemplate
      isNotShoppableViaApp={variantDetails?.c_whiteGloveRequired}
      updateProductMode={Boolean(props.editCartItemMode && props.editableCartItemID)}
      optionSelectionError={selection.optionSelectionError}
      isAddingToCart={isAddingToCart}
      disabled={selection.variantDataLoading}
      onClickCta={onClickCta}
      onRefreshOriginalProduct={props.onRefreshOriginalProduct}
    />
  );

  return (
    <PDPFrame {...confirmation} page={page} images={selectedImages} footer={footer}>
      <TitleBlock page={page} />
      <PDPHomeOverallSwatchesGroups selection={selection} />
      {offersNotice && <PDPNotify {...subject} setNotifyBoxOnLayout={page.scroll.setNotifyBoxOnLayout} />}
      <HomeServiceInfo kind={originalProduct} shipMethod={variantDetails?.c_vendorShipMethod} />
      <Deferred>
        <HomeStory product={selectedProduct} images={selectedImages} />
        <HomeAccordion originalProduct={originalProduct} selection={selection} />
        {page.lookProducts.length > 0 && <LookProducts lookProducts={page.lookProducts} />}
        <YmalCarousel {...page.ymal} />
      </Deferred>
    </PDPFrame>
  );
}
