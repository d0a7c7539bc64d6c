/** @brand tamsel */

import { screen, waitFor } from '@testing-library/react-native';
import type { SheetSession } from '@/platform/vendors/wallet/sandboxSheet/types';
import { press, reachPayment } from '@/testing/openCheckout';
import { sandbox } from '@/testing/sandbox';

const mockAnswer = jest.fn<void, [SheetSession]>();

jest.mock('@/platform/vendors/wallet/sandboxSheet/presentSheet', () => ({
  presentSheet: (session: SheetSession) =>
    new Promise<void>((resolve) => {
      const answer = () => {
        const { phase } = session.getState();
        if (phase === 'ready') mockAnswer(session);
        if (phase === 'closed') resolve();
      };
      session.subscribe(answer);
      answer();
    }),
}));

const DECLINED = { type: 'ValidationException', arguments: { validationType: 'PaymentDeclined' } };

/** Apple Pay ends without an order, and nothing that would put the delivery back reaches the shop. */
async function failWithApplePay(answer: 'authorize' | 'cancel') {
  let isOver = false;
  sandbox().breakRequest(({ method }) => isOver && method === 'PUT', 'drop', { times: Infinity });
  const order = sandbox().breakRequest(/POST .*\/orders/, { status: 400, body: { fault: DECLINED } });
  void order.reached.then(() => {
    isOver = true;
  });
  mockAnswer.mockImplementation((session) => {
    isOver = answer === 'cancel';
    session[answer]();
  });
  await press('Apple Pay');
  await waitFor(() => expect(isOver).toBe(true));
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
