/** @brand tamsel */

import { testNextBagsUnder } from './testNextBagsUnder';
import { testRoadsUnder } from './testRoadsUnder';
import { underEachFailure, underRepeats } from './underEachFailure';

// Gets the two test functions uncalled, to run them per failure.
underEachFailure(testNextBagsUnder, testRoadsUnder);
// Adds repeats for both.
underRepeats(testNextBagsUnder, testRoadsUnder);
