import { skipToken, useQuery } from '@tanstack/react-query';
import keyBy from 'lodash/keyBy';
import pickBy from 'lodash/pickBy';
import { useMemo, useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import { validateSddZipCode } from '@/commerce/delivery/sameDay';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { PDPZipCode } from '@/features/product/ProductPage/delivery/usePDPZipCode';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { identityOf } from '@/foundation/utils/identityOf';

export type VariantsFullData = Record<string, NormalizedProduct | undefined>;

/** Loads the full record of each chosen variant: only that says whether it can be delivered today. */
export function useVariantsFullData(
  selectedVariant: ProductVariant | undefined,
  { zipCode, updateZipCode }: PDPZipCode,
) {
  const [records, setRecords] = useState<Record<string, NormalizedProduct>>({});
  const [runningLoads, setRunningLoads] = useState(0);

  // What a record said of an earlier zip code must be neither shown nor sent with an add.
  const variantsFullData = useMemo<VariantsFullData>(
    () => pickBy(records, ({ c_zipCodeForSDDOrNDD: own }) => !own || !zipCode || own === zipCode),
    [records, zipCode],
  );

  const updateVariantsFullData = (loaded: NormalizedProduct[]) =>
    setRecords((held) => ({ ...held, ...keyBy(loaded, 'id') }));

  async function loadVariant(id: string) {
    const askedZipCode = zipCode && validateSddZipCode(zipCode) ? zipCode : undefined;
    const document = await commerceDataSource.rawFetchProduct(id, askedZipCode);
    const answeredZipCode = featureEnabled(Features.SDD) && document.c_zipCodeForSDDOrNDD;
    if (answeredZipCode && answeredZipCode !== askedZipCode) updateZipCode(answeredZipCode);
    updateVariantsFullData([productNormalizer(document)]);
    return document;
  }

  async function getVariantFullData(id: string) {
    setRunningLoads((count) => count + 1);
    try {
      return await loadVariant(id);
    } finally {
      setRunningLoads((count) => count - 1);
    }
  }

  // Not by id: a product that is loaded again brings new variants, which may have sold out since.
  const { isFetching } = useQuery({
    queryKey: ['variantRecord', selectedVariant && identityOf(selectedVariant)],
    queryFn: selectedVariant
      ? async () => {
          const document = await loadVariant(selectedVariant.id);
          BrazeAnalyticsSingleton.getInstance()?.pdpView(selectedVariant.id, document).catch(logError);
          return document;
        }
      : skipToken,
  });

  return {
    variantsFullData,
    variantDataIsFetching: runningLoads > 0 || isFetching,
    getVariantFullData,
    updateVariantsFullData,
    updateVariantFullData: (record: NormalizedProduct) => updateVariantsFullData([record]),
  };
}
