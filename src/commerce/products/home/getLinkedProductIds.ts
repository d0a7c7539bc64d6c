import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';

/** An upholstered piece keeps some of its fabrics on the products that link to it. */
export function getLinkedProductIds({ id, type, master, options, links }: NormalizedProduct): string[] {
  if (!options?.some((option) => option.id.includes(OptionIDs.upholstery))) return [];
  const ownId = (type?.variant && master?.id) || id;
  // The links that the piece has itself all name it as their source.
  const ids = uniq(compact(links.map(({ sourceId }) => sourceId))).reverse();
  if (ids.every((linkedId) => linkedId === ownId)) return [];
  return ids.includes(ownId) ? ids : [ownId, ...ids];
}
