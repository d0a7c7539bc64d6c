import { skipToken, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import type { YmalPreferences } from '@/features/tiles/Recommendations/types';

export type PageSubject = Pick<PDPComponentProps, 'originalProduct' | 'fromAnimatedScreen'>;

const WITHOUT_PICTURES = {
  all_images: false,
  colorFilterEnabledParam: false,
  colorFilterPriceBooksEnabledParam: false,
};

const NOTHING: never[] = [];

/** The list that `fetchList` gives for some ids, of which there may be none. Until it `isShown`, its arrival draws nothing. */
const useListOf = <Item>(
  kind: string,
  ids: string[] = NOTHING,
  fetchList: (ids: string[]) => Promise<Item[]>,
  isShown = true,
) =>
  useQuery({
    queryKey: [kind, ids],
    queryFn: ids.length > 0 ? () => fetchList(ids) : skipToken,
    notifyOnChangeProps: isShown ? undefined : [],
  });

const fetchNamedPromos = async (ids: string[]) =>
  (await commerceDataSource.fetchProductPromos(ids)).filter(({ name }) => name);

/** The named promotions of a product. A set has those of its first member. */
export function useGetPDPPromos(product: NormalizedProduct) {
  const { promotions } = (product.type?.set && product.setProducts?.[0]) || product;
  const { data: promosList = NOTHING, isFetched } = useListOf('promotions', promotions, fetchNamedPromos);
  return { promosList, hasReceivedPromos: isFetched || !promotions?.length };
}

const fetchLook = (ids: string[]) => commerceDataSource.fetchAvailableProducts(ids);

export const useLookProducts = (lookProductIds?: string[], isShown?: boolean): NormalizedProduct[] =>
  useListOf('look', lookProductIds, fetchLook, isShown).data ?? NOTHING;

const getAlsoAvailableProducts = (ids: string[]) =>
  commerceDataSource.fetchProducts(ids, WITHOUT_PICTURES, ['availability']);

/** The products that are the same piece under other brands. */
export function useAlsoAvailableProducts(productIds?: string[]): NormalizedProduct[] {
  return useListOf('alsoAvailable', productIds, getAlsoAvailableProducts).data ?? NOTHING;
}

async function fetchRecommendations(masterIds: string[]): Promise<NormalizedProduct[]> {
  const recommended = (await einsteinDataSource?.fetchRecommendedProducts('PDP', masterIds)) ?? [];
  return recommended.length > 0 ? commerceDataSource.fetchProducts(recommended.map(({ id }) => id)) : [];
}

/** Recommendations that the page holds itself, for where it must leave those in the store alone. */
function useRecommendedProducts(
  masterId: string,
  skip: boolean,
  isShown?: boolean,
): NormalizedProduct[] | undefined {
  const { data } = useListOf('recommended', skip ? undefined : [masterId], fetchRecommendations, isShown);
  return data?.length ? data : undefined;
}

/** What "You May Also Like" shows. The products in the store are asked for by the page, which the carousel is far from. */
export function useYmalPreferences(
  { originalProduct, fromAnimatedScreen }: PageSubject,
  isShown?: boolean,
): YmalPreferences {
  const masterId = getMasterIdForPdp(originalProduct);
  const externalProducts = useRecommendedProducts(masterId, !fromAnimatedScreen, isShown);
  return useMemo(
    () => ({ productIds: [masterId], externalProducts, disableUpdatingProducts: true }),
    [masterId, externalProducts],
  );
}
