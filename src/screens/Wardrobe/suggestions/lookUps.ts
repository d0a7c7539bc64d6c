import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { requireRecommender } from '@/state/product/recommendations';

const { ALTERNATE10, LIFESTYLE } = ProductImageGroupsType;

export type CarouselProduct = NormalizedProduct & { imageForCarousel: ProductImage | undefined };

const fetchOrderable = (found: { id?: string }[]) =>
  commerceDataSource.fetchAvailableProducts(
    found.flatMap(({ id }) => id || []),
    { all_images: true },
  );

export async function getCompleteTheLookProducts({ c_lookProductIDs: ids }: NormalizedProduct) {
  return ids?.length ? fetchOrderable(await commerceDataSource.fetchProducts(ids)) : [];
}

export async function getYouMayAlsoLikeItems({ id, master }: NormalizedProduct) {
  return fetchOrderable(await requireRecommender().fetchRecommendedProducts('PDP', [master?.id || id]));
}

/** Only products that have been photographed for a carousel are shown in one. */
export const processDataForCarousels = (products: NormalizedProduct[]): CarouselProduct[] =>
  products.flatMap((product) => {
    const group = product.imageGroups?.[ALTERNATE10] ?? product.imageGroups?.[LIFESTYLE];
    return group ? [{ ...product, imageForCarousel: group[0] }] : [];
  });
