/*
 * Turns a link's query parameters into a list of refinement values and a lookup from each value to
 * its attribute. Every key is read on its own: a `prefn` name fetches its `prefv` partner, a
 * `pmin` name its `pmax` partner, and other keys add nothing. Both results come from the same
 * pairs, so a value whose attribute is empty stays in the list but is left out of the lookup.
 */
import { PRICE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import type { RouteQuery } from '@/framework/router/types';

export interface UrlRefinements {
  urlQueryRefinementValuesArray: string[];
  /** Each value's attribute id. */
  urlQueryRefinementsObject: Record<string, string>;
}

function parsePriceQueryParams(...bounds: [min: string, max: string]): string | undefined {
  // Commas go first because `Number('1,000')` is NaN. Decimals are cut, not rounded: 12.99 and
  // 50.5 give `(12..50)`.
  const amounts = bounds.map((text) => Math.trunc(Number(text.replaceAll(',', ''))));
  return amounts.every(Number.isFinite) ? `(${amounts.join('..')})` : undefined;
}

const formatUrlQueryRefinementValues = (joined: string) => joined.split('|').filter(Boolean);

/** The refinements that one parameter and its partner stand for. */
function readParameter(query: RouteQuery, name: string) {
  const textOf = (partner: string) => (typeof query[partner] === 'string' ? query[partner] : '');
  const text = textOf(name);
  if (name.startsWith('prefn')) {
    const values = formatUrlQueryRefinementValues(textOf(name.replace('prefn', 'prefv')));
    return values.map((value) => ({ value, attribute: text }));
  }
  const max = name.startsWith('pmin') && text && textOf(name.replace('pmin', 'pmax'));
  const range = max && parsePriceQueryParams(text, max);
  return range ? [{ value: range, attribute: PRICE_REFINEMENT_ID }] : [];
}

/** The storefront refinements in a route's query. */
export function parseUrlQueryParams(query: RouteQuery): UrlRefinements {
  const found = Object.keys(query).flatMap((name) => readParameter(query, name));
  return {
    urlQueryRefinementValuesArray: found.map(({ value }) => value),
    urlQueryRefinementsObject: Object.fromEntries(
      found.filter(({ attribute }) => attribute).map(({ value, attribute }) => [value, attribute]),
    ),
  };
}
