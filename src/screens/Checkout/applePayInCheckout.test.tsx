/** @brand tamsel */

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { SheetSession } from '@/platform/vendors/wallet/sandboxSheet/types';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { requestsTo } from '@/testing/commerce';
import { deliveryOption, paymentStep, press, reachPayment, startCheckout } from '@/testing/openCheckout';
import { sandbox } from '@/testing/sandbox';

/**
 * Each test sets here what the shopper does on the sheet. The `mock` prefix lets the hoisted
 * `jest.mock` factory refer to it.
 */
const mockAnswer = jest.fn<void, [SheetSession]>();

jest.mock('@/platform/vendors/wallet/sandboxSheet/presentSheet', () => ({
  presentSheet: (session: SheetSession) =>
    new Promise<void>((resolve) => {
      // Runs on each change of the session. The promise settles only at `closed`, so an answer
      // that leaves the sheet open keeps the payment waiting.
      const answer = () => {
        const { phase } = session.getState();
        if (phase === 'ready') mockAnswer(session);
        if (phase === 'closed') resolve();
      };
      session.subscribe(answer);
      // Called once by hand, as a session that is ready already may have no further change to
      // report.
      answer();
    }),
}));

const DECLINED = { type: 'ValidationException', arguments: { validationType: 'PaymentDeclined' } };

/** Apple Pay ends without an order, and nothing that would put the delivery back reaches the shop. */
async function failWithApplePay(answer: 'authorize' | 'cancel') {
  let isOver = false;
  // Looks at `isOver` on each request: PUTs pass while the sheet is in use and are dropped once
  // the attempt has ended, however often they are repeated.
  sandbox().breakRequest(({ method }) => isOver && method === 'PUT', 'drop', { times: Infinity });
  const order = sandbox().breakRequest(/POST .*\/orders/, { status: 400, body: { fault: DECLINED } });
  // When authorized, the attempt counts as over once the order request has reached the shop.
  void order.reached.then(() => {
    isOver = true;
  });
  mockAnswer.mockImplementation((session) => {
    // Set before the session is told, since a cancel may start the restoring PUTs right away.
    isOver = answer === 'cancel';
    session[answer]();
  });
  await press('Apple Pay');
  await waitFor(() => expect(isOver).toBe(true));
  // The flag marks only the end of the attempt; the screen has settled when no button is busy.
  await waitFor(() => expect(screen.queryByRole('button', { busy: true })).not.toBeOnTheScreen());
}

it('a declined Apple Pay leaves the wallet’s address on screen when the old one cannot be put back', async () => {
  await reachPayment();
  await failWithApplePay('authorize');
  await screen.findAllByText(/Apt 4B/);
  expect(screen.getByText('wallet.buyer@example.com')).toBeOnTheScreen();
});

it('a cancelled Apple Pay has the address asked for again when the old one cannot be put back', async () => {
  await reachPayment();
  await failWithApplePay('cancel');
  expect(await screen.findByLabelText('Street Address')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Place Order' })).not.toBeOnTheScreen();
});

it('a cancelled Apple Pay leaves the text messages about the delivery as they were chosen', async () => {
  await startCheckout({ addressed: true });
  fireEvent.press(await deliveryOption('Same Day'));
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Receive text message' }));
  await press('Save & Continue');
  await paymentStep();

  mockAnswer.mockImplementation((session) => session.cancel());
  await press('Apple Pay');
  const methods = () => requestsTo(/PUT .*shipping_method$/);
  // Waits for the third write of the shipping method, as the basket read earlier could show a
  // state in between.
  await waitFor(() => expect(methods()).toHaveLength(3));
  await waitFor(() => expect(screen.queryByRole('button', { busy: true })).not.toBeOnTheScreen());
  expect(sandbox().shop.readBasket()).toMatchObject({ shippingMethodId: 'SameDay', smsUpdates: true });
});

it.each([
  ['cancelled', undefined],
  ['failed', { status: 500 }],
])('a %s Apple Pay leaves the address that another device has chosen meanwhile', async (_, outage) => {
  await reachPayment();
  const { shop } = sandbox();
  const basket = () => shop.baskets.get(shop.readBasket()?.id ?? '');
  // Changes the shop's basket directly, so the app still holds the old address when Apple Pay
  // starts.
  Object.assign(basket() ?? {}, { shippingAddress: shopSamples.addresses.boston });
  // Only the failed case breaks the payment request; the cancelled one passes no outage.
  if (outage) sandbox().breakRequest(/POST .*payment_instruments/, outage);
  mockAnswer.mockImplementation((session) => session.cancel());
  await press('Apple Pay');

  expect(await screen.findAllByText(/88 Chestnut St/)).not.toEqual([]);
  // Checks the shop's basket too, as the screen alone would not show that the old address had been
  // written back.
  expect(basket()?.shippingAddress).toMatchObject({ city: 'Boston' });
});
