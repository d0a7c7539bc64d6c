import { testRoadUnder } from './testRoadUnder';

testRoadUnder('lose-answer');
