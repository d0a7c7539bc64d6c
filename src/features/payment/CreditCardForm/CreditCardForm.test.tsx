/*
 * Types into the card form key by key and checks where surplus digits land and when the focus
 * moves on. focusNextField is mocked, so the focus stays put and further keys keep arriving in the
 * full field, as they do from a quick typist.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { CreditCardForm } from './CreditCardForm';
import { useCardForm } from './useCardForm';

jest.mock('@/foundation/forms/focusNextField');

const Card = () => <CreditCardForm form={useCardForm()} />;

const type = async (name: string, ...texts: string[]) => {
  fireEvent(screen.getByLabelText(name), 'focus');
  for (const text of texts) await act(async () => fireEvent.changeText(screen.getByLabelText(name), text));
};

// The clock stands at 30 June 2030, so 05/30 has expired and 05/31 has not.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['0', ''],
  ['13', ''],
  ['1/2', ''],
  ['12', ''],
  ['123', '3'],
  ['1235', '35'],
])('of "%s", typed into the month before the phone has moved on, the year gets "%s"', async (keys, year) => {
  render(<Card />);
  // Sends each prefix in turn, as a keyboard would: 123 arrives as 1, 12 and 123.
  await type('MM', ...[...keys].map((_, at) => keys.slice(0, at + 1)));
  expect(screen.getByLabelText('YY')).toHaveDisplayValue(year);
});

test.each([
  ['MM', '05', '050', '0507'],
  ['YY', '31', '313', '3132'],
])('typing over a full %s leaves the focus there', async (name, ...texts) => {
  render(<Card />);
  await type('CVV', '737');
  await type('YY', '31');
  await type('MM', '05');
  await type(name, texts[0] ?? '');
  // Only moves caused by typing over count, not those from filling the fields.
  jest.mocked(focusNextField).mockClear();
  await type(name, ...texts.slice(1));
  expect(focusNextField).not.toHaveBeenCalled();
});

test('an expired year keeps the focus, and a valid one hands on what is typed beyond it', async () => {
  render(<Card />);
  await type('MM', '0', '05');
  await type('YY', '3', '30', '307');
  expect(screen.getByLabelText('CVV')).toHaveDisplayValue('');
  // The surplus grows from 7 to 73. It starts with the 7 already in the code, so it may replace
  // it.
  await type('YY', '3', '31', '317', '3173');
  expect(screen.getByLabelText('CVV')).toHaveDisplayValue('73');
});
