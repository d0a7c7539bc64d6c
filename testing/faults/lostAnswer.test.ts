/*
 * Registers the suites for roads, account changes, sign-ins, surveys and the quiz, each with the
 * fault kind 'lose-answer'.
 */
import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSignInsUnder } from './testSignInsUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('lose-answer');
testAccountChangesUnder('lose-answer');
testSignInsUnder('lose-answer');
testSurveysUnder('lose-answer');
testQuizUnder('lose-answer');
