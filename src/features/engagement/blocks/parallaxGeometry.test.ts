/*
 * Checks the scroll geometry of a two-picture grid against numbers that can be worked out by hand.
 */
import { parallaxGeometry } from './parallaxGeometry';

test('rows overlap by half a picture, and each fades in over its own height', () => {
  // The mean height is 400, so the step is 200 and a row is 200 + 30. The start is 0 + 182 - 800 =
  // -618, and the second row begins fading at -618 + 200 = -418.
  const items = [{ size: { height: 300 } }, { size: { height: 500 } }];
  const { rowHeight, drift, fadeOf } = parallaxGeometry(items, { y: 0, height: 460 }, 800);

  expect(rowHeight).toBe(230);
  expect(drift).toEqual({ inputRange: [-618, 642], outputRange: [100, -150] });
  expect(fadeOf(1, 300).inputRange).toEqual([-418, -318, -268, -118]);
});
