import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { addToCart } from '@/state/cart/addToCart';
import { setCustomerInfo, updateShippingAddress } from '@/state/cart/shipping';
import { newYorkAddress } from '@/testing/commerce';
import {
  deliveryOption,
  GUEST_EMAIL,
  paymentStep,
  placeOrder,
  press,
  reachPayment,
} from '@/testing/openCheckout';
import { fillCard } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';
import { confirmMissedOrders } from './confirmMissedOrders';

const { polo, singleVariant: cap } = samples;
const ORDER = /POST .*\/orders/;

type App = Awaited<ReturnType<typeof reachPayment>>;

const ordered = () =>
  sandbox().shop.orders.map(({ basket }) => basket.lines.map(({ variantId }) => variantId).join());

const expectConfirmed = (place: number) =>
  waitFor(() =>
    expect(screen.getByTestId('order-number')).toHaveTextContent(
      String(sandbox().shop.orders[place]?.number),
    ),
  );

/** Gives the way to end the outage of the list of orders. */
async function losePoloOrder(member = false): Promise<App & { mend: () => void }> {
  const app = await reachPayment({ member });
  confirmMissedOrders(app.store, { history: app.navigator });
  await fillCard();
  sandbox().breakRequest(ORDER, 'lose-answer');
  const { mend } = sandbox().breakRequest(/GET .*orders/, { status: 503 }, { times: Infinity });
  await placeOrder();
  await screen.findByText(/may have been placed/);
  await press('Return to Bag');
  await screen.findByText('Your Shopping Bag is Empty');
  return { ...app, mend };
}

async function checkOutCap({ dispatch, openCheckout }: App) {
  await act(async () => {
    await addToCart(dispatch, cap.variantId);
    await updateShippingAddress(dispatch, { shipmentId: 'me', address: newYorkAddress });
    await setCustomerInfo(dispatch, { email: GUEST_EMAIL });
  });
  await openCheckout();
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');
  await paymentStep();
  await fillCard();
}

test('another bag is ordered and confirmed while an order is missing, which is confirmed after it', async () => {
  const app = await losePoloOrder();
  await checkOutCap(app);
  await placeOrder();
  await expectConfirmed(1);
  expect(ordered()).toEqual([polo.variantId, cap.variantId]);
  app.mend();

  await act(() => Navigation.selectTab(1));
  await expectConfirmed(0);
});
