/*
 * Checks the widths, left offsets and masks of card decks, mostly at the edges where the geometry
 * changes.
 */
import { stackedGeometry } from './stackedGeometry';

// The window is 400 wide, so 0.84 gives 336. Heights 700 and 699 lie on either side of the switch
// from 0.75 to 0.64. The small size gives 272, and (400 - 272) / 2 - 10 = 54.
test.each([
  [{}, 800, { width: 336, left: 20, mask: 0 }],
  [{ indent: 32 }, 800, { width: 336, left: 32, mask: 0 }],
  [{ smallStacked: true }, 700, { width: 300, left: 0, mask: 20 }],
  [{ smallStacked: true }, 699, { width: 256, left: 0, mask: 20 }],
  [{ smallStacked: true, skipCardClippingMask: true }, 800, { width: 300, left: 20, mask: 0 }],
  [{ smallStacked: true, size: 'small' }, 800, { width: 272, left: 54, mask: 0 }],
])('a deck with %j in a window 400 by %d', (deck, height, expected) => {
  // `toMatchObject` leaves the card's height, which is not listed, out of the comparison.
  expect(stackedGeometry(deck, { width: 400, height })).toMatchObject(expected);
});
