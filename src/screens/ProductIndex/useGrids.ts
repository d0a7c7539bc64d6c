/*
 * Builds the row list of a product listing: four fixed rows, then the grids that getGridRows picks
 * from the query, the category and the refinements. An empty result from getGridRows means that
 * the choice still waits for data, and useGrids uses that same answer to decide whether the
 * details matter at all.
 */
import { useMemo } from 'react';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery, RefinementValue } from '@/commerce/records/listing';
import { DEFAULT_PIP_GRID_COUNT_LIMIT } from '@/commerce/requests/paging';
import { isEmpty } from '@/platform/utils/isEmpty';

export type GridRow =
  | { type: 'grid'; id: 'single'; query: ProductQuery }
  | {
      type: 'grid-break';
      id: string;
      query: ProductQuery;
      refinementValue: RefinementValue;
      adjustOffsetGridTitle: boolean;
      /**
       * Position among the values that were kept, from 0.
       */
      gridIndex: number;
    };

export type ListingRow<Hero> =
  | { type: 'engagement-hero' | 'header' | 'placeholder'; id: string; hero?: Hero }
  | { type: 'filters-bar'; id: string }
  | GridRow;

interface Listing<Hero> {
  details?: Pick<ProductIndex, 'refinements'>;
  category?: Pick<NormalizedCategory, 'enableGridBreak' | 'gridBreakAttribute'>;
  query: ProductQuery;
  hero?: Hero;
}

/** One grid, or one for each value of the category's grid-break attribute until the shopper sorts or filters. */
function getGridRows({ details, category, query, hero }: Listing<unknown>): GridRow[] {
  const single: GridRow[] = [{ type: 'grid', id: 'single', query }];
  const attribute = category?.enableGridBreak && category.gridBreakAttribute;
  // While the category is unknown this is true as well, which is why the next line also asks for a
  // category before settling on the single grid.
  const isPlain = !attribute || Boolean(query.sortBy) || !isEmpty(query.refinements);
  if (query.keyword || (category && isPlain)) return single;

  const refinements = details?.refinements;
  if (!refinements) return [];
  if (isPlain) return single;

  // The prefixed id wins: for the attribute 'type', 'c_type' is tried before 'type'.
  const refinement =
    refinements.find(({ id }) => id === `c_${attribute}`) ?? refinements.find(({ id }) => id === attribute);
  const values = refinement?.values.filter(({ count }) => count !== 0);
  if (!refinement || !values?.length) return single;

  // Each grid's refinements replace those of the query, which loses nothing, since a query with
  // refinements of its own has already returned the single grid.
  return values.map((refinementValue, gridIndex) => ({
    type: 'grid-break',
    id: refinementValue.value,
    refinementValue,
    query: {
      ...query,
      limit: DEFAULT_PIP_GRID_COUNT_LIMIT,
      refinements: { [refinement.id]: [refinementValue.value] },
    },
    adjustOffsetGridTitle: gridIndex === 0 && !hero,
    gridIndex,
  }));
}

/** The rows of a listing's list: the fixed ones, then its product grids. */
export function useGrids<Hero>({ details, category, query, hero }: Listing<Hero>): ListingRow<Hero>[] {
  // They come later than the products. Where the grids don't depend on them, the rows stay as they are.
  const neededDetails = getGridRows({ category, query, hero }).length === 0 ? details : undefined;
  // The rows keep their identity only while the caller passes the same category, query and hero
  // objects.
  return useMemo(
    () => [
      { type: 'engagement-hero', id: 'engagement-hero', hero },
      { type: 'header', id: 'header', hero },
      { type: 'filters-bar', id: 'filters-bar' },
      { type: 'placeholder', id: 'placeholder', hero },
      ...getGridRows({ details: neededDetails, category, query, hero }),
    ],
    [neededDetails, category, query, hero],
  );
}
