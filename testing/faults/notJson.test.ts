import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('not-json');
testAccountChangesUnder('not-json');
testSurveysUnder('not-json');
testQuizUnder('not-json');
