/** @brand tamsel */

import { testNextBagsUnder } from './testNextBagsUnder';
import { testRoadsUnder } from './testRoadsUnder';
import { underEachFailure } from './underEachFailure';

underEachFailure(testNextBagsUnder, testRoadsUnder);
