import { pickBy } from 'es-toolkit/object/pickBy';
import type { ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import type { ProductSearchHitDocument, ProductSearchResult } from '@/commerce/wire/search';

export type ListingQuery = ProductQuery<QueryRefinements>;

export interface SplitHit extends ProductSearchHitDocument {
  pipColorValueQuery?: string;
  pipOriginalProductId?: string;
}

export interface SplitSearchResult extends ProductSearchResult {
  hits: SplitHit[];
}

const CARRIED_FIELDS = new Set(['limit', 'nextCursor', 'prevCursor', 'page', 'keyword', 'sortBy']);

export function withoutHiddenProducts(query: ListingQuery): ListingQuery {
  return { ...query, refinements: { ...query.refinements, c_isProductHide: ['false'] } };
}

/** The listing that a category stands for, with the shopper's paging, sorting and filters laid over it. */
export function mergeAlternativeQuery(query: ListingQuery, alternative: ListingQuery): ListingQuery {
  const chosen = query.refinements ?? {};
  const isChosen = (id: string) => {
    const values = chosen[id];
    return Array.isArray(values) && values.length > 0;
  };
  const presets = Object.entries(alternative.refinements ?? {}).filter(
    ([id]) => !isChosen(id) && !isChosen(`c_${id}`),
  );
  return {
    ...alternative,
    ...pickBy(query, (_, field) => CARRIED_FIELDS.has(field)),
    refinements: { ...chosen, ...Object.fromEntries(presets) },
  };
}

/** The category that decides which pictures the listed products lead with. */
export function listedCategoryId({ categoryId, refinements }: ListingQuery): string | undefined {
  const refined = refinements?.cgid;
  if (Array.isArray(refined)) return refined[0];
  return typeof refined === 'string' ? refined : categoryId;
}

function splitHit(hit: ProductSearchHitDocument): SplitHit {
  const [productId = '', color] = hit.product_id.split('_');
  if (color === undefined) return hit;
  return { ...hit, product_id: productId, pipColorValueQuery: color, pipOriginalProductId: hit.product_id };
}

/** A product that is listed once per colour comes as hits with ids of the form "product_colour". */
export function normalizeProductIndexResponse(answer: ProductSearchResult): SplitSearchResult {
  return { ...answer, hits: answer.hits?.map(splitHit) ?? [] };
}
