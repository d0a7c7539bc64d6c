/*
 * Pins darkening in both notations, halves included: Math.round(-1.5) is -1, so 3 becomes 2.
 */
import { darken } from './shades';

it.each([
  [darken, '#227d74', 15, '#1d6a63'],
  [darken, '#ffffff', 50, '#808080'],
  [darken, '#030303', 50, '#020202'],
  [darken, 'rgb(34, 125, 116)', 15, 'rgb(29,106,99)'],
])('%p takes %s by %d to %s', (shade, color, percent, expected) => {
  expect(shade(color, percent)).toBe(expected);
});
