/*
 * Checks `getDistance` on known pairs of points, including rounding to a step and two identical
 * places.
 */
import { getDistance } from './getDistance';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

// One degree along the equator is about 69.17 miles: 69 in steps of 1, and 75 in steps of 25, as
// 2.77 steps round to 3.
test.each([
  [at(0, 0), at(0, 1), 1, 69],
  [at(0, 0), at(0, 1), 25, 75],
  [at(0, 0), at(0, 0.01), 1, 1],
  [at(40.7243, -74.0018), at(34.0693, -118.4006), 1, 2456],
  // Its cosine comes out just above 1.
  [at(0.08, 5), at(0.08, 5), 1, 0],
])('from %j to %j in steps of %d is %d miles', (from, to, step, miles) => {
  expect(getDistance(from, to, step)).toBe(miles);
});
