/*
 * Checks that insets above zero pass through unchanged and that zero gives the fallback heights.
 */
import { bottomBarHeightOf, topBarHeightOf } from './deviceBarHeights';

it.each([
  [{ top: 47, bottom: 20 }, [47, 20]],
  [{ top: 0, bottom: 0 }, [44, 34]],
])('on iOS, insets of %j give bars of %j', (insets, heights) => {
  expect([topBarHeightOf(insets), bottomBarHeightOf(insets)]).toEqual(heights);
});
