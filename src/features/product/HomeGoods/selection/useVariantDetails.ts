/*
 * Tracks the variant the shopper asks for and holds it back until its document is at hand. A pick
 * goes into `choice`; if the merged map lacks its id, the query reads the document into `read`,
 * which completes the map and lets the chosen variant move on. Once a wanted variant has its
 * document, an effect reports the view to Braze.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { keyBy } from 'es-toolkit/array/keyBy';
import { useEffect, useId, useMemo, useState } from 'react';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductVariant } from '@/commerce/records/product';
import type { ProductDocument } from '@/commerce/wire/product';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

/** Variant id to the variant's document. */
export type VariantsExtendedData = Record<string, ProductDocument | undefined>;

interface Choice {
  wanted?: ProductVariant;
  /** What was chosen until then, and is while the wanted one loads. */
  before?: ProductVariant;
}

/** The chosen variant. A variant counts as chosen once its details are there: `known` already, or else read and kept. */
export function useVariantDetails(known: ProductDocument[] | undefined) {
  const pageId = useId();
  const [choice, setChoice] = useState<Choice>({});
  const [read, setRead] = useState<VariantsExtendedData>({});
  // `known` is spread last, so the caller's document wins over one read here for the same id.
  const variantsExtendedData = useMemo(
    () => ({ ...read, ...keyBy(known ?? [], ({ id }) => id) }),
    [read, known],
  );

  const { wanted, before } = choice;
  const wantedId = wanted?.id;
  const document = wantedId === undefined ? undefined : variantsExtendedData[wantedId];
  const isMissing = wantedId !== undefined && !document;
  // The query serves for its status alone: the document goes into `read`, and the cached value is
  // null. `pageId` keeps the key to this page; a null cached by another page would look like
  // success while the document is still absent here, and loading would not end.
  const { isError, refetch } = useQuery({
    queryKey: ['variantDetails', pageId, wantedId],
    queryFn: isMissing
      ? async () => {
          const answer = await commerceDataSource.rawFetchProduct(wantedId);
          setRead((earlier) => ({ ...earlier, [wantedId]: answer }));
          return null;
        }
      : skipToken,
  });
  const hasFailed = isMissing && isError;
  const isLoading = isMissing && !isError;
  // After a failed read there is no document, so this is undefined rather than the variant chosen
  // before.
  const chosenVariant = isLoading ? before : document && wanted;

  const isThere = document !== undefined;
  const report = useEffectEvent(() => {
    if (wanted && document)
      BrazeAnalyticsSingleton.getInstance()?.pdpView(wanted.id, document).catch(recordFailure);
  });
  // `choice` is a new object after each pick, so picking the same variant again reports again,
  // while a replaced document for it does not.
  useEffect(() => {
    if (choice.wanted && isThere) report();
  }, [choice, isThere]);

  /** Never rejects. */
  async function setSelectedVariant(variant?: ProductVariant) {
    // Picking B and then C while A is shown keeps A in `before` both times, since `chosenVariant`
    // stays A during loading.
    setChoice({ wanted: variant, before: chosenVariant });
    // The same id leaves the query key as it was, so a retry has to be asked for by hand.
    if (hasFailed && variant?.id === wantedId) await refetch();
  }

  return {
    chosenVariant,
    variantsExtendedData,
    variantDataLoading: isLoading,
    variantDataLoadingError: hasFailed,
    setSelectedVariant,
  };
}
