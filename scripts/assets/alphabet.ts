/*
 * Turns a fixed set of letters from a font package into SVG outlines and widths, written as one
 * JSON file keyed by letter.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { create } from 'fontkit';

const FACE = require.resolve('@expo-google-fonts/newsreader/400Regular/Newsreader_400Regular.ttf');
const LETTERS = " .,'&ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";
const TARGET = path.resolve(__dirname, '../../sandbox/images/drawing/alphabet.json');

/** The outlines in which the sandbox letters its pictures. Which fonts a computer has is anybody's guess. */
export function writeAlphabet(): void {
  const font = create(readFileSync(FACE));
  if (!('layout' in font)) throw new Error(`${FACE} holds several fonts`);
  // Brings the font to 1000 units per em; at 2000 units, a width of 1100 becomes 550.
  const em = 1000 / font.unitsPerEm;
  const letters = [...LETTERS].map((letter) => {
    const [glyph] = font.layout(letter).glyphs;
    // Fonts count upwards and SVG downwards, hence the negative vertical scale.
    const outline = glyph?.path
      .scale(em, -em)
      .toSVG()
      .replace(/\d+\.\d+/g, (number) => `${Math.round(Number(number))}`);
    return [letter, { width: Math.round((glyph?.advanceWidth ?? 0) * em), outline }];
  });
  writeFileSync(TARGET, `${JSON.stringify(Object.fromEntries(letters), null, 2)}\n`);
}
