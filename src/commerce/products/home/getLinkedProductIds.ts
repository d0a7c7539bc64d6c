import { compact } from 'es-toolkit/array/compact';
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';

/** An upholstered piece keeps some of its fabrics on the products that link to it. */
export function getLinkedProductIds({ id, type, master, options, links }: NormalizedProduct): string[] {
  if (!options?.some((option) => option.id.includes(OptionIDs.upholstery))) return [];
  const ownId = type?.variant ? master?.id : id;
  const ids = compact(links.map(({ sourceId }) => sourceId));
  return ids.length === 1 && ids[0] === ownId ? [] : ids.reverse();
}
