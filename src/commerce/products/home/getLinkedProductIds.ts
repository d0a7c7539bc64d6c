import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';

/** An upholstered piece keeps some of its fabrics on the products that link to it. */
export function getLinkedProductIds(product: NormalizedProduct): string[] {
  if (!product.options?.some((option) => option.id.includes(OptionIDs.upholstery))) return [];
  const ownId = getMasterIdForPdp(product);
  // The links that the piece has itself all name it as their source.
  const ids = uniq(compact(product.links.map(({ sourceId }) => sourceId))).reverse();
  if (ids.every((linkedId) => linkedId === ownId)) return [];
  return ids.includes(ownId) ? ids : [ownId, ...ids];
}
