/*
 * Flattens a listing into keyed rows that a single list can render. What stands above the grids
 * comes from the listing's fixed rows, and each grid's state becomes a heading, product rows with
 * stories among them and a pagination row, or a ghost, failure or empty row in their place.
 * Product rows are built first and stories are spliced in afterwards, because a story names its
 * place by row index.
 */
import type { EngagementMessage } from '@/commerce/records/engagement';
import type { ProductIndex, SelectedRefinements } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { GRID_NUMBER_OF_COLUMNS } from '@/commerce/requests/paging';
import { getElementsByNumberGroup } from '@/foundation/utils/lists';
import { isEmpty } from '@/platform/utils/isEmpty';
import type { GridState } from '@/screens/ProductIndex/grid/ProductIndexProvider';
import { getProductKey, isFiltersSelected, splitTeaser } from '@/screens/ProductIndex/grid/pages';
import type { ListingRow } from '@/screens/ProductIndex/useGrids';
import { makeEngagementInsert } from './stories';

/** One row of the listing's single, flat list. */
export type ListItem = { key: string } & (
  | { type: 'engagement-hero' | 'story'; message: EngagementMessage }
  | { type: 'header' }
  | { type: 'filters-bar'; refinements: SelectedRefinements }
  | { type: 'ghost'; isGridBreakLayout: boolean }
  | { type: 'title'; title: string }
  | { type: 'products'; left: NormalizedProduct; right?: NormalizedProduct; productRow: number }
  | { type: 'no-result'; canReset: boolean }
  | { type: 'failure' }
  | {
      type: 'pagination';
      grid: GridState;
      productIndexData: ProductIndex;
      paginationProducts: NormalizedProduct[];
      /**
       * Counts the products in the grid's rows, without `paginationProducts`.
       */
      displayedCount: number;
    }
);

/** What stands above the grids. Without a hero the header never moves, so the list leaves it out. */
export function getFixedItems(
  rows: readonly ListingRow<EngagementMessage>[],
  refinements: SelectedRefinements = {},
): ListItem[] {
  return rows.flatMap((row): ListItem | never[] => {
    const { type, id: key } = row;
    // A hero message without a story counts as no hero, since `Story` would render nothing for it.
    const hero = 'hero' in row && row.hero?.content?.story ? row.hero : undefined;
    if (type === 'engagement-hero' && hero) return { type, key, message: hero };
    if (type === 'header' && hero) return { type, key };
    if (type === 'filters-bar' && !isEmpty(refinements)) return { type, key, refinements };
    return [];
  });
}

function getProductItems(
  gridKey: string,
  products: NormalizedProduct[],
  inserts: Record<number, EngagementMessage>,
) {
  const items = getElementsByNumberGroup(products, GRID_NUMBER_OF_COLUMNS).flatMap(
    (pair, productRow): ListItem | never[] => {
      // An odd count leaves `right` undefined in the last row. The row's key is made from its
      // products' keys, so a row whose pair changes gets a new key.
      const [left, right] = pair;
      return left
        ? { type: 'products', key: `${gridKey}:${pair.map(getProductKey)}`, left, right, productRow }
        : [];
    },
  );
  // Rows come in ascending order, and each counts the stories above it.
  for (const [row, message] of Object.entries(inserts)) {
    // Object keys that are whole numbers are listed in ascending order, whatever order they were
    // added in. With three product rows and stories for 1 and 3, the first makes the list four
    // long and the second lands after the second pair. A row equal to the length goes last, and a
    // higher one is skipped.
    if (Number(row) <= items.length)
      items.splice(Number(row), 0, { type: 'story', key: `${gridKey}:${row}`, message });
  }
  return items;
}

export function getGridItems(grid: GridState, stories: readonly EngagementMessage[]): ListItem[] {
  const { row, commerceData, failed } = grid;
  // The row's id is in every key, so that several grids can share one list without their keys
  // clashing.
  const key = (part: string) => `grid:${row.id}:${part}`;
  const title = row.type === 'grid-break' ? row.refinementValue.title : '';
  const heading: ListItem[] = title ? [{ type: 'title', key: key('title'), title }] : [];
  // Comes before the check for data, or a failed grid that has none would look as if it were still
  // loading.
  if (failed) return [...heading, { type: 'failure', key: key('failure') }];
  if (!commerceData)
    return [{ type: 'ghost', key: key('ghost'), isGridBreakLayout: row.type === 'grid-break' }];

  const canReset = isFiltersSelected(commerceData);
  if (commerceData.products.length === 0) {
    // An empty grid keeps its heading only when there are filters to reset.
    return [...(canReset ? heading : []), { type: 'no-result', key: key('empty'), canReset }];
  }

  // The products held back for the teaser get no row of their own. Of 33 with a further page, 30
  // go into rows and 3 travel with the pagination item.
  const { gridProducts, paginationProducts } = splitTeaser(commerceData);
  return [
    ...heading,
    ...getProductItems(key('row'), gridProducts, makeEngagementInsert(stories, commerceData.fullCategoryId)),
    {
      type: 'pagination',
      key: key('pagination'),
      grid,
      productIndexData: commerceData,
      paginationProducts,
      displayedCount: gridProducts.length,
    },
  ];
}

/** Stands in for the grids until the category and its details tell which there are. */
export const getUnknownGridItem = (failed: boolean): ListItem =>
  failed
    ? { type: 'failure', key: 'no-grid' }
    : { type: 'ghost', key: 'grid:single:ghost', isGridBreakLayout: false };
