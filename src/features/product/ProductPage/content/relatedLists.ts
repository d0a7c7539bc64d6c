import { commerceDataSource } from '@/commerce/dataSource';
import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useFetched } from './useFetched';

const WITHOUT_PICTURES = {
  all_images: false,
  colorFilterEnabledParam: false,
  colorFilterPriceBooksEnabledParam: false,
};

const fetchNamedPromos = async (ids: string[]) =>
  (await commerceDataSource.fetchProductPromos(ids)).filter(({ name }) => name);

/** The named promotions of a product. A set has those of its first member. */
export function useGetPDPPromos(product: NormalizedProduct) {
  const { promotions } = (product.type?.set && product.setProducts?.[0]) || product;
  const { list: promosList, hasSettled: hasReceivedPromos } = useFetched(promotions, fetchNamedPromos);
  return { promosList, hasReceivedPromos };
}

export function useLookProducts(lookProductIds?: string[]): NormalizedProduct[] {
  return useFetched(lookProductIds, (ids) => commerceDataSource.fetchAvailableProducts(ids)).list;
}

const getAlsoAvailableProducts = (ids: string[]) =>
  commerceDataSource.fetchProducts(ids, WITHOUT_PICTURES, ['availability']);

/** The same piece under other brands. */
export function useAlsoAvailableProducts(productIds?: string[]): NormalizedProduct[] {
  return useFetched(productIds, getAlsoAvailableProducts).list;
}

async function fetchRecommendations(masterIds: string[]): Promise<NormalizedProduct[]> {
  const recommended = (await einsteinDataSource?.fetchRecommendedProducts('PDP', masterIds)) ?? [];
  return recommended.length > 0 ? commerceDataSource.fetchProducts(recommended.map(({ id }) => id)) : [];
}

/** Recommendations that the page holds itself, for where it must leave those in the store alone. */
export function useRecommendedProducts(masterId: string, skip: boolean): NormalizedProduct[] | undefined {
  const { list: products } = useFetched(skip ? undefined : [masterId], (ids) =>
    fetchRecommendations(ids).catch(() => []),
  );
  return products.length > 0 ? products : undefined;
}
