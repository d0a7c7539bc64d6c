/** What a listing needs to know before the data source's code has loaded. */
export const listingRules = {
  /** A listing carries its refinements into the next query only when it has more than this many. */
  minRefinements: 1,
  /** The number of a listing's first page in a query. */
  firstPage: 0,
};
