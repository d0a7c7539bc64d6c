/*
 * Draws each pattern as strokes over a whole sheet, with nothing clipped yet. `weave` picks the
 * drawing by name and passes it the cloth's colour and a contrast: ink on very light cloth, ivory
 * on all other.
 */
import type { Pattern } from '@/sandbox/images/types';
import { box, repeat } from './paths';
import { fill, lightness, shade, stroke } from './svg';

const IVORY = '#f6f1e6';
const INK = '#1f2d4d';
const OCHRE = '#d9b45b';

/**
 * The lines run past the sheet of 400 by 500, which leaves room to turn the pattern on slanted
 * pieces.
 */
const down = (step: number, offset = 0) => repeat(-264 + offset, 264, step, (x) => `M${x} -40V560`);
const across = (step: number, offset = 0) => repeat(-40 + offset, 560, step, (y) => `M-280 ${y}H280`);
const grid = (step: number, offset = 0) => down(step, offset) + across(step, offset);

/** One twist of a cable, drawn as a tile: written out for a whole sheet, a picture of sweaters takes 300 KB. */
function cables(hex: string): string {
  const [width, height] = [24, 16];
  const edges = `M0 0V${height}M${width} 0V${height}`;
  // A tile cuts off what crosses its edges, so the twist is repeated at both sides and in the rows
  // above and below to join up with its neighbours.
  const twists = [0, width]
    .flatMap((x) => [-1, 0, 1].map((row) => `M${x - 6} ${row * height - 6}c0 10 12 8 12 19`))
    .join('');
  const tile = [
    stroke(edges, shade(hex, -0.3), 15, 0.5),
    stroke(twists, shade(hex, -0.4), 8.5, 0.5),
    stroke(twists, shade(hex, 0.06), 6.5),
    stroke(twists, shade(hex, 0.3), 2, 0.35),
    stroke(`M${width / 2} 0V${height}`, shade(hex, 0.14), 2.5, 0.7),
  ].join('');
  // Named after the colour, so two cables share an id only when their tiles are the same.
  const id = `cables${hex.slice(1)}`;
  return (
    `<pattern id="${id}" width="${width}" height="${height}" patternUnits="userSpaceOnUse">${tile}</pattern>` +
    fill(box(-280, -40, 280, 560), `url(#${id})`)
  );
}

const WEAVES: Record<Pattern, (hex: string, contrast: string) => string> = {
  solid: () => '',
  stripe: (_, contrast) => stroke(across(19), contrast, 7.5, 0.94),
  pinstripe: (_, contrast) => stroke(down(8), contrast, contrast === INK ? 1 : 3.4, 0.8),
  check: (_, contrast) => stroke(down(14), contrast, 7, 0.5) + stroke(across(14), contrast, 7, 0.5),
  // The wide bars lie 48 apart, with one at 24 to either side of the centre, and the ochre lines
  // run halfway between them, one along the centre itself.
  plaid: (hex) =>
    stroke(down(48), '#10151f', 21, 0.36) +
    stroke(across(48), '#10151f', 21, 0.36) +
    stroke(grid(48), shade(hex, 0.3), 3, 0.45) +
    stroke(grid(48, 24), OCHRE, 1.1, 0.65),
  cable: cables,
  rib: (hex) => stroke(down(5), shade(hex, -0.45), 1.6, 0.3),
  herringbone: (hex) =>
    stroke(
      repeat(0, 520, 6, (y) => `M-240 ${y}${'l6 5 6 -5'.repeat(40)}`),
      shade(hex, lightness(hex) > 0.5 ? -0.4 : 0.4),
      1.4,
      0.4,
    ),
  // Round caps turn dashes of 0.1 into dots about 4 across, 18 apart. Odd rows shift by 9, half
  // that distance.
  dots: (_, contrast) =>
    `<g stroke-linecap="round">${stroke(
      repeat(0, 52, 1, (row) => `M${-280 + (row % 2) * 9} ${row * 10}H280`),
      contrast,
      4,
      0.92,
      '0.1 17.9',
    )}</g>`,
};

/** A whole sheet of the pattern, to be clipped to each piece of cloth. */
export const weave = (pattern: Pattern, hex: string) =>
  WEAVES[pattern](hex, lightness(hex) > 0.82 ? INK : IVORY);

/** The threads themselves: costly to paint, and seen only from close by. */
export const grain = (hex: string) =>
  stroke(across(2.5), shade(hex, -0.5), 0.5, 0.09) + stroke(down(2.5), shade(hex, 0.6), 0.5, 0.06);
