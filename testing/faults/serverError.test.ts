/*
 * Registers the road, account, sign-in, survey and quiz tests for one failure, a request answered
 * with status 500.
 */
import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSignInsUnder } from './testSignInsUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder({ status: 500 });
testAccountChangesUnder({ status: 500 });
testSignInsUnder({ status: 500 });
testSurveysUnder({ status: 500 });
testQuizUnder({ status: 500 });
