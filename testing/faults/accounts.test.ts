/*
 * Hands the account changes, sign-ins, surveys and quiz to `underEachFailure`, then tests given-up
 * sign-ins once, outside it.
 */
import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testGivenUpSignIns, testSignInsUnder } from './testSignInsUnder';
import { testSurveysUnder } from './testSurveysUnder';
import { underEachFailure } from './underEachFailure';

underEachFailure(testAccountChangesUnder, testSignInsUnder, testSurveysUnder, testQuizUnder);
testGivenUpSignIns();
