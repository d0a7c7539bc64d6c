/*
 * Turns the page props into one model through usePDP and hands that model to everything it draws.
 * The chosen product, variant and colour decide the images, which go to PDPFrame together with the
 * content and footer. The option selectors sit in a separate modal beside the frame, with a footer
 * of their own, so both places read and change the same selection.
 */
import { useMemo } from 'react';
import { getProductImages } from '@/commerce/products/getProductImages';
import { OptionIDs } from '@/commerce/records/selection';
import { PDPFooterComponent } from './bars/PDPFooterComponent';
import { PersonalizationCta } from './bars/PersonalizationCta';
import { PDPContent } from './content/PDPContent';
import { RelatedProducts } from './content/RelatedProducts';
import { PDPFooterCta } from './footer/PDPFooterCta';
import { OptionSelectors } from './options/OptionSelectors';
import { SwatchesModal } from './options/SwatchesModal';
import { PDPFrame } from './PDPFrame';
import { pdpStyles } from './pdpStyles';
import type { PDPComponentProps } from './types';
import { type PDPModel, usePDP } from './usePDP';

/**
 * Drawn twice from the same model, once under the page and once in the swatches sheet. Both
 * buttons therefore share one handler and one isAddingToCart state; isInSheet only adds a
 * container style.
 */
function Footer({ page, isInSheet }: { page: PDPModel; isInSheet?: boolean }) {
  const { selection, bag, outOfStock, wishlist } = page;
  return (
    <PDPFooterCta
      {...selection}
      {...outOfStock}
      enableCustomizationCtaText
      isAddingToCart={bag.isAddingToCart}
      onClickCta={bag.handlePressAddToCart}
      onRefreshOriginalProduct={page.onRefreshOriginalProduct}
      wishlistIcon={wishlist.wishlistIcon}
      wishlistActionInProgress={wishlist.wishlistActionInProgress}
      handleClickWishlistCta={wishlist.handleClickWishlistCtaPDP}
      containerStyles={isInSheet && pdpStyles.footerInSheet}
    />
  );
}

/** The body of the standard product page. */
export function PDPComponent(props: PDPComponentProps) {
  const page = usePDP(props);
  const { selection, sheet, bag, heroCarouselPrioritizeImageType: leadingType } = page;
  const { selectedProduct, selectedVariant } = selection;
  const color = selection.selectedOptions?.[OptionIDs.colorname];
  // Stays undefined while no variant is selected or its full data has no entry. The snapSKU below
  // then falls back to the product's own value, as it does when the variant's value is empty.
  const variantRecord = selectedVariant && page.variants.variantsFullData[selectedVariant.id];
  // Keeps the same result across renders until one of the four inputs changes, so a render for
  // another reason, such as isAddingToCart flipping, does not hand PDPFrame new images.
  const images = useMemo(
    () => getProductImages(selectedProduct, selectedVariant, color, leadingType),
    [selectedProduct, selectedVariant, color, leadingType],
  );

  return (
    <>
      <PDPFrame
        page={page}
        images={images}
        snapSKU={variantRecord?.c_ARSnapLensSKU || selectedProduct.c_ARSnapLensSKU}
        footer={<Footer page={page} />}
        addedLine={bag.addedLine}
        farContent={
          <>
            <RelatedProducts
              originalProduct={page.originalProduct}
              selectedProduct={selectedProduct}
              fromAnimatedScreen={page.fromAnimatedScreen}
            />
            <PDPFooterComponent />
          </>
        }
      >
        <PDPContent page={page} />
      </PDPFrame>
      <SwatchesModal {...sheet} footer={<Footer page={page} isInSheet />}>
        <OptionSelectors page={page} />
        <PersonalizationCta
          selection={selection}
          askForSize={page.askForSize}
          closeSwatchModal={sheet.closeModal}
        />
      </SwatchesModal>
    </>
  );
}
