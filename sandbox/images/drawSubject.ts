/*
 * Turns a subject into SVG markup with a fitting shadow. The garment's name picks a drawing
 * function, which leaves its strokes in a fresh pen, and `finish` then hands back markup and
 * shadow. The three lists of garments also decide the staging: hanging, lying or standing.
 */
import { BRASS, createPen, type Pen } from './drawing/createPen';
import { dot, fill, stroke } from './drawing/svg';
import {
  cap,
  giftBox,
  giftCard,
  letter,
  loafer,
  satchel,
  scarf,
  sneaker,
  tie,
  tote,
} from './garments/accessories';
import { dress, gown, jeans, shorts, skirt, trousers } from './garments/dressesAndTrousers';
import { armchair, bedding, cutting, lamp, pillow, rug, sofa, towel, vase } from './garments/homeware';
import { blazer, coat, jacket } from './garments/outerwear';
import { cardigan, hoodie, polo, shirt, sweater, tee } from './garments/tops';
import type { Garment, Subject } from './types';

const HANGING = { polo, tee, shirt, sweater, cardigan, hoodie, blazer, coat, jacket, dress, gown };
const LYING = { skirt, trousers, jeans, shorts, scarf, tie, rug, cutting };
/** What stands rests on y = `GROUND`. */
const STANDING = {
  cap,
  loafer,
  sneaker,
  tote,
  satchel,
  towel,
  bedding,
  pillow,
  lamp,
  armchair,
  sofa,
  vase,
  giftCard,
  letter,
  giftBox,
};

/**
 * The type demands a drawing for each garment, so a new one must join one of the three lists, and
 * that choice sets its shadow and whether it gets a hanger.
 */
const DRAWINGS: Record<Garment, (pen: Pen) => void> = { ...HANGING, ...LYING, ...STANDING };

export const GROUND = 390;
/** Where a hanger's hook meets its rail. */
export const HOOK = 46;

export const hangs = (garment: Garment) => garment in HANGING;
export const stands = (garment: Garment) => garment in STANDING;

const HANGER =
  stroke('M0,84 L0,64 C0,58 10,57 10,49 C10,38 -9,38 -9,49', BRASS, 2.4) +
  fill('M0,78 Q10,78 16,86 L48,108 L45,114 L0,98 L-45,114 L-48,108 L-16,86 Q-10,78 0,78 Z', '#8a6240');

/** Half the width of a base that is narrower or wider than most. */
const FOOTPRINTS: Partial<Record<Garment, number>> = {
  lamp: 56,
  vase: 56,
  satchel: 80,
  tote: 110,
  sofa: 160,
};

/**
 * Five ellipses lie on one another, so the shadow is darkest in the middle and fades outwards. For
 * a half width of 140 they reach from 101 to 164 to either side.
 */
const contactShadow = (halfWidth: number) =>
  [1, 0.9, 0.8, 0.68, 0.55]
    .map(
      (share) =>
        `<ellipse cx="8" cy="${GROUND}" rx="${halfWidth * share + 24}" ry="${13 * share}" fill="#2b1d10" fill-opacity="0.045"/>`,
    )
    .join('');

export const PEG = dot(2, HOOK + 4, 6, '#c9bba5') + dot(0, HOOK + 1, 5, BRASS);

/** The subject with its shadow: laid flat or, when `staged`, on a hanger or standing on the ground. */
export function drawSubject(subject: Subject, id: string, staged: boolean): string {
  const { garment } = subject;
  const pen = createPen(subject, id);
  DRAWINGS[garment](pen);
  const { markup, shadow } = pen.finish();
  // What stands ignores `staged` and the pen's own shadow.
  if (stands(garment)) return contactShadow(FOOTPRINTS[garment] ?? 140) + markup;
  // The order is the stacking: the garment covers the hanger, and both lie over the shadow.
  return shadow + (staged && hangs(garment) ? HANGER : '') + markup;
}
