import { testRoadUnder } from './testRoadUnder';

testRoadUnder({ status: 500 });
