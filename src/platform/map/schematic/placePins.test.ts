/*
 * Checks pins on a 400 by 400 map where one degree is 20,000 points.
 */
import { PIN, placePins } from './placePins';

const region = { latitude: 0, longitude: 0, latitudeDelta: 0.02, longitudeDelta: 0.02 };
const place = (...points: [latitude: number, longitude: number][]) =>
  placePins(
    points.map(([latitude, longitude]) => ({ coordinate: { latitude, longitude } })),
    region,
    { width: 400, height: 400 },
  );

// 0.005 degrees make 100 points.
test('near places are to scale, with north up', () => {
  expect(place([0, 0], [0.005, -0.005])).toMatchObject([
    { x: 200, y: 200 },
    { x: expect.closeTo(100), y: 100 },
  ]);
});

// All three project to about 354,46. In steps of 4, the later ones move left to 326 and 298.
test('far places in one direction stand side by side inside the map', () => {
  const pins = place([1, 1], [2, 2], [3, 3]);
  for (const [index, { x, y }] of pins.entries()) {
    expect(y).toBeGreaterThanOrEqual(PIN.height);
    expect(x).toBeLessThanOrEqual((pins[index - 1]?.x ?? 400) - PIN.width);
  }
});
