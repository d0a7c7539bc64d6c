import keyBy from 'lodash/keyBy';
import { useMemo, useRef, useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductVariant } from '@/commerce/records/product';
import type { ProductDocument } from '@/commerce/wire/product';
import { logError } from '@/foundation/errors/logError';
import { useLatest } from '@/platform/utils/useLatest';

/** Variant id to the variant's document. */
export type VariantsExtendedData = Record<string, ProductDocument | undefined>;

interface Choice {
  variant?: ProductVariant;
  /** While loading, `variant` is still the earlier choice. */
  status?: 'loading' | 'failed';
}

/** The chosen variant. A variant counts as chosen once its details are there: `known` already, or else read and kept. */
export function useVariantDetails(known: ProductDocument[] | undefined) {
  const [{ variant: chosenVariant, status }, setChoice] = useState<Choice>({});
  const [read, setRead] = useState<VariantsExtendedData>({});
  const variantsExtendedData = useMemo(() => ({ ...read, ...keyBy(known, 'id') }), [read, known]);
  const held = useLatest(variantsExtendedData);
  const latestChoice = useRef<ProductVariant>(undefined);

  function apply(variant: ProductVariant, document?: ProductDocument) {
    setChoice(document ? { variant } : { status: 'failed' });
    if (document) BrazeAnalyticsSingleton.getInstance()?.pdpView(variant.id, document).catch(logError);
  }

  async function fetchDetails(id: string) {
    const document = await commerceDataSource.rawFetchProduct(id);
    setRead((earlier) => ({ ...earlier, [id]: document }));
    return document;
  }

  /** Never rejects. */
  async function setSelectedVariant(variant?: ProductVariant) {
    latestChoice.current = variant;
    if (!variant) return setChoice({});
    if (held.current[variant.id]) return apply(variant, held.current[variant.id]);

    setChoice((earlier) => ({ ...earlier, status: 'loading' }));
    const document = await fetchDetails(variant.id).catch((error) => void logError(error));
    if (variant === latestChoice.current) apply(variant, document);
  }

  return {
    chosenVariant,
    variantsExtendedData,
    variantDataLoading: status === 'loading',
    variantDataLoadingError: status === 'failed',
    setSelectedVariant,
  };
}
