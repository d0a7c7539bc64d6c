/*
 * Drives the promo block as a shopper would, against a sandbox shop whose requests can be made to
 * fail. Each test fills a bag, renders Promo over that store and types a code. The checks then
 * cover the screen, the requests sent, the announcements and toasts, and in places the sandbox's
 * own basket.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Notification } from '@/foundation/toast/Notification';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchCart } from '@/state/cart/fetchCart';
import { requestsTo } from '@/testing/commerce';
import { pressButton } from '@/testing/interactions';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { Promo } from './Promo';

const CODE = shopSamples.coupons.tenPercentOff;

const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Promo Code'), code);

/**
 * Fills the bag before rendering, so the block starts with a cart. The store is returned for tests
 * that must dispatch to it from outside the component.
 */
async function openPromo(line: { variantId: string } = samples.polo) {
  const store = await fillBag([line]);
  renderWithApp(<Promo />, { store });
  return store;
}

test('two quick presses apply a code once, and removing it brings the form back, each of which is said', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await openPromo();
  // The trailing space is deliberate: the code must still be accepted and then listed without it.
  type(`${CODE} `);
  pressButton('Apply a Promo Code');
  pressButton('Apply a Promo Code');
  await screen.findByText('Add Another Promo');
  expect(screen.getByText(`Promo: ${CODE}`)).toBeOnTheScreen();
  // Both presses come before any answer, so a second request here would mean that the burst was
  // not merged.
  expect(requestsTo('/coupons')).toHaveLength(1);

  pressButton('Remove promo code');
  await waitFor(() => expect(screen.getByLabelText('Promo Code')).toHaveDisplayValue(''));
  // Looks at the sandbox's basket as well as the screen, since an emptied field alone would not
  // prove that the coupon was removed there.
  expect(sandbox().shop.readBasket()?.coupons).toEqual([]);
  expect(say.mock.calls.map(([words]) => words)).toEqual(['Promo code applied', `Removed - ${CODE}`]);
});

test('a code that cannot be removed stays, and the shopper is told', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openPromo();
  type(CODE);
  pressButton('Apply a Promo Code');
  await screen.findByText(`Promo: ${CODE}`);

  // The pattern names the method, so only the removal is broken and the code applied above is
  // untouched.
  sandbox().breakRequest(/DELETE .*coupons/, { status: 500 });
  pressButton('Remove promo code');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(screen.getByText(`Promo: ${CODE}`)).toBeOnTheScreen();
});

test('a code that another device has removed goes without a word', async () => {
  // Drops the calls recorded by the preceding test, which would otherwise fail the final check
  // that no toast was shown.
  const toast = jest.spyOn(Notification, 'showToast').mockReset();
  await openPromo();
  type(CODE);
  pressButton('Apply a Promo Code');
  await screen.findByText(`Promo: ${CODE}`);

  // Empties the coupons behind the app's back. The store still lists the code, so its Remove
  // button is there to press.
  for (const basket of sandbox().shop.baskets.values()) basket.coupons = [];
  pressButton('Remove promo code');
  await waitFor(() => expect(screen.queryByText(`Promo: ${CODE}`)).not.toBeOnTheScreen());
  await waitFor(() => expect(screen.getByLabelText('Promo Code')).toBeOnTheScreen());
  expect(toast).not.toHaveBeenCalled();
});

test('a code that takes nothing off this bag says so', async () => {
  // This bag is chosen so that the coupon is accepted yet has no effect, which must show in the
  // list rather than as a form error.
  await openPromo(samples.singleVariant);
  type(shopSamples.coupons.twentyFiveOffHundred);
  pressButton('Apply a Promo Code');
  expect(await screen.findByText('This code does not apply to this bag.')).toBeOnTheScreen();
});

test('an empty field sends nothing, and a failure names the code until it is edited', async () => {
  await openPromo();
  pressButton('Apply a Promo Code');
  await screen.findByText('Please enter promo code');
  expect(requestsTo('/coupons')).toEqual([]);

  sandbox().breakRequest('/coupons', { status: 500 });
  type(CODE);
  // The failed validation also passes through a submitting state, during which the button is busy.
  // Pressing before it is enabled again could do nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Apply a Promo Code' })).toBeEnabled());
  pressButton('Apply a Promo Code');
  await screen.findByText(`Code ${CODE} was not applied.`);

  type('OTHER');
  await waitFor(() => expect(screen.queryByText(/was not applied/)).not.toBeOnTheScreen());
});

test('a code of which nobody could tell counts as applied once the bag has it', async () => {
  const { dispatch } = await openPromo();
  // The coupon reaches the basket although its answer does not reach the app. The outage on
  // reading baskets then keeps the app from finding out until it is mended.
  sandbox().breakRequest('/coupons', 'lose-answer');
  const outage = sandbox().breakRequest(/GET .*baskets/, { status: 500 }, { times: Infinity });
  // Lower case makes the refused code differ from the one the bag will list, so the later match
  // has to ignore case.
  type(CODE.toLowerCase());
  pressButton('Apply a Promo Code');
  await screen.findByText(`Code ${CODE.toLowerCase()} was not applied.`);

  outage.mend();
  // Nothing is pressed here: the fresh bag alone must clear the error and turn the form into the
  // button for another code.
  await act(() => fetchCart(dispatch));
  expect(screen.getByText(`Promo: ${CODE}`)).toBeOnTheScreen();
  expect(screen.queryByText(/was not applied/)).toBeNull();
  pressButton('Add Another Promo');
  expect(screen.getByLabelText('Promo Code')).toHaveDisplayValue('');
});
