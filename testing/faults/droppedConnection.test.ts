import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testRoadUnder } from './testRoadUnder';
import { testSurveysUnder } from './testSurveysUnder';

testRoadUnder('drop');
testAccountChangesUnder('drop');
testSurveysUnder('drop');
