import keyBy from 'lodash/keyBy';
import { useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductVariant } from '@/commerce/records/product';
import type { ProductDocument } from '@/commerce/wire/product';
import { logError } from '@/foundation/errors/logError';
import { useLatestRequest } from '@/foundation/hooks/useLatestRequest';
import { useLatest } from '@/platform/utils/useLatest';

/** Variant id to the variant's document. */
export type VariantsExtendedData = Record<string, ProductDocument | undefined>;

interface Choice {
  variant?: ProductVariant;
  /** While loading, `variant` is still the earlier choice. */
  status?: 'loading' | 'failed';
}

/** The chosen variant. A variant counts as chosen once its details are there, and those are kept. */
export function useVariantDetails() {
  const [{ variant: selectedVariant, status }, setChoice] = useState<Choice>({});
  const [variantsExtendedData, setDocuments] = useState<VariantsExtendedData>({});
  const held = useLatest(variantsExtendedData);
  const latestRequest = useLatestRequest();

  const keepDetails = (documents: ProductDocument[]) =>
    setDocuments((kept) => ({ ...kept, ...keyBy(documents, 'id') }));

  function apply(variant: ProductVariant, document?: ProductDocument) {
    setChoice(document ? { variant } : { status: 'failed' });
    if (document) BrazeAnalyticsSingleton.getInstance()?.pdpView(variant.id, document).catch(logError);
  }

  async function fetchDetails(id: string) {
    const document = await commerceDataSource.rawFetchProduct(id);
    keepDetails([document]);
    return document;
  }

  /** Never rejects. */
  async function setSelectedVariant(variant?: ProductVariant) {
    latestRequest.drop();
    if (!variant) return setChoice({});
    if (held.current[variant.id]) return apply(variant, held.current[variant.id]);

    setChoice((earlier) => ({ ...earlier, status: 'loading' }));
    const request = fetchDetails(variant.id).catch((error) => void logError(error));
    latestRequest.follow(request, (document) => apply(variant, document));
    await request;
  }

  return {
    selectedVariant,
    variantsExtendedData,
    variantDataLoading: status === 'loading',
    variantDataLoadingError: status === 'failed',
    setSelectedVariant,
    keepDetails,
  };
}
