/*
 * Hands the tests of adds to the bag to `underEachFailure`.
 */
import { testAddsUnder } from './testAddsUnder';
import { underEachFailure } from './underEachFailure';

underEachFailure(testAddsUnder);
