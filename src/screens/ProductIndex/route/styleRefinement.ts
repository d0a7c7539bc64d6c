/*
 * Replaces the style values in a listing query with the shopper's own preferences, translated into
 * refinement values. A query without the style key is returned as it is, and otherwise a copy is
 * made.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { omit } from 'es-toolkit/object/omit';
import type { ProductQuery } from '@/commerce/records/listing';
import { MY_STYLE_REFINEMENT_ID } from '@/foundation/constants/refinements';

/**
 * Looks for the key alone, so an empty list of styles still counts as a request.
 */
export const hasStyleRefinement = ({ refinements = {} }: ProductQuery) =>
  MY_STYLE_REFINEMENT_ID in refinements;

function toBackendStyles(preference: string): string[] {
  const child = /^(boys|girls)/.exec(preference)?.[0];
  if (!child) return [preference];
  const look = ['classic', 'casual'].find((name) => preference.includes(name));
  // `boys_classic` gives `kids_boys_classic`, while `boys_bold` gives an empty list, which
  // `flatMap` drops.
  return look ? [`kids_${child}_${look}`] : [];
}

export const normalizeStylePreferences = (preferences: readonly string[]) =>
  uniq(preferences.flatMap(toBackendStyles));

/** A route that asks for "style" means the shopper's own styles, whichever values it names. */
export function handleStyleRefinementQuery(
  routeQuery: ProductQuery,
  preferences: readonly string[] = [],
): ProductQuery {
  if (!hasStyleRefinement(routeQuery)) return routeQuery;
  const styles = normalizeStylePreferences(preferences);
  return {
    ...routeQuery,
    refinements:
      styles.length > 0
        ? { ...routeQuery.refinements, [MY_STYLE_REFINEMENT_ID]: styles }
        : omit(routeQuery.refinements ?? {}, [MY_STYLE_REFINEMENT_ID]),
  };
}
