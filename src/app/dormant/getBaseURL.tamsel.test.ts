/**
 * @brand tamsel
 */

import { getBaseURL } from './getBaseURL';

test('the brand’s own links begin with its scheme', () => {
  // Holds for iOS, as other systems get "app/" after the scheme.
  expect(getBaseURL()).toBe('dazedeved://');
});
