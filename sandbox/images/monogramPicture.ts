/*
 * Draws the small square pictures for monogram choices: a sample of initials for a font code, and
 * a plain patch of colour for a thread code.
 */
import { colour, PALETTES } from '@/sandbox/catalogue/colours';
import { pick } from '@/sandbox/catalogue/seeded';
import { EVERYWHERE } from './drawing/studio';
import { fill, group, stroke, svgDocument } from './drawing/svg';

const SIZE = { width: 120, height: 120 };
const THREAD = '#1f2d4d';
const INITIALS = stroke(
  'M-30,42 L-30,78 L-22,78 C2,78 2,42 -22,42 Z M18,42 C-2,42 -2,78 18,78 C38,78 38,42 18,42',
  THREAD,
  3,
);

/**
 * The order of the tests matters. The prefixes come before the "1" ending, so "SCR1" gives the
 * slanted pair and "CIRCLE1" the ringed one, not the single letter; an unknown code gets the plain
 * pair.
 */
function lettering(fontCode: string): string {
  if (fontCode.startsWith('SCR')) return group('translate(17 0) skewX(-16)', INITIALS);
  if (fontCode.startsWith('CIRCLE')) return INITIALS + stroke('M0,14 A46,46 0 1 0 0.1,14', THREAD, 2);
  if (fontCode.endsWith('1')) return stroke('M-14,36 L-14,84 L-3,84 C28,84 28,36 -3,36 Z', THREAD, 3);
  return INITIALS;
}

export const fontPicture = (code: string) =>
  svgDocument(SIZE, SIZE, fill(EVERYWHERE, '#f4efe4') + lettering(code));

export const threadPicture = (code: string) =>
  svgDocument(SIZE, SIZE, fill(EVERYWHERE, colour(pick(PALETTES.country, code)).hex));
