/*
 * Collects the numbers used in the query, then joins each number's attribute and values.
 */
import type { RouteQuery } from '@/framework/router/types';

/** Turns the website's numbered pairs (`prefn1=c_color&prefv1=Blue|Navy`) into a listing's refinements. */
export function productQuery(query: RouteQuery): { refinements: Record<string, string[]> } {
  // Other keys yield nothing, and the set merges the two halves of a pair.
  const numbers = new Set(Object.keys(query).flatMap((key) => /^pref[nv](\d+)$/.exec(key)?.[1] ?? []));
  const refinements = new Map<string, string[]>();

  for (const number of numbers) {
    const attribute = query[`prefn${number}`];
    // Values without an attribute, such as a lone `prefv3`, are dropped.
    if (typeof attribute !== 'string') continue;
    const values = [query[`prefv${number}`]]
      .flat()
      .flatMap((text) => (typeof text === 'string' ? text.split('|') : []));
    // Several pairs may name one attribute, so values are added to the earlier ones.
    refinements.set(attribute, [...(refinements.get(attribute) ?? []), ...values]);
  }
  return { refinements: Object.fromEntries(refinements) };
}
