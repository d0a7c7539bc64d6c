/*
 * Checks which card the list hands back when its button is pressed: the one selected from the
 * start, the one the shopper pressed, or `undefined` when there is no row.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { SavedPayments } from './SavedPayments';

/**
 * The id doubles as the last digits, so the row of `card('0003')` can be found by the text "Visa
 * Ending in 0003".
 */
const card = (id: string, creditCardExpired = false): SavedPaymentMethod => ({
  id,
  defaultPaymentCard: false,
  paymentCard: {
    cardType: 'Visa',
    numberLastDigits: id,
    expirationMonth: 3,
    expirationYear: 2045,
    creditCardExpired,
  },
});

const [expired, first, second] = [card('0001', true), card('0002'), card('0003')];
/**
 * It stands before `first` in its case, so picking by position in the unfiltered list would fail.
 */
const withoutCard = { id: 'bank', defaultPaymentCard: false };

test.each([
  ['the first card that has a row', [expired, withoutCard, first, second], undefined, first],
  ['the pressed card', [expired, first, second], 'Visa Ending in 0003', second],
  ['nothing when no card has a row', [expired], undefined, undefined],
])('hands back %s', async (_, savedPayments, pressed, expected) => {
  const onUse = jest.fn();
  render(<SavedPayments savedPayments={savedPayments} onUseSavedPayment={onUse} />);
  expect(screen.queryByText('Visa Ending in 0001')).not.toBeOnTheScreen();

  if (pressed) fireEvent.press(screen.getByText(pressed));
  fireEvent.press(screen.getByRole('button', { name: 'Use this card' }));
  await waitFor(() => expect(onUse).toHaveBeenCalledWith(expected));
});
