/*
 * Runs the page scripts in a bare context with a stub document, then looks at the style sheets
 * they append and the elements they change.
 */
import { runInNewContext } from 'node:vm';
import { jsRemoveWebViewComponents, jsWebViewFaqPage } from './pageScripts';

/** Runs a script on a page that has only the given elements, and gives the styles that it added. */
function stylesAddedBy(script: string, href: string, elements: Record<string, object> = {}) {
  const sheets: { textContent: string }[] = [];
  // `push` is bound, as the script calls it as a method of the parent.
  const parent = { appendChild: sheets.push.bind(sheets) };
  const document = {
    head: parent,
    body: parent,
    createElement: () => ({}),
    querySelector: (selector: string) => elements[selector] ?? null,
  };
  runInNewContext(script, { document, location: { href } });
  return sheets.map(({ textContent }) => textContent).join('\n');
}

// Without a banner the height falls back to 64; a banner of 48 is used as measured. The third page
// matches neither condition and gets the clean-up script.
test.each([
  ['/support', {}, 'padding-top: 64px'],
  ['/faq', { '#wrapper .pt_faq': {}, 'body header .top-banner': { offsetHeight: 48 } }, 'padding-top: 48px'],
  ['/returns', {}, 'padding-top: 0 '],
])('the FAQ script on %s with %j sets %s', (path, elements, padding) => {
  expect(stylesAddedBy(jsWebViewFaqPage, path, elements)).toContain(padding);
});

test.each([
  ['/Gift-Services', '0px'],
  ['/faq', '90px'],
])("on %s the clean-up leaves the grid's header at %s", (path, top) => {
  // Starting from 90px shows whether the script touched the header.
  const header = { style: { top: '90px' } };
  stylesAddedBy(jsRemoveWebViewComponents, path, { '.slot-grid-header': header });
  expect(header.style.top).toBe(top);
});
