/*
 * Drives the gift card balance form against the sandbox shop. `check` fills in both fields and
 * presses the button, after which a test reads the verdict on screen. `isBalanceRequest` picks out
 * the balance calls, both to break them and to prove that none was sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { GiftBalanceComponent } from './GiftBalanceComponent';

const { medium, empty } = shopSamples.giftCards;
const isBalanceRequest = ({ body }: { body: string }) => body.includes('CardNum');

function check({ number, pin }: { number: string; pin: string }) {
  fireEvent.changeText(screen.getByLabelText('Gift Card Number'), number);
  fireEvent.changeText(screen.getByLabelText('Gift Card Pin'), pin);
  fireEvent.press(screen.getByRole('button', { name: 'See Balance' }));
}

beforeEach(() => renderWithApp(<GiftBalanceComponent />));

it('shows a balance to the cent', async () => {
  // The balance arrives as a string here, and must still come out with a thousands separator and
  // both decimals.
  sandbox().breakRequest(isBalanceRequest, { status: 200, body: { Balance: '1234.56' } });
  check(medium);
  expect(await screen.findByText('Your Gift card balance is $1,234.56')).toBeOnTheScreen();
});

it('reads a number that was pasted in groups', async () => {
  // Without its blanks and dash this is a 16-digit number, so it must pass the length rule and be
  // found by the shop.
  check({ number: ' 6006 4900-0000 0100 ', pin: medium.pin });
  expect(await screen.findByText('Your Gift card balance is $100.00')).toBeOnTheScreen();
});

it('replaces each verdict with the next', async () => {
  check({ ...empty, pin: '9999' });
  // Exactly one match shows that the message is not repeated under each field.
  expect(await screen.findAllByText('Invalid gift card code or Pin.')).toHaveLength(1);

  check(empty);
  expect(await screen.findByText('Your Gift card balance is $0.00')).toBeOnTheScreen();
  expect(screen.queryByText('Invalid gift card code or Pin.')).not.toBeOnTheScreen();
});

it('shows a verdict only under the card that it is about', async () => {
  check(medium);
  await screen.findByText(/^Your Gift card balance/);
  // Only the number is edited and nothing is pressed, so the old verdict has to go by itself.
  await act(async () => fireEvent.changeText(screen.getByLabelText('Gift Card Number'), empty.number));
  expect(screen.queryByText(/^Your Gift card balance/)).not.toBeOnTheScreen();
});

it.each([
  ['a server error', { status: 500, body: {} }],
  ['no answer', 'drop' as const],
  ['an answer that is not JSON', 'not-json' as const],
  ['an empty answer', { status: 200, body: '' }],
  ['an answer without a balance', { status: 200, body: {} }],
])('does not blame the card for %s', async (_, failure) => {
  sandbox().breakRequest(isBalanceRequest, failure);
  check(medium);
  expect(await screen.findByText('Something went wrong, please try again later')).toBeOnTheScreen();
});

// The second number has 15 digits, one too few. '1a' fails on length before its letter matters,
// while '110a' is long enough to reach the digits rule.
it.each([
  ['', medium.pin, 'Card number must be at least 16 digits'],
  ['600649000000010', medium.pin, 'Card number must be at least 16 digits'],
  [medium.number, '', 'Card Pin must be at least 4 digits'],
  [medium.number, '1a', 'Card Pin must be at least 4 digits'],
  [medium.number, '110a', 'Must contain only numbers'],
])('sends nothing for the number "%s" and the PIN "%s"', async (number, pin, message) => {
  check({ number, pin });
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(sandbox().requests.filter(isBalanceRequest)).toEqual([]);
});
