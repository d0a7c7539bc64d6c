/**
 * What a backend may send in place of a member's value. To add a kind, name it and give the other value here: the tests
 * then open every page with all members changed so, but for those that are needed.
 */
export const kinds: Record<string, (value: unknown, member: string) => unknown> = {
  'null for texts, numbers and switches': (value) => (typeof value === 'object' ? value : null),
  'null for records and lists': (value) => (typeof value === 'object' ? null : value),
  'empty lists': (value) => (Array.isArray(value) ? [] : value),
  'lists the other way round, with a null among them': (value) =>
    Array.isArray(value) ? [null, ...value].reverse() : value,
};

/** What a document is nothing without: what it is about, what that costs, and what was asked for. */
const NEEDED = [
  /[._](id|no|email)$|orderNo$/i,
  /(price|total|orderable|ats)$/,
  /\.(_v|count|data|hits|baskets|product_items|Results|ReviewStatistics)$/,
  /\/slas\/|\/product_lists.*\.type$/,
];

export const isNeeded = (member: string): boolean => NEEDED.some((pattern) => pattern.test(member));
