import { icons } from '@iconify-json/lucide/icons.json';
import { NAVY } from './colors';
import { type Box, centred, type Drawing, fit } from './drawing';

export type GlyphName = keyof typeof icons;

export interface GlyphStyle {
  color?: string;
  filled?: boolean;
  /** In points, whatever the glyph's size: that is what makes the set look like one hand. */
  lineWidth?: number;
}

const LINE_WIDTH = 1.15;

export function glyph(
  name: GlyphName,
  box: Box,
  { color = NAVY, filled = false, lineWidth = LINE_WIDTH }: GlyphStyle = {},
): string {
  const outline = icons[name].body.replaceAll('currentColor', color);
  const body = filled ? outline.replaceAll('fill="none"', `fill="${color}"`) : outline;
  const margin = lineWidth / 2 + 0.1;
  return fit((scale) => body.replace(/stroke-width="[\d.]+"/g, `stroke-width="${lineWidth / scale}"`), {
    x: box.x + margin,
    y: box.y + margin,
    width: box.width - 2 * margin,
    height: box.height - 2 * margin,
  });
}

/** A glyph that fills its canvas, or only `ink` points in the middle of it. */
export function icon(
  name: GlyphName,
  width: number,
  height: number,
  style: GlyphStyle & { ink?: number } = {},
): Drawing {
  return {
    width,
    height,
    body: glyph(name, centred(width, height, style.ink ?? width, style.ink ?? height), style),
  };
}
