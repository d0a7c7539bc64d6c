import { queryOptions, useQueries, useQuery, useQueryClient } from '@tanstack/react-query';
import { compact } from 'es-toolkit/array/compact';
import { keyBy } from 'es-toolkit/array/keyBy';
import { useEffect } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import { validateSddZipCode } from '@/commerce/delivery/sameDay';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { PDPZipCode } from '@/features/product/ProductPage/delivery/usePDPZipCode';
import type { Selection } from '@/features/product/ProductPage/types';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { identityOf } from '@/foundation/utils/identityOf';
import { doNothing } from '@/foundation/utils/noop';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

export type VariantsFullData = Record<string, NormalizedProduct | undefined>;

/** The answers for a new zip code are held this long for the page to take them, which it does when it is next drawn. */
const HAND_OVER_MS = 10_000;

/** Loads the full record of each chosen variant: only that says whether it can be delivered today. */
export function useVariantsFullData(
  { selectedProduct, selectedVariant, multiSelectedVariants }: Selection,
  { zipCode, updateZipCode, masterZipCodeData, updateMasterZipCodeData }: PDPZipCode,
) {
  const client = useQueryClient();
  const inQuantities = masterZipCodeData?.c_displaySDDBlock ? multiSelectedVariants : [];
  const variantId = selectedVariant?.id;
  const idsInQuantities = compact(inQuantities.map(({ id, quantity }) => quantity && id));
  const ids = compact([variantId, ...idsInQuantities]);

  const recordQuery = (id: string, wantedZipCode?: string) =>
    queryOptions({
      // A product that is loaded again asks again, as the variant may have sold out since.
      queryKey: ['variantRecord', identityOf(selectedProduct), id, wantedZipCode],
      async queryFn() {
        const askedZipCode = wantedZipCode && validateSddZipCode(wantedZipCode) ? wantedZipCode : undefined;
        const document = await commerceDataSource.rawFetchProduct(id, askedZipCode);
        const answeredZipCode = featureEnabled(Features.SDD) && document.c_zipCodeForSDDOrNDD;
        if (answeredZipCode && answeredZipCode !== askedZipCode) updateZipCode(answeredZipCode);
        return document;
      },
    });
  // Most products have only this one. `useQueries` would draw the page once more for each choice, with nothing new.
  const chosen = useQuery({
    ...recordQuery(variantId ?? '', zipCode),
    select: productNormalizer,
    enabled: variantId !== undefined,
  });
  const others = useQueries({
    queries: idsInQuantities.map((id) => ({ ...recordQuery(id, zipCode), select: productNormalizer })),
  });
  const reads = [chosen, ...others];

  const reportView = useEffectEvent(async (id: string) => {
    const document = await client.ensureQueryData(recordQuery(id, zipCode));
    await BrazeAnalyticsSingleton.getInstance()?.pdpView(id, document);
  });
  useEffect(() => {
    if (variantId) reportView(variantId).catch(doNothing);
  }, [variantId]);

  function retry() {
    for (const read of reads) if (read.isError) void read.refetch();
  }

  return {
    variantsFullData: keyBy(compact(reads.map(({ data }) => data)), ({ id }) => id),
    variantDataIsFetching: reads.some(({ isFetching }) => isFetching),
    retryVariantData: reads.some(({ isError }) => isError) ? retry : undefined,
    /** Asks for what is chosen, or else for the product. Rejects when the backend refuses the zip code. */
    async changeZipCode(entered: string) {
      if (ids.length === 0) return updateMasterZipCodeData(entered);
      const [first] = await Promise.all(
        ids.map((id) => client.fetchQuery({ ...recordQuery(id, entered), gcTime: HAND_OVER_MS })),
      );
      updateZipCode(first?.c_zipCodeForSDDOrNDD || entered);
    },
  };
}
