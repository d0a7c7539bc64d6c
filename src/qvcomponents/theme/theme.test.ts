import { lighten } from '@/qvcomponents/dormant/theme/lighten';
import {
  conditionalStyle,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from '@/qvcomponents/dormant/theme/styleHelpers';
import { darken } from './shades';

it.each([
  [darken, '#227d74', 15, '#1d6a63'],
  [darken, '#ffffff', 50, '#808080'],
  [darken, '#030303', 50, '#020202'],
  [darken, 'rgb(34, 125, 116)', 15, 'rgb(29,106,99)'],
  [lighten, '#227D74', 15, '#439189'],
  [lighten, 'transparent', 15, 'transparent'],
])('%p takes %s by %d to %s', (shade, color, percent, expected) => {
  expect(shade(color, percent)).toBe(expected);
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
  expect(extractFont({ fontSize: 14, letterSpacing: 0.5, fontWeight: '600', fontFamily: 'F' })).toBe(
    '600 16px/16.8px F',
  );
  expect(extractFont({})).toMatch(/^400 16px\/19\.2px -apple-system/);
});
