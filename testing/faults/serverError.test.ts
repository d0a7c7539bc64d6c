import { testAccountChangesUnder } from './testAccountChangesUnder';
import { testRoadUnder } from './testRoadUnder';

testRoadUnder({ status: 500 });
testAccountChangesUnder({ status: 500 });
