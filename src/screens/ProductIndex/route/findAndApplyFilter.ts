/*
 * Turns a storefront filter path into refinements by comparing its pieces with the values the
 * details offer. Link parameters without a match are tried in a separate request and kept only if
 * products remain. `applyFilters` is then called once with the result.
 */
import { union } from 'es-toolkit/array/union';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductIndexRefinement, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import { recordFailure } from '@/platform/failures/recordFailure';
import { findRefinementId } from '@/screens/ProductIndex/provider/queryNormalizers';
import type { UrlRefinements } from './parseUrlQueryParams';

const parseMultipleFilters = (filter: string) => filter.split('_');

/**
 * "black-and-white" becomes "black & white".
 */
const toWords = (slug: string) => slug.replaceAll('-', ' ').replace(/\band\b/g, '&');

/** The value texts that a piece of a filter path may stand for. */
function deURLTheFilter(piece: string): string[] {
  // A slash separates alternatives. Otherwise the hyphen after a digit is put back, so "10-12"
  // becomes "10 12" and then "10-12" again.
  return piece.includes('/')
    ? piece.split('/').map(toWords)
    : [toWords(piece).replace(/(\d) (?=\w)/g, '$1-')];
}

const isCandidateFor = (value: string) => (candidate: string) =>
  (candidate === 'one pieces' ? 'one-pieces' : candidate).toLowerCase() === value.toLowerCase();

/**
 * `union` keeps a value from being listed twice when several pieces match it.
 */
const withValue = (map: SelectedRefinements, id: string, value: string) => ({
  ...map,
  [id]: union(map[id] ?? [], [value]),
});

/**
 * A failed request counts as no products, so the matched filters can still be applied.
 */
async function hasProducts(query: ProductQuery): Promise<boolean> {
  try {
    const { total = 0 } = await commerceDataSource.fetchProductIndexDetails(query);
    return total > 0;
  } catch (error) {
    recordFailure(error);
    return false;
  }
}

/** Applies a storefront filter path, and the refinement parameters that came with it. */
export async function findAndApplyFilter(
  { filter, refinedBy }: { filter: string; refinedBy: UrlRefinements },
  refinements: ProductIndexRefinement[],
  applyFilters: (refinements: SelectedRefinements) => void,
  query: ProductQuery,
): Promise<void> {
  // Keyed by value text, with the attribute as the entry's value.
  const unmatched = new Map(Object.entries(refinedBy.urlQueryRefinementsObject));
  const offered = refinements.flatMap(({ id, values }) => values.map(({ value }) => ({ id, value })));

  let matched: SelectedRefinements = {};
  for (const piece of parseMultipleFilters(filter)) {
    // The link's own values are candidates for each piece, so they are matched even when the path
    // does not name them.
    const candidates = union(deURLTheFilter(piece), refinedBy.urlQueryRefinementValuesArray);
    for (const { id, value } of offered) {
      for (const candidate of candidates.filter(isCandidateFor(value))) {
        matched = withValue(matched, id, value);
        unmatched.delete(candidate);
      }
    }
  }

  // The link may name values that the details do not list, such as its own price range.
  const combined = [...unmatched].reduce(
    (map, [value, attribute]) => withValue(map, findRefinementId(attribute, refinements), value),
    matched,
  );
  // The request is made only if something is left unmatched. If it finds nothing, all unmatched
  // values are dropped together.
  const keepsUnmatched = unmatched.size > 0 && (await hasProducts({ ...query, refinements: combined }));
  applyFilters(keepsUnmatched ? combined : matched);
}
