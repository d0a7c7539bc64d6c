import { testRoadUnder } from './testRoadUnder';

testRoadUnder('drop');
