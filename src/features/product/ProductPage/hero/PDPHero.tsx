/*
 * Connects the product page's model to the carousel and leaves out pictures that failed to load. A
 * failure reported by the carousel adds to a list in state, which shortens the items passed back
 * down; a restored connection empties that list, so the pictures are tried again.
 */
import { memo, useMemo, useState } from 'react';
import type { ProductImage } from '@/commerce/records/product';
import { pdpStyles } from '@/features/product/ProductPage/pdpStyles';
import type { PDPFrameModel } from '@/features/product/ProductPage/usePDPFrame';
import { useReconnection } from '@/platform/network/useReconnection';
import { CustomCarousel } from './CustomCarousel';
import { PaginationType } from './types';

interface Props {
  page: PDPFrameModel;
  images: ProductImage[];
  snapSKU?: string;
  handlePlayVideo: (video: ProductImage) => void;
  onIntroEnd: () => void;
}

/** The pictures of the selection, without those that cannot be loaded for now. */
export const PDPHero = memo(function PDPHero({ page, images, ...carousel }: Props) {
  // Addresses without their query, as the carousel reports them.
  const [brokenUris, setBrokenUris] = useState<string[]>([]);
  useReconnection(brokenUris.length > 0, () => setBrokenUris([]));
  // Builds on the latest list, as several pictures can fail before the next render.
  const runOnErrorLoadImage = (uri: string) => setBrokenUris((known) => [...known, uri]);
  // The query is cut here too, or no address would match. Memoising keeps the carousel from
  // splitting an unchanged list again.
  const items = useMemo(
    () => images.filter(({ uri }) => !brokenUris.includes(uri.replace(/\?.*/, ''))),
    [images, brokenUris],
  );

  return (
    <CustomCarousel
      {...carousel}
      items={items}
      carouseLayout={page.pdpHeroCarouseLayout}
      height={page.heroHeight}
      paginationType={PaginationType.Dots}
      productData={page.selection.selectedProduct}
      removeErrorPhotograph={runOnErrorLoadImage}
      onLoadEnd={page.onImagesLoaded}
      // The picture that flew in shows until the hero has its own.
      styleContainer={page.fromAnimatedScreen && pdpStyles.seeThrough}
    />
  );
});
