/*
 * Runs the card form's hook without any inputs and checks the errors of a good card with at most
 * one value changed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCardForm } from './useCardForm';

const goodCard = {
  cardNumber: '4111111111111111',
  name: 'Maya Lindqvist',
  expMonth: '06',
  expYear: '30',
  securityCode: '737',
};

// It is 23:00 local time on 30 June 2030, so a card of 06/30 is in its last hour.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 30, 23) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['on the last day of its month', {}, {}],
  ['of last month', { expMonth: '05' }, { expMonth: 'Please enter a valid Expiration month' }],
  ['of last year', { expYear: '29' }, { expYear: 'Please enter a valid Expiration year' }],
  ['with a name of blanks', { name: '  ' }, { name: 'Please enter Name on Card' }],
  ['of American Express', { cardNumber: '378282246310005' }, { securityCode: 'CVV must contain 4 digits' }],
  ['of Visa with a long code', { securityCode: '7373' }, { securityCode: 'CVV must contain 3 digits' }],
])('checks a card %s', async (_, changes, errors) => {
  const { result } = renderHook(useCardForm);
  await act(async () => {
    await result.current.setValues({ ...goodCard, ...changes });
  });
  // Compares all errors at once: a year of 29 must bring its own message and none for the month.
  expect(result.current.errors).toEqual(errors);
});
