/**
 * @brand tamsel
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { getAccount } from '@/state/selectors/account';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { launchAt, submitCredentials, type } from '@/testing/signInForms';

/**
 * Valid in both fields, so a test that wants a refusal by the form has to spoil a field itself.
 */
const newcomer = { email: 'noor@example.com', password: 'Ab1(Ab1)Ab1^' };
const SUBMIT = 'Create account';
/**
 * Matches a POST to an address that ends in /customers, with or without a query. A path below it,
 * such as /customers/x, is not counted.
 */
const registrations = () => requestsTo(/^POST .*\/customers(\?|$)/);

test('creates the account, signs in to it and opens the route that was asked for', async () => {
  const { navigator, store } = await launchAt('/join', { redirectTo: '/calendar' });
  await type('Password', newcomer.password);
  // Looked up before the submit, because the checklist has to follow the typing.
  expect(screen.getByRole('checkbox', { name: 'Must contain at least 8 characters' })).toBeChecked();
  // The box starts out checked, so this press turns it off; the header expected below is therefore
  // 'false'.
  await act(async () => fireEvent.press(screen.getByRole('checkbox', { name: 'Subscribe' })));

  await submitCredentials(newcomer, SUBMIT);

  await waitFor(() => expect(navigator.location.pathname).toBe('/calendar'));
  expect(getAccount(store.getState())?.email).toBe(newcomer.email);
  // Matching against an array also compares its length, so this proves that exactly one
  // registration went out. The last name is the single space that useJoinForm fills in.
  expect(registrations()).toMatchObject([
    { headers: { addtoemaillist: 'false' }, body: expect.stringContaining('"last_name":" "') },
  ]);
  expect(fakeDevice.storage.get('signInEmail')).toBe(newcomer.email);
});

// Every row types valid credentials first and then a bad value into one field. "Abcdefg1." meets
// all five rules of the checklist and still has to be turned down: the form's schema is stricter
// than the list.
test.each([
  ['Password', 'Abcdefg1.', 'Password does not meet minimal requirements'],
  ['Name', 'N00r', 'Please enter correct first name'],
  ['Email Address', 'noor@', 'Please enter a valid email address'],
])('sends nothing while %s holds "%s"', async (field, text, message) => {
  await launchAt('/join');
  await type('Email Address', newcomer.email);
  await type('Password', newcomer.password);
  await type(field, text);
  await pressWhenShown(SUBMIT);

  await screen.findByText(message);
  expect(registrations()).toEqual([]);
});

// The address already belongs to a member, so with no failure set the answer is a refusal. With an
// outage or a lost connection the same address must get the general message.
test.each([
  ['a refusal', undefined, /already has an account/],
  [
    'an outage',
    { status: 503, body: { fault: { type: 'Unavailable', message: 'Down' } } },
    /Something went wrong/,
  ],
  ['no connection', 'drop' as const, /Something went wrong/],
])('blames the address only for a refusal: %s', async (_case, failure, message) => {
  await launchAt('/join');
  if (failure) sandbox().breakRequest(/^POST .*\/customers(\?|$)/, failure, { times: 10 });

  await submitCredentials({ ...newcomer, email: shopSamples.member.email }, SUBMIT);

  await screen.findByText(message);
  // The error belongs to the address it was raised for, so typing another has to take it away.
  await type('Email Address', newcomer.email);
  expect(screen.queryByText(message)).toBeNull();
});
