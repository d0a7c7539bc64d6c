/*
 * Builds the common page on which a shopper accepts or cancels something, and reads the answer
 * back. `providerPage` holds an empty form with the id `choice`, and controls placed anywhere in
 * the content join it through their `form` attribute. The form has no action, so it posts to the
 * page's own address with the query kept, and `isAccepted` then reads the posted body.
 */
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { TYPEFACES } from '@/sandbox/storefrontPages/layout';

type Markup = ReturnType<typeof html>;

/** A button that posts its `choice` to the page's own address. */
export const choiceButton = (choice: 'accept' | 'cancel', label: string, id?: string) =>
  html`<button form="choice" name="choice" value="${choice}" class="${choice}" id="${id ?? choice}">${label}</button>`;

/**
 * Anything but `accept` counts as a refusal, a missing choice included. This consumes the
 * request's body as text.
 */
export const isAccepted = async (c: Context) =>
  new URLSearchParams(await c.req.text()).get('choice') === 'accept';

/**
 * `title` is both the document's title and the heading. The typefaces go in raw, since escaping
 * would turn the quotes in the CSS into entities.
 */
export const providerPage = (title: string, content: Markup) => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>
      ${raw(TYPEFACES)}
      body { margin: 0; font: 16px/1.5 'Brand Text', sans-serif; color: #1c1c1e; background: #fff; }
      main { max-width: 360px; margin: 0 auto; padding: 48px 24px; text-align: center; }
      h1 { font-size: 22px; }
      small { display: block; margin-top: 32px; color: #636366; }
      button { width: 100%; min-height: 48px; margin-top: 12px; border: 1px solid #1c1c1e; border-radius: 24px; font: inherit; color: inherit; background: none; cursor: pointer; }
      button.accept { color: #fff; background: #1c1c1e; }
      [role="alertdialog"] { margin-top: 24px; padding: 8px 16px 20px; border-radius: 12px; background: #f2f2f7; }
    </style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      <form id="choice" method="post"></form>
      ${content}
      <small>This page is part of the sandbox. No real account is used and no money moves.</small>
    </main>
  </body>
</html>`;

export const expiredPage = (c: Context) =>
  c.html(providerPage('This page has expired', html`<p>Close it and try again.</p>`), 410);
