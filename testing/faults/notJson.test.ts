/*
 * Registers the suites for roads, account changes, sign-ins, surveys and the quiz, each with the
 * fault kind 'not-json'.
 */
import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSignInsUnder } from './testSignInsUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('not-json');
testAccountChangesUnder('not-json');
testSignInsUnder('not-json');
testSurveysUnder('not-json');
testQuizUnder('not-json');
