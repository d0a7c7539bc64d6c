/*
 * Checks the arithmetic of the overlay without rendering it: where a picture's flight ends, and
 * which touches count as an edge swipe.
 */
import { getFlight } from './getFlight';
import { isEdgeSwipe } from './useEdgeSwipe';

test.each([
  ['men-shirts', '/for-you', { height: 200, target: { x: 120, y: 150 }, finalHeight: 500 }],
  ['home-rugs', '/for-you', { height: 160, target: { x: 120, y: 120 }, finalHeight: 400 }],
  ['home-rugs', '/shop/pindex/home', { height: 200, target: { x: 120, y: 150 }, finalHeight: 500 }],
])('a picture of %s on %s grows to the width of the screen', (c_CategoryCode, path, expected) => {
  const pressed = { imageDims: { width: 160, height: 200 }, item: { c_CategoryCode } };
  expect(getFlight(pressed, path, 400)).toEqual({ scale: 2.5, ...expected });
});

// Each row changes one value of a valid swipe that started at 25 - 15 = 10. With moveX 45 the
// start becomes 30, outside the edge.
test.each([
  ['starts at the edge', {}, true],
  ['starts 30 points in', { moveX: 45 }, false],
  ['has not left the edge yet', { moveX: 20 }, false],
  ['moves down first', { dy: 5 }, false],
  ['uses two fingers', { numberActiveTouches: 2 }, false],
])('a touch that %s', (_, change, isTaken) => {
  expect(isEdgeSwipe({ numberActiveTouches: 1, moveX: 25, dx: 15, dy: -4, ...change })).toBe(isTaken);
});
