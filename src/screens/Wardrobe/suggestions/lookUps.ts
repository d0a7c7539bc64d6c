/*
 * Finds the products for the suggestion carousels and prepares them for display. Both look-ups end
 * in fetchOrderable, which takes the ids of what was found and asks for the available products
 * with all their images. Choosing the photo is a separate step, left to the carousels.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';

const { ALTERNATE10, LIFESTYLE } = ProductImageGroupsType;

export type CarouselProduct = NormalizedProduct & { imageForCarousel: ProductImage | undefined };

/**
 * Entries without an id are dropped here.
 */
const fetchOrderable = (found: { id?: string }[]) =>
  commerceDataSource.fetchAvailableProducts(
    found.flatMap(({ id }) => id || []),
    { all_images: true },
  );

export async function getCompleteTheLookProducts({ c_lookProductIDs: ids }: NormalizedProduct) {
  // Without ids there is no request.
  return ids?.length ? fetchOrderable(await commerceDataSource.fetchProducts(ids)) : [];
}

/** Nothing in a build without recommendations. */
export async function getYouMayAlsoLikeItems({ id, master }: NormalizedProduct) {
  if (!einsteinDataSource) return null;
  // A variant is looked up by its master, any other product by its own id.
  return fetchOrderable(await einsteinDataSource.fetchRecommendedProducts('PDP', [master?.id || id]));
}

/** Only products that have been photographed for a carousel are shown in one. */
export const processDataForCarousels = (products: NormalizedProduct[]): CarouselProduct[] =>
  products.flatMap((product) => {
    // The second group is used only when the first is absent, not when it is empty.
    const group = product.imageGroups?.[ALTERNATE10] ?? product.imageGroups?.[LIFESTYLE];
    return group ? [{ ...product, imageForCarousel: group[0] }] : [];
  });
