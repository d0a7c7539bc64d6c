import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testRoadUnder } from './testRoadUnder';

testRoadUnder('drop');
testAccountChangesUnder('drop');
