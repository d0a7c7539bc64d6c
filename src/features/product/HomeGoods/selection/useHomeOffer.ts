/*
 * Loads the offer in two steps: first the linked products, then the details of all their variants.
 * The product's own offer is returned at once and is replaced when linked products arrive;
 * materials are added after the second step. Both queries are keyed by the identity of the object
 * they depend on, not by its content.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { getLinkedProductIds } from '@/commerce/products/home/getLinkedProductIds';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useKept } from '@/foundation/hooks/useKept';
import { identityOf } from '@/foundation/utils/identityOf';
import { mergeOffers, withMaterials } from './linkedProducts';

/** What there is to choose from: the product's own, and in time what the products that link to it add. */
export function useHomeOffer(product: NormalizedProduct) {
  const linkedIds = getLinkedProductIds(product);
  const linked = useQuery({
    // Not by id: a reload asks again, as a fabric may have sold out.
    queryKey: ['linkedProducts', identityOf(product)],
    queryFn: linkedIds.length > 0 ? () => commerceDataSource.fetchProducts(linkedIds) : skipToken,
  });
  const linkedProducts = useKept(linked.data);
  // An empty answer counts as none, so the product itself remains the source.
  const source = linkedProducts?.length ? linkedProducts : product;
  // `flat` turns a single product into a list of one and leaves a list as it is. The memo holds as
  // long as `source` is the same object.
  const offer = useMemo(() => mergeOffers([source].flat()), [source]);

  // Runs for linked products only. Without them `documents` has nothing to load, and
  // `materialOptions` stays undefined.
  const details = useQuery({
    queryKey: ['linkedVariants', identityOf(source)],
    queryFn:
      source === product
        ? skipToken
        : () => commerceDataSource.fetchHomePDPVariantsDetails(offer.productVariants.map(({ id }) => id)),
  });
  const documents = useKept(details.data);
  const described = useMemo(
    () => documents && withMaterials(offer.optionsData, documents),
    [offer, documents],
  );

  // Options are usable before their materials are known. A failure is reported only when no linked
  // products are held, so a failed reload doesn't discard a working offer.
  return {
    offer: { ...offer, optionsData: described?.optionsData ?? offer.optionsData },
    materialOptions: described?.materialOptions,
    documents,
    linkedProducts: linked.data,
    linkedProductsLoading: linked.isLoading,
    linkedProductsFailed: linked.isError && !linkedProducts,
    retryLinkedProducts: linked.refetch,
  };
}
