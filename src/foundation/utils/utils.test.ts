/*
 * Checks the small text, list, URL and layout helpers together, mostly at their edges: missing
 * values, zero, null, and characters with a meaning in patterns or addresses.
 */
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { capitalizeWords } from './capitalizeWords';
import { isEmptyObj, isObjectKeysEmpty, removeEmptyKeys } from './emptiness';
import { getCenterPosition } from './getCenterPosition';
import { convertStrFromHTML, decodeHTMLEntities, getStrBetweenHTMLTags } from './html';
import { isOdd, setKeyExtractor } from './lists';
import { getUrlQueryParam, getUrlsParams } from './url';

it.each([
  ['/return?result=a%20b+c&x=1', 'a b c'],
  ['/return?result=1&result=2', '1'],
  ['/return#done?result=1', '1'],
  ['/return?result=100%', '100%'],
  ['/return?result', ''],
  ['/return?result=&x=1', ''],
  ['/return?results=1', null],
  ['/return?Result=1', null],
  ['/return#result=1', null],
])('reads "result" from %s', (url, value) => {
  expect(getUrlQueryParam('result', url)).toBe(value);
});

it('writes and reads awkward query parameters', () => {
  expect(getUrlsParams({ q: 'a b&c', page: 2 })).toBe('q=a%20b%26c&page=2');
  // The name is escaped before it goes into the pattern; otherwise [0] would be a character class
  // and match "ids0".
  expect(getUrlQueryParam('ids[0]', '/?ids[0]=7')).toBe('7');
});

it('turns HTML fragments into text', () => {
  expect(convertStrFromHTML('<ul><li>One</li><li>Two</li></ul>')).toBe('One#Two#');
  // Closing li tags turn into "#" first, so only the other three tags become the replacement.
  expect(convertStrFromHTML('<b>One</b><li>Two</li>', '|')).toBe('|One||Two#');
  expect(getStrBetweenHTMLTags('<ul><li>A</li><li>B</li></ul>', 'li')).toEqual(['A#', 'B#']);
  // The dot in the pattern stops at a line break, so an element over two lines is not found.
  expect(getStrBetweenHTMLTags('<li>A\nB</li>', 'li')).toBeUndefined();
  expect(decodeHTMLEntities('Tom &amp; Jerry&#39;s caf&eacute; &#x41;')).toBe("Tom & Jerry's café A");
});

it('tells the three kinds of emptiness apart', () => {
  const record = { a: 'x', b: '', c: 0, d: true, e: null, f: [], g: {}, h: [1] };
  expect(removeEmptyKeys(record)).toStrictEqual({ a: 'x', h: [1] });
  // The keys are deleted from a copy, so the record that was passed in keeps its own.
  expect(record).toHaveProperty('b');
  // The last two are false because an empty text and null are no objects, not because something is
  // filled in.
  expect([{ a: '', b: null, c: [] }, {}, { a: 0 }, { a: false }, '', null].map(isObjectKeysEmpty)).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
  // An array owns a "length" property, which counts here although it is not enumerable.
  expect([{}, []].map(isEmptyObj)).toEqual([true, false]);
});

it('keys list items by a path, or else by their index', () => {
  // A null id falls back to the index, and so does a missing "line", since each step wraps its
  // value in Object and cannot throw.
  expect([{ line: { id: 'a' } }, { line: { id: null } }, {}].map(setKeyExtractor('line.id'))).toEqual([
    'a',
    '1',
    '2',
  ]);
});

it('counts negative and fractional remainders as odd', () => {
  // The test is for a remainder other than 0: -3 gives -1 and 2.5 gives 0.5.
  expect([3, -3, 2.5, 0, -4].map(isOdd)).toEqual([true, true, true, false, false]);
});

it('centres a box inside or outside the page margin', () => {
  // Half of the spare 100 is 50, less the page margin of 20.
  expect(getCenterPosition(SCREEN_WIDTH - 100)).toBe(30);
  expect(getCenterPosition(SCREEN_WIDTH - 100, true)).toBe(50);
});

it('gives each word a capital and takes none away', () => {
  expect(capitalizeWords("men's USA polo (same-day)")).toBe("Men's USA Polo (Same-Day)");
});
