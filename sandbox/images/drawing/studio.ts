/*
 * Draws the setting behind a picture, with shapes that reach far beyond the sheet.
 */
import { box } from './paths';
import { fill, gradient, shade, stroke } from './svg';

/** Far enough out to fill a picture of any proportions. */
const REACH = 1500;

export const EVERYWHERE = box(-REACH, -REACH, REACH, REACH);

/**
 * The gradient's id is fixed, so a picture should hold one wall.
 */
export const wall = (hex: string) =>
  `<defs>${gradient(
    'wall',
    [1, 1],
    [
      [0.42, shade(hex, 0.3)],
      [0.54, hex],
      [0.68, shade(hex, -0.07)],
    ],
  )}</defs>${fill(EVERYWHERE, 'url(#wall)')}`;

export const floor = (y: number, hex: string) =>
  fill(box(-REACH, y, REACH, REACH), hex) +
  stroke(`M${-REACH},${y} L${REACH},${y}`, shade(hex, -0.3), 1, 0.25);

/** Afternoon sun through a four-paned window. */
export function sunlight(opacity: number): string {
  // Four panes of 116 by 146 with bars of 12 between them, which the skew below slants like light
  // falling sideways.
  const panes = [0, 1]
    .flatMap((column) =>
      [0, 1].map((row) => box(-230 + column * 128, 30 + row * 158, -114 + column * 128, 176 + row * 158)),
    )
    .join(' ');
  const glow = [4, 9].map((width) => stroke(panes, '#fffaf0', width, opacity / 5)).join('');
  return `<g transform="skewY(16)">${glow}${fill(panes, '#fffaf0', opacity)}</g>`;
}
