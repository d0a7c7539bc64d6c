/** @brand tamsel */

import { testOrdersAmidChanges } from './testOrdersAmidChanges';

// The same call as in the plain test, under the docblock's brand.
testOrdersAmidChanges();
