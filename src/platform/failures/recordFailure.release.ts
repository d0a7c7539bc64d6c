/**
 * Drops the error; giving undefined lets it serve as a catch handler.
 */
export const recordFailure = (_error: unknown): undefined => undefined;
