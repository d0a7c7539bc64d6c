/** The one empty list that selectors fall back on, so that "still nothing" redraws nothing. */
export const NO_ITEMS: never[] = [];
Object.freeze(NO_ITEMS);
