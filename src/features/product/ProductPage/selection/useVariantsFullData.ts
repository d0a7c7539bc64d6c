import keyBy from 'lodash/keyBy';
import pickBy from 'lodash/pickBy';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import { validateSddZipCode } from '@/commerce/delivery/sameDay';
import { productNormalizer } from '@/commerce/normalizers/product/productNormalizer';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { PDPZipCode } from '@/features/product/ProductPage/delivery/usePDPZipCode';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { followRequest } from '@/foundation/utils/followRequest';

export type VariantsFullData = Record<string, NormalizedProduct | undefined>;

/** Loads the full record of each chosen variant: only that says whether it can be delivered today. */
export function useVariantsFullData(
  selectedVariant: ProductVariant | undefined,
  { zipCode, updateZipCode }: PDPZipCode,
) {
  const [records, setRecords] = useState<Record<string, NormalizedProduct>>({});
  const [runningLoads, setRunningLoads] = useState(0);
  // Not counted with the other loads, which would draw the whole page again as soon as it shows.
  const [answeredVariant, setAnsweredVariant] = useState<ProductVariant>();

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

  const onSetSelectedVariant = useEffectEvent((id: string) =>
    loadVariant(id)
      .then((document) => BrazeAnalyticsSingleton.getInstance()?.pdpView(id, document))
      .catch(logError),
  );
  // Not by id: a product that is loaded again brings new variants, which may have sold out since.
  useEffect(() => {
    if (!selectedVariant) return;
    return followRequest(onSetSelectedVariant(selectedVariant.id), () => setAnsweredVariant(selectedVariant));
  }, [selectedVariant]);

  return {
    variantsFullData,
    variantDataIsFetching:
      runningLoads > 0 || (selectedVariant !== undefined && selectedVariant !== answeredVariant),
    getVariantFullData,
    updateVariantsFullData,
    updateVariantFullData: (record: NormalizedProduct) => updateVariantsFullData([record]),
  };
}
