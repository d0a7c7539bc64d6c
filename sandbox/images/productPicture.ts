/*
 * Draws a product in one of its views as an SVG. The view's name picks a scene function from a
 * table, and that function joins a backdrop to the subject's drawing, or to a piece of its cloth.
 * The scenes work in the coordinates of one 400 by 500 sheet, whatever size is asked for. How a
 * garment is framed depends on whether it stands, hangs or does neither.
 */
import { createPen } from './drawing/createPen';
import { box } from './drawing/paths';
import { EVERYWHERE, floor, sunlight, wall } from './drawing/studio';
import { fill, group, lightness, svgDocument } from './drawing/svg';
import { grain } from './drawing/weave';
import { drawSubject, hangs, PEG, stands } from './drawSubject';
import type { Garment, Size, Subject, View } from './types';

const SHEET: Size = { width: 400, height: 500 };

/**
 * Read from right to left, the transform moves focusY to zero, scales, then moves it to 250, the
 * middle of the sheet. With scale 1.04 and focus 260, y 260 lands on 250 and y 360 on 354.
 */
const zoomed = (scale: number, focusY: number, content: string) =>
  group(`translate(0 250) scale(${scale}) translate(0 ${-focusY})`, content);

/** Pale things get a deeper backdrop, so that they do not vanish into it. */
const isPale = ({ hex }: Subject) => lightness(hex) > 0.72;

function staged(subject: Subject): string {
  const backdrop = wall(isPale(subject) ? '#d9cfc0' : '#e8e0d3') + sunlight(0.24);
  const drawing = drawSubject(subject, 's', true);
  // The floor is zoomed along with the drawing, as the peg is below, so that the piece keeps
  // touching what holds it.
  if (stands(subject.garment)) return backdrop + zoomed(1, 268, floor(352, '#efe9de') + drawing);
  return backdrop + (hangs(subject.garment) ? zoomed(1.04, 246, PEG + drawing) : drawing);
}

/** Things that would fill the picture to its edges. */
const FLAT_SCALES: Partial<Record<Garment, number>> = { sofa: 0.94, rug: 0.84, lamp: 0.9 };

function flatBackdrop(subject: Subject): string {
  // The page of a gift card or a donation draws light buttons over this picture.
  if (['giftCard', 'letter'].includes(subject.garment)) return fill(EVERYWHERE, '#6b5a48');
  return wall(isPale(subject) ? '#e4dfd6' : '#f0ede7');
}

const flat = (subject: Subject) =>
  flatBackdrop(subject) +
  zoomed(
    FLAT_SCALES[subject.garment] ?? 1.04,
    stands(subject.garment) ? 284 : 260,
    drawSubject(subject, 's', false),
  );

const closeUp = (subject: Subject) =>
  wall('#e4dccf') + zoomed(2.2, stands(subject.garment) ? 300 : 178, drawSubject(subject, 's', false));

/**
 * The cloth is cut far larger than what is seen: at scale 1.7 about 235 units of its 520 width
 * show, at scale 6 about 67, so its edges stay outside the picture.
 */
function material(subject: Subject, draped: boolean): string {
  const pen = createPen(subject, 's');
  pen.cloth(box(-260, -20, 260, 520));
  pen.add(grain(subject.hex));
  if (draped)
    pen.folds(
      [-150, 40, 20, 480, 44, -50],
      [-30, 20, 140, 470, 56, 40],
      [60, 60, 190, 340, 26, 20],
      [-190, 190, -90, 470, 30, -20],
    );
  return fill(EVERYWHERE, subject.hex) + zoomed(draped ? 1.7 : 6, 250, pen.finish().markup);
}

const SCENES: Record<View, (subject: Subject) => string> = {
  alternate10: staged,
  lifestyle: flat,
  large: flat,
  alternate1: closeUp,
  alternate2: (subject) => material(subject, true),
  swatch: (subject) => material(subject, false),
};

/**
 * The scene table is also the list of valid views. Testing own keys only keeps names such as
 * "toString" from passing.
 */
export const isView = (name: string): name is View => Object.hasOwn(SCENES, name);

export const productPicture = (subject: Subject, view: View, size: Size) =>
  svgDocument(size, SHEET, SCENES[view](subject));
