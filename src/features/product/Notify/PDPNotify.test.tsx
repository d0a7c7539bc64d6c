/*
 * Exercises the notify box through the rendered page, with the sandbox shop answering its requests
 * and a fake device holding its storage. The cases follow an address from the field to the
 * sign-up, the storage and the analytics hit, and check what a guest, a member and a next user
 * find in the field. The last group runs on fake timers, to pin down when the sold-out form of the
 * box may be closed and when it goes by itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { env } from '@/framework/env/env';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { accountActions } from '@/state/account/accountActions';
import { logout } from '@/state/account/logout';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { anAccount, aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { PDPNotify } from './PDPNotify';

const THANKS = 'Thank you! We will email you if this item becomes available.';
const FAILURE = 'Something went wrong, please try again later';
const variant = { id: samples.polo.soldOutVariantId, priceType: 'basic' as const, optionValues: [] };

const field = () => screen.getByLabelText('Email Address');
/**
 * A query rather than a get, so that a test can also assert that the button is absent.
 */
const closeButton = () => screen.queryByRole('button', { name: 'Close notification' });

/**
 * The default store is made anew for each call; a test that needs the same shopper in two boxes
 * passes its own.
 */
const showBox = (props?: ComponentProps<typeof PDPNotify>, store = createTestStore()) =>
  renderWithApp(<PDPNotify selectedProduct={aProduct()} selectedVariant={variant} {...props} />, { store });

/**
 * Without an address the field is left alone, so the press sends what the form offered by itself.
 */
function signUp(email?: string) {
  if (email !== undefined) fireEvent.changeText(field(), email);
  fireEvent.press(screen.getByRole('button', { name: 'Notify me' }));
}

// Restoring the mocks also puts back `envName`, which the first test replaces.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each(['prod', 'staging'])('reports a failure, then signs the address up intact (%s)', async (envName) => {
  jest.replaceProperty(env.app, 'envName', envName);
  // The plus and the ampersand would be changed or cut off in a query string if they were not
  // encoded.
  const email = 'ada+bag&co@example.com';
  // Fails once, so the second press goes through without any change to the sandbox.
  sandbox().breakRequest('TriggerEmailForNotify', { status: 500, body: {} }, { times: 1 });
  showBox({ selectedImages: [{ uri: 'front' }, { uri: 'lifestyle' }] });

  signUp(email);
  await screen.findByText(FAILURE);
  // A failed request leaves neither a stored address nor an analytics hit behind.
  expect(fakeDevice.storage.get('notifyGuestEmail')).toBeUndefined();
  expect(adobeHits('Notify Me')).toEqual([]);

  // Cleared so that announcements from the failed attempt cannot count for the thanks.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  signUp();
  await screen.findByText(THANKS);
  expect(say).toHaveBeenCalledWith(THANKS, { queue: true });
  expect(screen.queryByText(FAILURE)).not.toBeOnTheScreen();
  expect(sandbox().shop.notifyMeSignUps).toEqual([{ email, variantId: variant.id }]);
  // The lifestyle picture is second in the list, so this shows that it was picked by its address
  // and not by its place.
  expect(sandbox().requests.at(-1)?.url).toContain('productimage=lifestyle&');
  expect(fakeDevice.storage.get('notifyGuestEmail')).toBe(email);
  expect(adobeHits('Notify Me')).toMatchObject([{ data: { variantId: variant.id } }]);
});

it.each([
  ['', 'Email Address This field is required'],
  ['ada@', 'Please enter valid email'],
])('sends nothing for "%s"', async (email, message) => {
  showBox();
  signUp(email);
  await screen.findByText(message);
  expect(sandbox().requests).toEqual([]);
});

it('offers a guest the last address used, and a member their own', async () => {
  fakeDevice.storage.set('notifyGuestEmail', 'last@example.com');
  const { store, unmount } = showBox();
  await waitFor(() => expect(field()).toHaveDisplayValue('last@example.com'));
  unmount();

  await signInMember(store);
  // The member's address is in the store already, so it is expected at once, without the wait that
  // the guest's needs.
  showBox({}, store);
  expect(field()).toHaveDisplayValue(shopSamples.member.email);
});

it('has the address that a guest has just left on another page, which is still open', async () => {
  const page = <PDPNotify selectedProduct={aProduct()} selectedVariant={variant} />;
  renderWithApp(page);
  signUp('ada@example.com');
  await screen.findByText(THANKS);
  // The first box stays mounted while a second joins it, so the second has to read storage again
  // instead of taking the empty answer cached for the first.
  screen.rerender(
    <>
      {page}
      <PDPNotify selectedVariant={variant} />
    </>,
  );
  // The thanks may still cover the page, hence the hidden elements; index 1 is the box added last.
  const next = () => screen.getAllByLabelText('Email Address', { includeHiddenElements: true })[1];
  await waitFor(() => expect(next()).toHaveDisplayValue('ada@example.com'));
});

it('follows a member who changes their address elsewhere, but for what they have typed here', async () => {
  const store = createTestStore();
  const changeAccount = (email: string) =>
    act(async () => store.dispatch({ type: accountActions.fetchAccount.done, value: anAccount({ email }) }));
  await changeAccount('old@example.com');
  showBox({}, store);
  await changeAccount('new@example.com');
  expect(field()).toHaveDisplayValue('new@example.com');

  // From here the field belongs to the shopper, and a later change of the account must not
  // overwrite it.
  fireEvent.changeText(field(), 'typed@example.com');
  await changeAccount('newer@example.com');
  expect(field()).toHaveDisplayValue('typed@example.com');
});

it('leaves nothing of a member’s address to who comes after them', async () => {
  const store = createTestStore();
  await signInMember(store);
  showBox({}, store);
  signUp();
  await screen.findByText(THANKS);

  // The sign-up was made as a member, so nothing was stored, and the field falls back to empty.
  await act(() => logout(store.dispatch));
  expect(field()).toHaveDisplayValue('');
  expect(fakeDevice.storage.has('notifyGuestEmail')).toBe(false);
});

describe('after an add has found the variant sold out', () => {
  // Has to come before rendering, or the box would start its timers on the real clock.
  beforeEach(() => jest.useFakeTimers());

  it('can be closed after five seconds', async () => {
    showBox({ isOutOfStockMode: true });
    // One millisecond short of the five seconds, which count from the moment the box is shown.
    await passTime(4999);
    expect(closeButton()).not.toBeOnTheScreen();
    await passTime(1);
    expect(closeButton()).toBeOnTheScreen();
  });

  it('can be closed a second after the request, and goes by itself once the thanks have gone', async () => {
    // Answers at once, so the request does not depend on the stopped clock.
    jest.spyOn(commerceDataSource, 'addNotifyMe').mockResolvedValue({});
    const hide = jest.fn();
    showBox({ isOutOfStockMode: true, hideOutOfStockNotifyMe: hide });
    signUp('ada@example.com');
    // Lets the submission settle, so that the second counted next starts from the end of the
    // request.
    await passTime(0);

    await passTime(1000);
    expect(screen.getByLabelText('Close notification', { includeHiddenElements: true })).toBeOnTheScreen();
    await passTime(3000);
    expect(hide).not.toHaveBeenCalled();
    // The box is to go when the sheet has left the screen, not as soon as it starts to close:
    // nothing yet at 4000 ms, one call by 4400.
    await passTime(400);
    expect(hide).toHaveBeenCalledTimes(1);
  });
});
