import { PRICE_REFINEMENT_ID } from '@/foundation/constants/refinements';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';

export interface UrlRefinements {
  urlQueryRefinementValuesArray: string[];
  /** Each value's attribute id. */
  urlQueryRefinementsObject: Record<string, string>;
}

function parsePriceQueryParams(...bounds: [min: string, max: string]): string | undefined {
  const amounts = bounds.map((text) => Math.trunc(Number(text.replaceAll(',', ''))));
  return amounts.every(Number.isFinite) ? `(${amounts.join('..')})` : undefined;
}

const formatUrlQueryRefinementValues = (joined: string) => joined.split('|').filter(Boolean);

/** The refinements that one parameter and its partner stand for. */
function readParameter(params: URLSearchParams, name: string, text: string) {
  if (name.startsWith('prefn')) {
    const values = formatUrlQueryRefinementValues(params.get(name.replace('prefn', 'prefv')) ?? '');
    return values.map((value) => ({ value, attribute: text }));
  }
  const max = name.startsWith('pmin') && text && params.get(name.replace('pmin', 'pmax'));
  const range = max && parsePriceQueryParams(text, max);
  return range ? [{ value: range, attribute: PRICE_REFINEMENT_ID }] : [];
}

function hasFilterPath(link: string, filter: string): boolean {
  const [path] = link.split(/[?#]/);
  return `${path}/`.includes(`/r/${filter}/`);
}

/**
 * The storefront refinements of the last link that opened the app. That link is never cleared, so it
 * counts only when it led to the given filter path. Rejects when the stored text is no URL.
 */
export async function parseUrlQueryParams(filter: string): Promise<UrlRefinements> {
  const link = await getStorageValue(AsyncStorageKeys.ActiveRouteURL);
  const params = link ? new URL(link).searchParams : undefined;
  const found =
    link && params && hasFilterPath(link, filter)
      ? [...params].flatMap(([name, text]) => readParameter(params, name, text))
      : [];

  return {
    urlQueryRefinementValuesArray: found.map(({ value }) => value),
    urlQueryRefinementsObject: Object.fromEntries(
      found.filter(({ attribute }) => attribute).map(({ value, attribute }) => [value, attribute]),
    ),
  };
}
