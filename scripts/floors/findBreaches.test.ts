/*
 * Tries the import rules on single imports, and the basket rule on a piece of code, with no files
 * read. Paths alone decide most cases, so the files named here need not exist.
 */
import { findBasketBreaches, findBreaches } from './findBreaches';

const BUTTON = 'src/components/CTAButton/CTAButton.tsx';
const CART = 'src/screens/Cart/Cart.tsx';

// The fourth value is the imported name; without one it is `Platform`, which matters only for
// imports of `react-native`.
test.each([
  [BUTTON, '@/features/product/ProductPage/page/ProductPage', 'floors'],
  [BUTTON, '../../features/product/ProductPage/page/ProductPage', 'floors'],
  ['src/features/tiles/x.ts', '@/features/bag/y', 'floors'],
  ['src/foundation/x.ts', '@/screens/Checkout/types', 'floors'],
  ['src/qvcomponents/x.ts', '@/analytics/y', 'floors'],
  ['src/features/unlisted/x.ts', 'react', 'floors'],
  [CART, '@/sandbox/settings', 'floors'],
  [CART, '@/screens/Checkout/useGuestTokenWatch', 'screens'],
  [CART, '../Checkout/useGuestTokenWatch', 'screens'],
  [CART, '../../state/hooks', 'paths'],
  [CART, 'expo-haptics', 'native-modules'],
  [CART, 'react-native', 'native-modules'],
  ['src/platform/x.ts', 'react-native-screens/src/fabric/ScreenNativeComponent', 'private-files'],
  ['sandbox/x.ts', '@/commerce/y', 'sandbox'],
  [CART, '@/state/dormant/y', 'dormant'],
  ['src/state/x.test.ts', './dormant/y', 'dormant'],
  ['testing/x.ts', '@/state/dormant/y', 'dormant'],
  [CART, 'react-native', 'modals', 'Modal'],
])('%s may not take a value from %s', (file, from, rule, value = 'Platform') => {
  // The array has one element, so a second breach would fail, too. The colons pin the rule's name
  // to its place in the line.
  expect(findBreaches(file, [{ from, values: [value] }])).toEqual([expect.stringContaining(`: ${rule}: `)]);
});

// Near misses of the rules above: the same folder, a type alone, a selector from a higher floor,
// platform itself, a test, and dormant code that uses dormant code.
test.each([
  [CART, '@/features/bag/y', ['y']],
  [CART, '@/screens/Cart/list/y', ['y']],
  ['src/foundation/x.ts', '@/screens/Checkout/types', []],
  ['src/foundation/x.ts', '@/state/selectors/cart', ['getCart']],
  ['src/platform/x.ts', 'expo-haptics', ['y']],
  ['src/platform/x.ts', 'react-native', ['Modal']],
  ['src/foundation/x.test.ts', '@/testing/sandbox', ['sandbox']],
  ['src/state/dormant/x.test.ts', '@/foundation/dormant/y', ['y']],
])('%s may import %s', (file, from, values) => {
  expect(findBreaches(file, [{ from, values }])).toEqual([]);
});

test('only state/cart changes the basket, and everyone may read it', () => {
  // The line break before `.addPayment` must not hide the call, and `fetchCart` only reads.
  const code = 'await commerceDataSource\n  .addPayment(id, card); await commerceDataSource.fetchCart();';
  const breaches = [CART, 'src/state/cart/payments.ts', 'src/screens/Cart/Cart.test.tsx'].map(
    (file) => findBasketBreaches(file, code).length,
  );
  expect(breaches).toEqual([1, 0, 0]);
});
