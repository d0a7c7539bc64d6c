/*
 * Runs the reset form in the launched app against the sandbox backend. One test makes the request
 * fail in three ways and then succeed; the other holds the answer back until the shopper has moved
 * to another tab.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { launchAt, type } from '@/testing/signInForms';

// The refusal has no breakage to set up: the sandbox itself turns down an address that it does not
// know.
test.each([
  ['a refusal', undefined, /No matching email address/],
  [
    'an outage',
    { status: 503, body: { fault: { type: 'Unavailable', message: 'Down' } } },
    /Something went wrong/,
  ],
  ['no connection', 'drop' as const, /Something went wrong/],
])('tells of %s, and accepts the next request', async (_case, failure, message) => {
  await launchAt('/sign-in/reset');
  const breakage = failure && sandbox().breakRequest('/password_reset', failure, { times: 10 });
  await type('Email', 'nobody@example.com');
  await pressWhenShown('Request');
  await screen.findByText(message);

  // The app stays open, so this also shows that an earlier failure does not block the form.
  breakage?.mend();
  await type('Email', shopSamples.member.email);
  await pressWhenShown('Request');

  await screen.findByText(/Thanks for submitting/);
  expect(sandbox().shop.passwordResets).toEqual([shopSamples.member.email]);
});

test('what became of a request waits for a shopper who is on another tab', async () => {
  const { navigator } = await launchAt('/sign-in/reset');
  const late = sandbox().breakRequest('/password_reset', 'stall');
  await type('Email', shopSamples.member.email);
  await pressWhenShown('Request');
  // The request must be under way before the tab changes, or the test would not cover a late
  // answer.
  await late.reached;
  await act(() => navigator.open('/discover'));
  late.mend();
  await waitFor(() =>
    expect(navigator.stacks.flatMap(({ children }) => children)).toContainEqual(
      expect.objectContaining({ pathname: '/sign-in/received' }),
    ),
  );
  // The received page has joined a stack, yet the shopper stays on the tab they chose.
  expect(navigator.location.pathname).toBe('/discover');

  await act(() => Navigation.selectTab((navigator.root?.root.bottomTabs.children.length ?? 0) - 1));
  await screen.findByText(/Thanks for submitting/);
});
