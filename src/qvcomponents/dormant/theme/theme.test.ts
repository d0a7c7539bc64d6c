/*
 * Checks the colour, style-splitting and font helpers on small inputs with exact results.
 */
import { lighten } from './lighten';
import { conditionalStyle, extractFont, extractHostStyles, extractSandwichedStyles } from './styleHelpers';

// For the first channel, hex 22 is 34; 15 percent of the remaining 221 adds about 33, giving 67,
// hex 43. A colour without channels to blend comes back unchanged.
it.each([
  ['#227D74', '#439189'],
  ['transparent', 'transparent'],
])('takes %s up to %s', (color, expected) => {
  expect(lighten(color, 15)).toBe(expected);
});

it('splits a style between an outer and an inner view', () => {
  expect(
    extractHostStyles([
      { width: 100, margin: 5 },
      { padding: 4, minHeight: 1 },
    ]),
  ).toEqual([
    { width: 100, margin: 5 },
    { padding: 4, minHeight: 1, width: '100%' },
  ]);
  expect(
    extractSandwichedStyles({ flex: 1, flexDirection: 'row', backgroundColor: 'red', alignItems: 'center' }),
  ).toEqual([{ flex: 1 }, { backgroundColor: 'red' }, { flexDirection: 'row', alignItems: 'center' }]);
  expect(extractHostStyles(undefined)).toEqual([{}, {}]);
  expect(conditionalStyle(false, { flex: 1 })).toEqual({});
});

it('describes a font', () => {
  // The size is 14 + 4 × 0.5 = 16, but the line height comes from the unwidened size: 1.2 × 14 =
  // 16.8.
  expect(extractFont({ fontSize: 14, letterSpacing: 0.5, fontWeight: '600', fontFamily: 'F' })).toBe(
    '600 16px/16.8px F',
  );
  expect(extractFont({})).toMatch(/^400 16px\/19\.2px -apple-system/);
});
