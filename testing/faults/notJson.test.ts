import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testRoadUnder } from './testRoadUnder';

testRoadUnder('not-json');
testAccountChangesUnder('not-json');
