/*
 * Checks that `CreateWebStyles` returns the same object, not a copy.
 */
import { CreateWebStyles } from './webHelpers';

test('a phone takes a page’s styles as they are', () => {
  const styles = { page: { minHeight: '100vh' } };
  expect(CreateWebStyles(styles)).toBe(styles);
});
