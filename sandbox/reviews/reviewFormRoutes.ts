/*
 * Shows a review form for a product and thanks the shopper once it is posted. It borrows the
 * providers' page for its frame and its form element. The post handler doesn't read what was sent.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { findOwner } from '@/sandbox/catalogue/catalogue';
import { expiredPage, providerPage } from '@/sandbox/providers/providerPage';

/**
 * Any client and site match, since neither handler reads them.
 */
const FORM_PATH = '/static/:client/:site/en_US/container.htm';

/**
 * The controls stand outside the form element that `providerPage` supplies, so each needs
 * `form="choice"` to be submitted and, for the text, to be checked as required.
 */
const form = (productName: string) => html`
  <style>
    label { display: block; margin-top: 16px; font-size: 14px; text-align: left; }
    select, input, textarea { box-sizing: border-box; width: 100%; margin-top: 4px; padding: 12px; border: 1px solid #8e8e93; border-radius: 8px; font: inherit; background: none; }
  </style>
  <p>${productName}</p>
  <label>Rating <select form="choice" name="rating">
    ${[5, 4, 3, 2, 1].map((stars) => html`<option value="${stars}">${'★'.repeat(stars)}</option>`)}
  </select></label>
  <label>Title <input form="choice" name="title" maxlength="50" /></label>
  <label>Your review <textarea form="choice" name="text" rows="4" required></textarea></label>
  <button form="choice" class="accept">Post Review</button>`;

/**
 * The message goes to this page's own window, for whatever listens there, and is limited to its
 * own origin.
 */
const THANKS = html`
  <p>Your review will be published once it has been read by a moderator.</p>
  <button class="accept" onclick="window.postMessage('returnSubmissionResponse', location.origin)">Done</button>`;

/** The service's hosted form. No moderator works here, so nothing that it takes is ever published. */
export const reviewFormRoutes = () =>
  new Hono()
    .get(FORM_PATH, (c) => {
      const product = findOwner(c.req.query('bvproductId') ?? '');
      // An id that no product owns gets the expired page with status 410.
      return product ? c.html(providerPage('My Review', form(product.name))) : expiredPage(c);
    })
    .post(FORM_PATH, (c) => c.html(providerPage('Thank You', THANKS)));
