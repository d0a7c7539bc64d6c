/*
 * Wraps a page's title and body in the shop's HTML, either as a complete document or as a fragment
 * without header and footer. Both forms share the same stylesheet and the same `main` block, so a
 * page looks alike in either. Page modules build `Page` values and leave the choice of frame to
 * the route that sends them.
 */
import { html, raw } from 'hono/html';

/**
 * Taken from `html` itself, since its result may be an escaped string or a promise of one.
 */
type Markup = ReturnType<typeof html>;

export interface Page {
  title: string;
  body: Markup;
}

/**
 * The addresses must fit the storefront's font route, which wants two words joined by a hyphen and
 * `.ttf`. The medium cut is registered as bold, so bold body text uses it instead of a thickened
 * regular.
 */
export const TYPEFACES = `
  @font-face { font-family: 'Brand Text'; src: url(/fonts/DMSans-Regular.ttf); }
  @font-face { font-family: 'Brand Text'; font-weight: bold; src: url(/fonts/DMSans-Medium.ttf); }
  @font-face { font-family: 'Brand Display'; src: url(/fonts/Newsreader-Regular.ttf); }
`;

/**
 * Includes `TYPEFACES` as the template is evaluated, so that constant has to be declared above.
 */
const STYLES = `
  ${TYPEFACES}
  * { box-sizing: border-box; }
  body { margin: 0; color: #041e3a; background: #fff; font: 15px/1.65 'Brand Text', sans-serif; }
  header { padding: 20px; border-bottom: 1px solid #e6e2da; text-align: center; }
  header a { font: 15px 'Brand Display', serif; letter-spacing: 4px; text-decoration: none; text-transform: uppercase; }
  main { max-width: 680px; margin: 0 auto; padding: 36px 24px 56px; }
  h1 { margin: 0 0 24px; font: 30px/1.2 'Brand Display', serif; text-align: center; }
  h1, p { text-wrap: balance; }
  h2 { margin: 32px 0 6px; font: 19px/1.3 'Brand Display', serif; }
  p { margin: 0 0 14px; color: #44505f; }
  a { color: inherit; text-underline-offset: 4px; }
  img { display: block; width: 100%; height: auto; margin: 0 0 24px; }
  table { width: 100%; margin: 20px 0; border-collapse: collapse; text-align: center; }
  th { font-size: 11px; letter-spacing: 1px; text-transform: uppercase; }
  th, td { padding: 12px 6px; border-bottom: 1px solid #e6e2da; }
  footer { display: flex; flex-wrap: wrap; justify-content: center; gap: 12px 24px; padding: 28px 20px; background: #f6f3ed; font-size: 12px; }
  label { display: block; margin: 0 0 18px; font-size: 13px; }
  input, button { display: block; width: 100%; margin-top: 6px; padding: 14px; border: 1px solid #041e3a; border-radius: 0; font: inherit; }
  button { color: #fff; background: #041e3a; letter-spacing: 1px; text-transform: uppercase; }
  .error-form { color: #cc0000; }
  .centred { text-align: center; }
`;

/**
 * A plain string title is escaped here, while the body is already `html` markup and goes in as it
 * is.
 */
const contentOf = ({ title, body }: Page) => html`<main><h1>${title}</h1>${body}</main>`;

/** The content alone, for a page that brings its own frame. */
export const fragment = (page: Page) => html`<style>${raw(STYLES)}</style>${contentOf(page)}`;

/**
 * The styles pass through `raw` because `html` would turn their quotes into entities, which
 * browsers do not decode inside a `style` element. The footer links depend on the address patterns
 * of the storefront router. The empty `data:` icon spares a request for a favicon.
 */
export const layout = (page: Page) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${page.title} | Davrin Olvesk</title>
    <link rel="icon" href="data:," />
    <style>${raw(STYLES)}</style>
  </head>
  <body>
    <header><a href="/">Davrin Olvesk</a></header>
    ${contentOf(page)}
    <footer>
      <a href="/faq">FAQ</a>
      <a href="/customerservice?cid=cs-privacy-notice">Privacy Notice</a>
      <a href="/customerservice?cid=cs-company-info-use-terms">Terms of Use</a>
    </footer>
  </body>
</html>`;
