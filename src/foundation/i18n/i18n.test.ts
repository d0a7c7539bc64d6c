/*
 * Checks the texts and number formats given for the en-US locale. The cases go through key trees
 * that `translationKeys` and `keys` hold, and `string` looks each key up in the shared helper, to
 * which the kit's table was added first and the app's second. The rounding case builds a helper of
 * its own once `Intl.NumberFormat` has been replaced, so the shared one takes no part in it.
 */
import { env } from '@/framework/env/env';
import { I18nHelper } from './I18nHelper';
import { i18n, keys, string, translationKeys } from './i18n';

const { keldane } = translationKeys;

// `count` picks the plural form, so 0 gives the bag title without a number. The name "$& Ana" must
// come out as typed: as a plain replacement text for `String.replace`, its "$&" would turn into
// the matched placeholder.
it.each([
  [keys.screenTitles.cart, { count: 0 }, 'Your Bag'],
  [keys.screenTitles.cart, { count: 1 }, 'Your Bag (1)'],
  [keys.screenTitles.cart, { count: 5 }, 'Your Bag (5)'],
  [keldane.reviews.helpfulCount, { count: 0 }, ''],
  [keldane.reviews.helpfulCount, { count: 1 }, 'One person found this helpful'],
  [keys.cart.stockItems, { count: 2 }, 'Remove 2 unavailable items to continue.'],
  [keys.cart.totalPromos, { value: 0 }, 'Discounts:'],
  [keys.cart.klarna, { value: '$12.50' }, 'Pay in 4 payments of $12.50 '],
  [keys.promoForm.promoValue, { value: 20 }, '20% Off'],
  [keys.account.welcomeBack, { name: '$& Ana' }, 'Welcome back,\n $& Ana'],
  [keys.account.welcome, { name: undefined }, 'Welcome, '],
  [keys.sddNdd.pdp.notEligible.end, undefined, ''],
  [keys.account.accountAbout.title, undefined, `Version ${env.app.version}`],
  // The monitor groups its reports by this very text.
  [keys.dtCustomActions.addCreditCard, undefined, 'Touch on Addd Credit Card in Settings'],
])('%s with %j reads %j', (key, params, text) => {
  expect(string(key, params)).toBe(text);
});

it('lets the app replace single kit texts and keeps their neighbours', () => {
  expect(string(keldane.search.actions.clear.actionBtn)).toBe('Clear All');
  expect(string(keldane.search.actions.clear.accessibility)).toBe('Clear Recent Search');
  expect(string(keldane.cart.outOfStock)).toBe('Out of Stock');
});

it('rounds half a cent up, also on phones that would round to the even cent', () => {
  // Keeps the real constructor, as the mock would otherwise call itself without end.
  const { NumberFormat } = Intl;
  // `roundingMode` stands after the spread, so it overrides one that the helper passes. Half-even
  // would make 25.32 of 25.325, as 2 is even.
  jest
    .spyOn(Intl, 'NumberFormat')
    .mockImplementation(
      (_locale, options) => new NumberFormat('en', { ...options, roundingMode: 'halfEven' }),
    );
  expect(new I18nHelper().currency(25.325, 'USD')).toBe('$25.33');
});

it('formats numbers for the locale', () => {
  expect(i18n.number(1234)).toBe('1,234');
  expect(i18n.number(4.56, { maximumFractionDigits: 1 })).toBe('4.6');
});
