/*
 * Checks the parser with one sample that mixes its cases, then with a blank paragraph, which gives
 * no block.
 */
import { parseHtml } from './parseHtml';

/**
 * Flattens each block to its kind and one string, with bold runs between asterisks: bold "mail"
 * reads "*mail*".
 */
const read = (html: string) =>
  parseHtml(html).map(({ kind, runs }) => [
    kind,
    runs.map(({ text, isBold }) => (isBold ? `*${text}*` : text)).join(''),
  ]);

test('reads blocks, breaks and bold type, and leaves only the text of other tags', () => {
  expect(
    read(`<style>p { color: red }</style><h3>Returns</h3>
      <p>Free for <strong>30&nbsp;days</strong>,<br/>
        by <span class="x">mail</span> if 1 < 2.</p>
      <ul> <li>Tags &amp; box</li> </ul>Thanks`),
  ).toEqual([
    ['heading', 'Returns'],
    ['paragraph', 'Free for *30\u00a0days*,\nby mail if 1 < 2.'],
    ['listItem', 'Tags & box'],
    ['paragraph', 'Thanks'],
  ]);
  expect(read('<p> </p>')).toEqual([]);
});
