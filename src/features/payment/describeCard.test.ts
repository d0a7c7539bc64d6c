import { describeCard } from './describeCard';

test.each([
  [
    { cardType: 'Visa', numberLastDigits: '1234', expirationMonth: 3, expirationYear: 2027 },
    'Visa Ending in 1234',
    'EXP: 03/2027',
  ],
  [{ cardType: 'Diners', expirationMonth: 0, expirationYear: 2027 }, 'Diners', 'EXP: 2027'],
  [{ numberLastDigits: '1234', expirationMonth: 0, expirationYear: 0 }, 'Ending in 1234', ''],
])('%j reads "%s", "%s"', (card, name, expiry) => {
  expect(describeCard(card)).toMatchObject({ name, expiry });
});
