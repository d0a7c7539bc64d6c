/*
 * Holds the rules for refinement selections: what is offered, what is selected, how picks are
 * counted and what a press leads to. A selection maps a refinement id to its held values. The
 * functions only read it, and getNewQueryRefinements returns a new object for the caller to apply.
 */
import { sum } from 'es-toolkit/math/sum';
import { omit } from 'es-toolkit/object/omit';
import type {
  ProductIndexRefinement,
  RefinementValue,
  SelectedRefinements,
} from '@/commerce/records/listing';
import {
  BRAND_ASSOCIATED_REFINEMENT_ID,
  COLOR_MULESOFT_REFINEMENT_ID,
  COLOR_REFINEMENT_ID,
  DINNERWARE_COLLECTIONS_VALUE_ID,
  MY_BRANDS_REFINEMENT_ID,
  MY_STYLE_REFINEMENT_ID,
  PRICE_REFINEMENT_ID,
  SFCC_STYLE_REFINEMENT_ID,
  SHOP_BY_TYPE_REFINEMENT_ID,
} from '@/foundation/constants/refinements';

export const checkIsColorRefinement = (id: string) =>
  id === COLOR_REFINEMENT_ID || id === COLOR_MULESOFT_REFINEMENT_ID;

export const checkRefinementValueIsSelected = (value: string, id: string, selected: SelectedRefinements) =>
  selected[id]?.includes(value) ?? false;

export const getCountSelectedRefinementValues = (id: string, selected: SelectedRefinements) =>
  selected[id]?.length ?? 0;

/**
 * Other ids get the same array back and not a copy, so callers must not change the result in
 * place.
 */
export const filterRefinementValues = (id: string, values: RefinementValue[]) =>
  id === SHOP_BY_TYPE_REFINEMENT_ID
    ? values.filter(({ value }) => value !== DINNERWARE_COLLECTIONS_VALUE_ID)
    : values;

/** The refinements worth a group. One with a single value narrows nothing, so it shows only to be undone. */
export const filterRefinementsList = (refinements: ProductIndexRefinement[], selected: SelectedRefinements) =>
  refinements.filter(
    ({ id, values }) =>
      id !== MY_STYLE_REFINEMENT_ID &&
      id !== SFCC_STYLE_REFINEMENT_ID &&
      (values.length !== 1 || getCountSelectedRefinementValues(id, selected) > 0),
  );

/** The selection after a press on a value. */
export function getNewQueryRefinements(
  value: string,
  id: string,
  selected: SelectedRefinements,
): SelectedRefinements {
  const others = (selected[id] ?? []).filter((held) => held !== value);
  // Price holds one range at a time: with (0..50) held, a press on (50..100) leaves just
  // (50..100). Elsewhere the value joins the end, so S and then M gives S, M.
  const withValue = id === PRICE_REFINEMENT_ID ? [value] : [...others, value];
  const values = checkRefinementValueIsSelected(value, id, selected) ? others : withValue;

  // A press on a single brand, whether it adds or removes, also drops the shopper's own set of
  // brands.
  const base = id === BRAND_ASSOCIATED_REFINEMENT_ID ? omit(selected, [MY_BRANDS_REFINEMENT_ID]) : selected;
  // An emptied refinement loses its key, as code that tests for the key alone would take an empty
  // list for a selection.
  return values.length > 0 ? { ...base, [id]: values } : omit(base, [id]);
}

/** The shopper's styles and brands are each set as a whole, so each counts once. */
export const getSelectedRefinementsTotalCount = (selected: SelectedRefinements = {}) =>
  sum(
    Object.entries(selected).map(([id, values]) =>
      id === MY_STYLE_REFINEMENT_ID || id === MY_BRANDS_REFINEMENT_ID ? 1 : values.length,
    ),
  );
