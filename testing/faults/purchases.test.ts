/*
 * Hands the road tests to `underEachFailure` as a function it can call.
 */
import { testRoadsUnder } from './testRoadsUnder';
import { underEachFailure } from './underEachFailure';

underEachFailure(testRoadsUnder);
