/** A listing carries its refinements into the next query only when it has more than this many. */
export const MIN_REFINEMENTS = 1;
