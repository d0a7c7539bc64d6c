/*
 * Writes the basic SVG elements as strings and does the sums on colours that the drawings share.
 * Colours must be written as `#rrggbb`, because the channels are cut out by position.
 */
import type { Size } from '@/sandbox/images/types';

const channelsOf = (hex: string) =>
  [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16));

/**
 * Moves each channel towards the other colour by `share`, from 0 to 1: black mixed half with white
 * gives 127.5, rounded to 128, hence `#808080`. The padding keeps two digits for channels below
 * 16.
 */
function mix(hex: string, other: string, share: number): string {
  const target = channelsOf(other);
  const channels = channelsOf(hex).map((value, index) =>
    Math.round(value + ((target[index] ?? 0) - value) * share),
  );
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Lighter for an amount above 0, darker below. */
export const shade = (hex: string, amount: number) =>
  mix(hex, amount > 0 ? '#ffffff' : '#140e0a', Math.abs(amount));

/** From 0 for black to 1 for white. */
export function lightness(hex: string): number {
  const [red = 0, green = 0, blue = 0] = channelsOf(hex);
  return (0.3 * red + 0.59 * green + 0.11 * blue) / 255;
}

export const fill = (path: string, paint: string, opacity = 1) =>
  `<path d="${path}" fill="${paint}" fill-opacity="${opacity}"/>`;

export const stroke = (path: string, paint: string, width: number, opacity = 1, dashes = 'none') =>
  `<path d="${path}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-dasharray="${dashes}"/>`;

export const dot = (x: number, y: number, radius: number, paint: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${paint}"/>`;

export const group = (transform: string, content: string) => `<g transform="${transform}">${content}</g>`;

type Stop = [offset: number, colour: string, opacity?: number];

export const gradient = (id: string, [x2, y2]: [number, number], stops: Stop[]) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x2}" y2="${y2}">${stops
    .map(
      ([offset, colour, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('')}</linearGradient>`;

/** A picture of the given size that shows at least `sheet`, centred on x = 0. */
export function svgDocument({ width, height }: Size, sheet: Size, content: string): string {
  // The larger ratio wins, so the sheet fits both ways and the spare room falls evenly on two
  // sides. A sheet of 400 by 500 in a picture of 600 by 600 gives a scale of 0.833 and the view
  // box -250 0 500 500. The xlink namespace is declared for the pen's `xlink:href`.
  const scale = Math.max(sheet.width / width, sheet.height / height);
  const viewBox = [(-width * scale) / 2, (sheet.height - height * scale) / 2, width * scale, height * scale];
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" ` +
    `viewBox="${viewBox.join(' ')}" stroke-linejoin="round">${content}</svg>`
  );
}
