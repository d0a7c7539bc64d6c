/** What people type by hand: the site's settings and texts, the categories' attributes, stories, and the sizes of a sofa. */
const TYPED = /\/content\/:id|\/cms\/|\/engagement\/|\/categories\/.*\.c_|c_dimensionData\./;

/** What holds the rest of such a document, or decides how it is shown. A page would have nothing else of it to look at. */
const FRAME = new RegExp(
  `[.](${[
    ...['c_body', 'c_jsonBody', 'giftcards', 'giftCardAmounts', 'klarna', 'searchRedirects'],
    ...['shop', 'Shop-Tab-Content', 'instances', 'Location-Label'],
    ...['message', 'inbox', 'tab', 'slotId', 'path', 'category', 'sort', 'refinements', 'attributes'],
    ...['private_type', 'private_blocks', 'content', 'contents', 'items', 'story'],
  ].join('|')})$`,
);

const whereTyped =
  (change: (value: unknown) => unknown) =>
  (value: unknown, member: string): unknown =>
    TYPED.test(member) && !FRAME.test(member) ? change(value) : value;

function mistype(value: unknown): unknown {
  if (Array.isArray(value)) return ['odd', 5, {}, [], ...value];
  if (typeof value === 'string') return 5;
  if (typeof value === 'number') return String(value);
  return typeof value === 'object' && value ? 'odd' : value;
}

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
  'records where people type a text, a number or a switch': whereTyped((value) =>
    typeof value === 'object' ? value : { odd: value },
  ),
  'numbers where they type a text, texts for numbers and records, and odd entries in lists':
    whereTyped(mistype),
};

/** What a document is nothing without: what it is about, what that costs, and what was asked for. */
const NEEDED = [
  /[._](id|no|email)$|orderNo$/i,
  /(price|total|orderable|ats)$/,
  /\.(_v|count|data|hits|baskets|product_items|Results|ReviewStatistics)$/,
  /\/slas\/|\/product_lists.*\.type$/,
];

export const isNeeded = (member: string): boolean => NEEDED.some((pattern) => pattern.test(member));
