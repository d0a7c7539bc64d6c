import { useMemo, useState } from 'react';
import { getProductImages } from '@/commerce/products/getProductImages';
import type { ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPModel } from '@/features/product/ProductPage/usePDP';
import { CustomCarousel } from './CustomCarousel';
import { PaginationType } from './types';

interface Props {
  page: PDPModel;
  handlePlayVideo: (video: ProductImage) => void;
  onIntroEnd: () => void;
}

/** The pictures of the chosen colour, without those that failed to load. */
export function PDPHero({ page, handlePlayVideo, onIntroEnd }: Props) {
  const { selectedProduct, selectedVariant, selectedOptions } = page.selection;
  const leadingType = page.heroCarouselPrioritizeImageType;
  const color = selectedOptions?.[OptionIDs.colorname];
  const variantRecord = selectedVariant && page.variants.variantsFullData[selectedVariant.id];
  const [brokenUris, setBrokenUris] = useState<string[]>([]);
  const runOnErrorLoadImage = (uri: string) => setBrokenUris((known) => [...known, uri]);

  const items = useMemo(
    () =>
      getProductImages(selectedProduct, selectedVariant, color, leadingType).filter(
        ({ uri }) => !brokenUris.includes(uri.replace(/\?.*/, '')),
      ),
    [selectedProduct, selectedVariant, color, leadingType, brokenUris],
  );

  return (
    <CustomCarousel
      items={items}
      carouseLayout={page.pdpHeroCarouseLayout}
      height={page.heroHeight}
      paginationType={PaginationType.Dots}
      productData={selectedProduct}
      snapSKU={variantRecord?.c_ARSnapLensSKU || selectedProduct.c_ARSnapLensSKU}
      removeErrorPhotograph={runOnErrorLoadImage}
      handlePlayVideo={handlePlayVideo}
      onLoadEnd={page.onImagesLoaded}
      onIntroEnd={onIntroEnd}
      // The picture that flew in shows until the hero has its own.
      styleContainer={page.fromAnimatedScreen && pdpStyles.seeThrough}
    />
  );
}
