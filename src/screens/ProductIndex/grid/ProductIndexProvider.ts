import { searchSuccessAnalyticsEvent } from '@/analytics/events/listing';
import type { FirstPage } from '@/commerce/categories/askForListing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { DEFAULT_PIP_GRID_COUNT_LIMIT, PAGINATION_PRODUCTS_COUNT } from '@/commerce/requests/paging';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { isEqual } from '@/foundation/utils/isEqual';
import { doNothing } from '@/foundation/utils/noop';
import { createEmitter } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { GridRow } from '@/screens/ProductIndex/useGrids';
import { loadProductIndex } from './loadProductIndex';
import { appendPage, newProductQuery } from './pages';

// The first section asks for its products in two halves and ahead of the others, to fill the top first.
const FIRST_SECTION_CHUNK_SIZE = Math.ceil((DEFAULT_PIP_GRID_COUNT_LIMIT + PAGINATION_PRODUCTS_COUNT) / 2);
const LATER_SECTION_DELAY_MS = 750;
const MAX_VIEW_ALL_PAGES = 15;

export interface GridState {
  row: GridRow;
  /** Absent until the first page has loaded. */
  commerceData?: ProductIndex;
  failed?: boolean;
  isLoadingMore?: boolean;
  viewAllLoading?: boolean;
}

function reportSearch({ keyword, ...query }: ProductQuery, { total }: ProductIndex) {
  // A field that was cleared is still there, so going back to the plain search does not count again.
  const isPlain = !('sortBy' in query || 'refinements' in query);
  if (keyword && total && isPlain) searchSuccessAnalyticsEvent(keyword);
}

/**
 * The products of a listing's grids. They are kept outside the list, whose rows come and go as it scrolls.
 * A store serves one set of queries, so a late answer cannot reach the grids of a newer one.
 */
export class ProductIndexProvider {
  private grids: readonly GridState[];
  private category?: NormalizedCategory;
  private onLoaded: (row: GridRow, page: ProductIndex) => void = doNothing;
  private isRunning = false;
  private readonly changes = createEmitter<void>();

  /** Of the grids before, those that are still there stay until they have been read again. */
  constructor(
    readonly rows: readonly GridRow[],
    before: readonly GridState[] = [],
  ) {
    this.grids = rows.map((row) => {
      const held = before.find((grid) => isEqual(grid.row.query, row.query));
      return { row, commerceData: held?.commerceData };
    });
  }

  readonly subscribe = this.changes.subscribe;
  readonly getGrids = () => this.grids;

  /** Loads each grid's first page. Returns the function that stops all loading. */
  start(
    category: NormalizedCategory | undefined,
    onLoaded: (row: GridRow, page: ProductIndex) => void,
    takeFirstPage?: () => FirstPage | undefined,
  ) {
    this.category = category;
    this.onLoaded = onLoaded;
    this.isRunning = true;
    const timers = this.grids.flatMap(({ row, commerceData }) => {
      const load = () =>
        commerceData ? this.readGridAgain(row).catch(recordFailure) : this.loadData(row, takeFirstPage?.());
      if (row.type === 'grid-break' && row.gridIndex > 0) return setTimeout(load, LATER_SECTION_DELAY_MS);
      void load();
      return [];
    });
    return () => {
      this.isRunning = false;
      timers.forEach(clearTimeout);
    };
  }

  /** Asks again for the first pages that could not be loaded. */
  retry(): void {
    for (const { row } of this.grids.filter(({ failed }) => failed)) {
      this.update(row, { failed: false });
      void this.loadData(row);
    }
  }

  /** What is there stays until all of it has been read again. */
  async readAgain(): Promise<void> {
    await Promise.all(this.grids.map(({ row }) => this.readGridAgain(row)));
  }

  /** Appends the next page. When that fails it rejects and leaves the grid as it was. */
  async loadMore(row: GridRow): Promise<void> {
    const { commerceData, isLoadingMore } = this.find(row) ?? {};
    if (!commerceData || isLoadingMore) return;

    this.update(row, { isLoadingMore: true });
    try {
      this.update(row, { commerceData: await this.withNextPage(row, commerceData) });
    } finally {
      this.update(row, { isLoadingMore: false });
    }
  }

  /** Loads page after page, until the last, a failure, or the page after one that added nothing. */
  async loadAllRecursive(row: GridRow): Promise<void> {
    const count = () => this.find(row)?.commerceData?.products.length;
    this.update(row, { viewAllLoading: true });
    try {
      let hasStalled = false;
      for (let step = 0; step < MAX_VIEW_ALL_PAGES && this.isRunning; step++) {
        const before = count();
        await this.loadMore(row);
        if (hasStalled || !this.find(row)?.commerceData?.hasNextPage) break;
        hasStalled = count() === before;
      }
    } catch (error) {
      reportFailure(error);
    }
    this.update(row, { viewAllLoading: false });
  }

  private async withNextPage(row: GridRow, shown: ProductIndex): Promise<ProductIndex> {
    const query = newProductQuery(row.query, shown, commerceDataSource);
    return appendPage(shown, await loadProductIndex(query, this.category));
  }

  private async readGridAgain(row: GridRow): Promise<void> {
    const shown = this.find(row)?.commerceData;
    if (!shown) return;
    let fresh = await loadProductIndex(row.query, this.category);
    while (fresh.page < shown.page && fresh.hasNextPage) fresh = await this.withNextPage(row, fresh);
    // The shopper may have asked for more meanwhile.
    if (this.find(row)?.commerceData !== shown) return this.readGridAgain(row);
    this.update(row, { commerceData: fresh });
  }

  private async loadData(row: GridRow, early?: FirstPage) {
    const chunkSize = row.type === 'grid-break' && row.gridIndex === 0 ? FIRST_SECTION_CHUNK_SIZE : undefined;
    try {
      const page = await loadProductIndex(row.query, this.category, chunkSize, early);
      this.update(row, { commerceData: page });
      reportSearch(row.query, page);
      if (this.isRunning) this.onLoaded(row, page);
    } catch (error) {
      recordFailure(error);
      this.update(row, { failed: true });
    }
  }

  private find(row: GridRow) {
    return this.grids.find((grid) => grid.row === row);
  }

  private update(row: GridRow, change: Partial<GridState>) {
    this.grids = this.grids.map((grid) => (grid.row === row ? { ...grid, ...change } : grid));
    this.changes.emit();
  }
}
