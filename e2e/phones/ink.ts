/*
 * Turns laid-out views and text into boxes on the screen, so that their places can be compared. A
 * line's box is put together from those of its spans.
 */
import type { Paragraph } from './native/layout/paragraph';
import type { Point } from './native/types';

/** In points, from the screen's corner. */
export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const boxOf = ({ x, y, width, height }: Point & { width: number; height: number }): Box => ({
  left: x,
  top: y,
  right: x + width,
  bottom: y + height,
});

/**
 * Boxes that do not meet give one turned inside out: 0 to 10 and 20 to 30 share a left of 20 and a
 * right of 10. Callers have to check the size.
 */
export const common = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

export const around = (boxes: Box[]): Box => ({
  left: Math.min(...boxes.map(({ left }) => left)),
  top: Math.min(...boxes.map(({ top }) => top)),
  right: Math.max(...boxes.map(({ right }) => right)),
  bottom: Math.max(...boxes.map(({ bottom }) => bottom)),
});

export const textOf = ({ lines }: Paragraph) =>
  lines
    .flatMap(({ spans }) => spans.map(({ text }) => text))
    .join('')
    .trim();

/** How far the letters of each line reach, and not only the lines that they stand on. */
export const inkOf = ({ lines }: Paragraph, at: Point): Box[] =>
  lines.flatMap(({ spans, baseline }) => {
    const letters = spans
      .filter(({ inline, text }) => !inline && text.trim())
      .map(({ face, size, text, x, width }) => {
        // The reach is a share of the font size. At size 20, a reach.right 0.1 beyond the advance
        // puts the right edge 2 points past the span's width.
        const reach = face.reach(text);
        return {
          left: at.x + x - reach.left * size,
          right: at.x + x + width + (reach.right - reach.advance) * size,
          top: at.y + baseline - reach.up * size,
          bottom: at.y + baseline + reach.down * size,
        };
      });
    return letters.length > 0 ? [around(letters)] : [];
  });
