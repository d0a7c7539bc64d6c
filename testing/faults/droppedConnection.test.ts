import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testQuizUnder } from './testQuizUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('drop');
testAccountChangesUnder('drop');
testSurveysUnder('drop');
testQuizUnder('drop');
