import { testRoadUnder } from './testRoadUnder';

testRoadUnder('not-json');
