/*
 * Keeps a map of full product records by id. It is filled by a load when the chosen variant
 * changes, by direct calls to `getVariantFullData` and by records that callers already hold. A
 * valid zip code goes out with each load, and the answer may in turn change the page's zip code.
 * Records add up, and a newer one replaces that of the same id.
 */
import keyBy from 'lodash/keyBy';
import { useEffect, useEffectEvent, useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import { validateSddZipCode } from '@/commerce/delivery/sameDay';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { PDPZipCode } from '@/src/components/ProductPage/delivery/usePDPZipCode';

export type VariantsFullData = Record<string, NormalizedProduct | undefined>;

/** Loads the full record of each chosen variant: only that says whether it can be delivered today. */
export function useVariantsFullData(variantId: string | undefined, { zipCode, updateZipCode }: PDPZipCode) {
  const [variantsFullData, setVariantsFullData] = useState<VariantsFullData>({});
  // A count and not a flag: when one of two loads ends, 2 becomes 1 and data still counts as being
  // fetched.
  const [runningLoads, setRunningLoads] = useState(0);

  // Merging into the latest map keeps loads that end close together from losing each other's
  // records.
  const updateVariantsFullData = (records: NormalizedProduct[]) =>
    setVariantsFullData((held) => ({ ...held, ...keyBy(records, 'id') }));

  // Stores the normalized record but returns the raw document. It rejects when the load fails, so
  // a direct caller must handle that.
  async function getVariantFullData(id: string) {
    const askedZipCode = zipCode && validateSddZipCode(zipCode) ? zipCode : undefined;
    setRunningLoads((count) => count + 1);
    try {
      const document = await commerceDataSource.rawFetchProduct(id, askedZipCode);
      const answeredZipCode = featureEnabled(Features.SDD) && document.c_zipCodeForSDDOrNDD;
      // Skipped when the answer repeats the code that was sent. After a request without one, any
      // code in the answer counts as new.
      if (answeredZipCode && answeredZipCode !== askedZipCode) updateZipCode(answeredZipCode);
      updateVariantsFullData([productNormalizer(document)]);
      return document;
    } finally {
      setRunningLoads((count) => count - 1);
    }
  }

  // An effect event reads the latest zip code without depending on it, so a new zip code alone
  // does not load the variant again.
  const onSetSelectedVariant = useEffectEvent((id: string) =>
    getVariantFullData(id)
      .then((document) => BrazeAnalyticsSingleton.getInstance()?.pdpView(id, document))
      .catch(logError),
  );
  useEffect(() => {
    if (variantId) void onSetSelectedVariant(variantId);
  }, [variantId]);

  return {
    variantsFullData,
    variantDataIsFetching: runningLoads > 0,
    getVariantFullData,
    updateVariantsFullData,
    updateVariantFullData: (record: NormalizedProduct) => updateVariantsFullData([record]),
  };
}

export type VariantRecords = ReturnType<typeof useVariantsFullData>;
