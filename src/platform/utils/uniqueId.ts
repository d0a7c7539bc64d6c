let latest = 0;

/** A name that nothing else in the app has until it quits. */
export const uniqueId = (prefix: string): string => `${prefix}${++latest}`;
