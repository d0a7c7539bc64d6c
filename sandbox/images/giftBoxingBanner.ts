/*
 * Joins a plain backdrop, a standing navy box and two lines of text into one SVG of 1000 by 288;
 * both lines start at x -170, to the right of the box at -330.
 */
import { lettering } from './drawing/lettering';
import { EVERYWHERE } from './drawing/studio';
import { fill, svgDocument } from './drawing/svg';
import { item, standing } from './scenes/props';

const SIZE = { width: 1000, height: 288 };

const words = (text: string, y: number, size: number) =>
  lettering(text, { x: -170, y, size, paint: '#041e3a' });

/** The strip above a member's gift options. */
export const giftBoxingBanner = () =>
  svgDocument(
    SIZE,
    SIZE,
    fill(EVERYWHERE, '#efe8dc') +
      standing(item('giftBox', 'Navy'), 'box', -330, 250, 0.6) +
      words('Wrapped with our compliments', 134, 42) +
      words('Gift boxes are free for members.', 188, 30),
  );
