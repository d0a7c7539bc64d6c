/*
 * Plays the payment providers' pages on which a buyer approves or cancels. A GET shows the amount
 * of the payment that the token names; the POST stores an approved amount and a proof on that
 * payment, then redirects to the storefront. The payment must already be in a basket, where
 * addPayment puts it, and confirmPayPal later looks for the proof.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Shop } from '@/sandbox/shop/types';
import { originOf } from '@/sandbox/shopApi/requests';
import { choiceButton, expiredPage, isAccepted, providerPage } from './providerPage';

/** Klarna's page shares the storefront's origin here, so the home page it returns to has a path. */
const KLARNA_RETURN_PATH = '/us/checkoutPaymentReturn';

// The app watches `modal-root` for the confirmation button, so both ids are fixed.
const klarnaCancelDialog = html`
  <button type="button" id="ask-to-cancel">Cancel</button>
  <div id="modal-root"></div>
  <template id="cancel-dialog">
    <div role="alertdialog" aria-label="Cancel the payment?">
      <p>Cancel the payment?</p>
      ${choiceButton('cancel', 'Yes, cancel', 'payment-cancel-dialog-light__confirm')}
      <button type="button" onclick="this.parentElement.remove()">No, go back</button>
    </div>
  </template>
  <script>
    document.getElementById('ask-to-cancel').onclick = () => {
      const dialog = document.getElementById('cancel-dialog').content.cloneNode(true);
      document.getElementById('modal-root').replaceChildren(dialog);
    };
  </script>`;

/**
 * Searches the payments of all baskets, since the request carries only the token. The method must
 * match too, so a token of one provider finds nothing on the page of the other.
 */
function findAwaitedPayment(shop: Shop, c: Context, method: 'PayPal' | 'AdyenComponent') {
  for (const { payments } of shop.baskets.values()) {
    for (const payment of payments) {
      if (payment.method === method && payment.approval.token === c.req.query('token')) return payment;
    }
  }
  return undefined;
}

/**
 * Status 303 makes the browser follow with a GET after its POST, and URLSearchParams escapes the
 * values.
 */
const backToStorefront = (c: Context, path: string, query: Record<string, string>) =>
  c.redirect(`${originOf(c)}${path}?${new URLSearchParams(query)}`, 303);

export function approvalRoutes(shop: Shop) {
  const routes = new Hono();

  routes.get('/paypal', (c) => {
    const awaited = findAwaitedPayment(shop, c, 'PayPal');
    if (!awaited) return expiredPage(c);
    return c.html(
      providerPage(
        'Pay with PayPal',
        html`<p>Pay $${awaited.amount.toFixed(2)} as ${shopSamples.payPalBuyer.email}</p>
          ${choiceButton('accept', 'Approve payment')}
          ${choiceButton('cancel', 'Cancel')}`,
      ),
    );
  });

  routes.post('/paypal', async (c) => {
    const accepted = await isAccepted(c);
    // Looked up after the await, with no other await before the proof is stored, so the basket
    // cannot change between finding the payment and approving it.
    const awaited = findAwaitedPayment(shop, c, 'PayPal');
    if (!awaited) return expiredPage(c);
    const { approval, amount } = awaited;
    const { token, express } = approval;
    // Cancelling leaves the payment in the basket as it was.
    if (!accepted) return backToStorefront(c, '/cancel', { token });
    // Keeps the amount as it was at approval, so a later change to the payment's own amount does
    // not alter it.
    approval.amount = amount;
    approval.proof = newId();
    return backToStorefront(c, '/return', { isFromCart: String(express), token });
  });

  routes.get('/klarna', (c) => {
    const awaited = findAwaitedPayment(shop, c, 'AdyenComponent');
    if (!awaited) return expiredPage(c);
    return c.html(
      providerPage(
        'Pay with Klarna',
        html`<p>Pay $${awaited.amount.toFixed(2)} in 4 interest-free payments</p>
          ${choiceButton('accept', 'Approve payment')}
          ${klarnaCancelDialog}
          <p><a href="/providers/klarna/terms">Terms</a></p>`,
      ),
    );
  });

  // Needs no token, because the text is the same for every payment.
  routes.get('/klarna/terms', (c) =>
    c.html(
      providerPage(
        'Pay in 4 terms',
        html`<p>The first payment is taken when the order ships, the others every two weeks.</p>`,
      ),
    ),
  );

  routes.post('/klarna', async (c) => {
    const accepted = await isAccepted(c);
    const awaited = findAwaitedPayment(shop, c, 'AdyenComponent');
    if (!awaited) return expiredPage(c);
    const { approval, amount } = awaited;
    if (!accepted) return backToStorefront(c, KLARNA_RETURN_PATH, { result: 'cancel' });
    approval.amount = amount;
    approval.proof = newId();
    // Here the proof itself travels back as redirectResult, whereas the PayPal route returns the
    // token.
    return backToStorefront(c, KLARNA_RETURN_PATH, { result: 'success', redirectResult: approval.proof });
  });

  return routes;
}
