/*
 * Checks that nothing a shopper typed or was shown outlives the session. Each test launches the
 * whole app on the account tab, opens a screen through the real navigator, ends or replaces the
 * session, and then looks at the fields, the store or the tab stacks. `fill` prepares the form
 * tests and hands back the store and navigator they go on with.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { toAddCreditCard, toDeliveryAddress } from '@/foundation/destinations/account';
import { toCheckoutAddAddress, toOrderReview } from '@/foundation/destinations/checkout';
import type { Destination } from '@/foundation/destinations/destination';
import { toGiftCardBalance } from '@/foundation/destinations/product';
import { toReceivedPassword, toSignIn } from '@/foundation/destinations/signIn';
import { Navigation } from '@/platform/navigation/Navigation';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { logout } from '@/state/account/logout';
import { getEmail } from '@/state/selectors/account';
import { getAddressDraft } from '@/state/selectors/cart';
import { signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { anOrder } from '@/testing/records';
import { launchAt, submitCredentials } from '@/testing/signInForms';

const { employee } = shopSamples;

/**
 * Throws when no input is on screen, so a `waitFor` around it keeps trying until the form has
 * appeared.
 */
const inputs = () => screen.UNSAFE_getAllByType(TextInput);
const values = () => inputs().map(({ props }) => props.value || '');

/** A member has opened the form and typed into each of its fields. */
async function fill(form: Destination) {
  // The path decides which tab is active, and so the stack that the form is opened on.
  const { store, navigator } = await launchAt('/account');
  await act(() => signInMember(store));
  // Has to come before the form opens, as one case edits the saved address called 'Home'.
  await act(() => fetchSavedAddresses(store.dispatch));
  await act(() => navigator.open(...form));
  await waitFor(() => expect(inputs()).not.toHaveLength(0));
  // The indexes come from the first look, but the inputs are fetched anew on each turn, because
  // every change renders the form again and may replace them.
  for (const index of inputs().keys())
    await act(async () => fireEvent.changeText(inputs()[index] ?? screen.root, '4'));
  // Proves that each field took its text. Otherwise the later checks for empty fields could pass
  // on a form that was never filled.
  expect(values()).not.toContain('');
  return { store, navigator };
}

test.each([
  ['a new card', toAddCreditCard()],
  ['an address that is being changed', toDeliveryAddress({ addressId: 'Home' })],
  ['a gift card', toGiftCardBalance()],
])('the next member finds nothing of %s in the form that was left open', async (_name, form) => {
  const { store, navigator } = await fill(form);
  await act(() => logout(store.dispatch));
  await act(() => signInMember(store, employee));

  // The form must still be the open screen. Without this check, empty values might only mean that
  // another screen had taken its place.
  expect(navigator.location.pathname).toBe(form[0]);
  expect(values().join('')).toBe('');
});

// The draft is meant to survive leaving the form, but not the end of the session, so the test
// checks both.
test('a delivery address that was typed at the checkout is not kept for the next shopper', async () => {
  const { store, navigator } = await fill(toCheckoutAddAddress({ onSaveAddress: jest.fn(), email: '' }));
  await act(() => navigator.pop());
  expect(getAddressDraft(store.getState())).toMatchObject({ city: '4' });

  await act(() => navigator.open(...toCheckoutAddAddress({ onSaveAddress: jest.fn(), email: '' })));
  // Leaves the form open with a fresh change when the session ends, so a draft that it saved at
  // that point would be caught below.
  await act(async () => fireEvent.changeText(inputs()[0] ?? screen.root, '5'));
  await act(() => logout(store.dispatch));
  expect(getAddressDraft(store.getState())).toBeUndefined();
});

test('who signs in over a member is led on by the form, and finds the others empty', async () => {
  const { store, navigator } = await fill(toAddCreditCard());
  // Remembered because signing in moves the shopper to the first tab, and the card form has to be
  // looked at again on this one.
  const ownTab = navigator.activeStack ?? 0;
  await act(() => navigator.open(...toSignIn()));
  await submitCredentials(employee);
  // An employee's credentials alone do not finish the sign-in; the terms come in between.
  await pressWhenShown('I agree');

  await waitFor(() => expect(getEmail(store.getState())).toBe(employee.email));
  await waitFor(() => expect(navigator.activeStack).toBe(0));
  await act(() => Navigation.selectTab(ownTab));
  expect(navigator.location.pathname).toBe('/account/add-credit-card');
  expect(values().join('')).toBe('');
});

// Here nobody is signed in when the form is opened, and the sign-in goes through the store instead
// of that form. The tab must then be back at its root, '/account'.
test.each([
  ['form', toSignIn()],
  ['password reset', toReceivedPassword()],
])('who signs in elsewhere finds the %s gone that was left open', async (_name, destination) => {
  const { store, navigator } = await launchAt('/account');
  const ownTab = navigator.activeStack ?? 0;
  await act(() => navigator.open(...destination));
  await act(() => Navigation.selectTab(0));

  await act(() => signInMember(store));
  await act(() => Navigation.selectTab(ownTab));
  expect(navigator.location.pathname).toBe('/account');
});

// The member's session is still running while the employee reads the terms. Its end must take away
// the terms and also the password screen below them, so the path may not contain 'employee' at
// all.
test('an employee’s terms go when somebody else’s session ends, with the password behind them', async () => {
  const { store, navigator } = await launchAt('/account');
  await act(() => signInMember(store));
  await act(() => navigator.open(...toSignIn()));
  await submitCredentials(employee);
  await screen.findByRole('button', { name: 'I agree' });

  await act(() => logout(store.dispatch));
  await waitFor(() => expect(navigator.location.pathname).not.toContain('employee'));
});

test('a confirmation that was left on its tab goes with the member whose order it shows', async () => {
  const { store, navigator } = await launchAt('/account');
  const { customerId } = await act(() => signInMember(store));
  // The order is tied to the member by `customerIdFromProps`, which is why the id is taken from
  // the sign-in.
  const data = {
    order: anOrder(),
    productDetails: [],
    customerIdFromProps: customerId,
    open: navigator.open,
  };
  await act(() => navigator.open(...toOrderReview(data)));
  expect(navigator.location.pathname).toBe('/cart/order-review');
  await act(() => Navigation.selectTab(0));

  await act(() => logout(store.dispatch));
  // Another tab is active by now, so the current path would prove nothing. All stacks are joined
  // into one text and searched.
  expect(Navigation.getTabs().stacks.flat().join()).not.toContain('order-review');
});
