import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testRoadUnder } from './testRoadUnder';

testRoadUnder('lose-answer');
testAccountChangesUnder('lose-answer');
