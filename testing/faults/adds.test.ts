import { testAddsUnder } from './testAddsUnder';
import { underEachFailure, underRepeats } from './underEachFailure';

underEachFailure(testAddsUnder);
underRepeats(testAddsUnder);
