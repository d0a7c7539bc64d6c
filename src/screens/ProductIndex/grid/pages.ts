import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { PipCarouselImage } from '@/commerce/products/pipProduct';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { MAX_PRODUCTS_COUNT_LIMIT } from '@/commerce/requests/paging';
import type { CommerceDataSource } from '@/commerce/types';
import { BRAND_ASSOCIATED_REFINEMENT_ID } from '@/foundation/constants/refinements';

/** A product that is listed once per colour has one key for each. */
export const getProductKey = ({ pipOriginalProductId, id }: NormalizedProduct) => pipOriginalProductId ?? id;

export const isViewAllListing = ({ limit }: Pick<ProductIndex, 'limit'>) =>
  Number(limit) === MAX_PRODUCTS_COUNT_LIMIT;

export const emptyResult = ({ categoryId, refinements }: ProductQuery): ProductIndex => ({
  products: [],
  page: 1,
  hasNextPage: false,
  hasPrevPage: false,
  fullCategoryId: categoryId,
  selectedRefinements: { cgid: categoryId ? [categoryId] : [], c_isProductHide: ['false'], ...refinements },
});

/** Every listing is refined by its category and by visibility, and a brand's listing by that brand. */
export function isFiltersSelected({ selectedRefinements = {} }: ProductIndex): boolean {
  const filtersKeys = Object.keys(selectedRefinements);
  return filtersKeys.length > (filtersKeys.includes(BRAND_ASSOCIATED_REFINEMENT_ID) ? 3 : 2);
}

/** The next page is asked for as the backend understood the last one. */
export function newProductQuery(
  query: ProductQuery,
  shown: ProductIndex,
  { minRefinements, firstPage }: Pick<CommerceDataSource, 'minRefinements' | 'firstPage'>,
): ProductQuery {
  const { selectedSortingOption, selectedRefinements = {} } = shown;
  return {
    ...query,
    ...(selectedSortingOption && { sortBy: selectedSortingOption }),
    ...(Object.keys(selectedRefinements).length > minRefinements && { refinements: selectedRefinements }),
    page: firstPage + shown.page,
  };
}

/** A page repeats the look-ahead products of the one before it. */
export const appendPage = (shown: ProductIndex, next: ProductIndex): ProductIndex => ({
  ...next,
  products: uniqBy([...shown.products, ...next.products], getProductKey),
});

/** Gives a product without pictures the one of its search hit. */
export const getFilteredProducts = (products: NormalizedProduct[]): NormalizedProduct[] =>
  products.map((product) => {
    if (product.images.length > 0 || !product.pipFallbackImage) return product;
    const image: PipCarouselImage = { uri: product.pipFallbackImage, usePipFallbackImage: true };
    return { ...product, images: [image] };
  });

/** Holds back the last two or three products as a teaser, so that the grid ends on a full row. */
export function splitTeaser(listing: ProductIndex) {
  const { products, hasNextPage } = listing;
  const kept = products.length - (products.length % 2 === 0 ? 2 : 3);
  const end = hasNextPage && !isViewAllListing(listing) && kept > 0 ? kept : products.length;
  return { gridProducts: products.slice(0, end), paginationProducts: products.slice(end) };
}
