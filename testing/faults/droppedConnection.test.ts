/*
 * Runs the road, account changes, sign-ins, surveys and quiz, each under the one failure named
 * "drop".
 */
import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSignInsUnder } from './testSignInsUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('drop');
testAccountChangesUnder('drop');
testSignInsUnder('drop');
testSurveysUnder('drop');
testQuizUnder('drop');
