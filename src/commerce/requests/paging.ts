/** The page size of a listing that names none. */
export const DEFAULT_PRODUCTS_COUNT_LIMIT = 30;

/** Products asked for beyond the page, to show below the view-more control. */
export const PAGINATION_PRODUCTS_COUNT = 3;

/** The page size of a view-all listing, which has no look-ahead. */
export const MAX_PRODUCTS_COUNT_LIMIT = 200;

/** The page size of each section of a listing that is split by one refinement. */
export const DEFAULT_PIP_GRID_COUNT_LIMIT = 12;

export const GRID_NUMBER_OF_COLUMNS = 2;
