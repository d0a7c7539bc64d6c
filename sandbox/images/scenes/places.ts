/*
 * Draws the markup of three indoor or street scenes: a shop front, a restaurant and a laid table
 * seen from above. Each scene draws one bay or setting around x 0 and has it repeated five times
 * across the width, over or between its fixed parts. The name chooses the main colour, and for the
 * table the dishes too. As in any SVG, the order in which the strings are joined decides what
 * covers what.
 */
import { pick } from '@/sandbox/catalogue/seeded';
import { BRASS } from '@/sandbox/images/drawing/createPen';
import { box, repeat } from '@/sandbox/images/drawing/paths';
import { EVERYWHERE, floor, wall } from '@/sandbox/images/drawing/studio';
import { dot, fill, group, shade, stroke } from '@/sandbox/images/drawing/svg';
import { hanging, item, standing } from './props';

const LINEN = '#f7f2e8';
const HOUSE_COLOURS = ['#27483a', '#1f2d4d', '#6a2432'] as const;

/**
 * The top is a half circle with halfWidth as its radius, so the straight sides begin at top +
 * halfWidth, and foot must lie below that. With top 262 and halfWidth 52, the curve meets the
 * sides at 314.
 */
export const arch = (x: number, top: number, halfWidth: number, foot: number) =>
  `M${x - halfWidth},${foot} L${x - halfWidth},${top + halfWidth} A${halfWidth} ${halfWidth} 0 0 1 ${x + halfWidth},${top + halfWidth} L${x + halfWidth},${foot} Z`;

/**
 * Positions run from -2 to 2 while draw receives 0 to 4: with step 156, index 0 stands at x -312
 * and index 2 in the middle.
 */
const across = (step: number, draw: (index: number) => string) =>
  repeat(-2, 2, 1, (index) => group(`translate(${index * step} 0)`, draw(index + 2)));

/** A flagship's front, with something hung in every window. */
export function townhouse(name: string): string {
  const paint = pick(HOUSE_COLOURS, name);
  // The list has one entry for each bay, and the undefined one becomes the door. It must stay
  // third, because the two topiaries stand at fixed places on either side of x 0.
  const shown = [
    item('coat', 'Camel'),
    item('dress', 'Terracotta'),
    undefined,
    item('blazer', 'Navy'),
    item('gown', 'Burgundy'),
  ];
  const upstairs =
    fill(box(-36, 40, 36, 170), '#54677a') +
    stroke(`${box(-36, 40, 36, 170)} M0,40 L0,170 M-36,96 L36,96`, LINEN, 4) +
    fill(box(-46, 170, 46, 186), paint);
  const awning =
    fill('M-58,250 L58,250 L70,300 L70,314 L-70,314 L-70,300 Z', paint) +
    stroke('M-70,301 L70,301', LINEN, 1.5);
  const door =
    fill(arch(0, 262, 52, 540), paint) +
    fill(arch(0, 278, 36, 430), '#f1d9a4') +
    stroke('M0,278 L0,540', paint, 4) +
    dot(-9, 446, 3, BRASS) +
    dot(9, 446, 3, BRASS);
  const bay = (index: number) => {
    const subject = shown[index];
    if (!subject) return door;
    // The frame goes over the garment, and the awning last, since it hangs down to 314 over a
    // window that starts at 270.
    return (
      fill(box(-58, 270, 58, 510), '#f1e2c2') +
      hanging(subject, `w${index}`, 0, 322, 0.4) +
      stroke(box(-58, 270, 58, 510), paint, 6) +
      awning
    );
  };
  const topiary = (x: number) =>
    stroke(`M${x},530 L${x},470`, '#4a3227', 3) +
    dot(x, 462, 21, '#3c5a45') +
    fill(box(x - 14, 520, x + 14, 552), '#232326');
  return (
    wall('#ddd2bf') +
    stroke(
      repeat(0, 540, 30, (y) => `M-900,${y} L900,${y}`),
      '#b9ab92',
      1,
      0.5,
    ) +
    fill(box(-900, 212, 900, 228), '#efe7d8') +
    repeat(-3, 3, 1, (index) => group(`translate(${index * 156} 0)`, upstairs)) +
    across(156, bay) +
    floor(540, '#9a968d') +
    topiary(-74) +
    topiary(74)
  );
}

/**
 * The given point is the middle of the foot, so a goblet at y 440 stands on the table's edge in
 * the restaurant.
 */
const goblet = (x: number, y: number) =>
  fill(
    `M${x - 8},${y - 44} Q${x - 11},${y - 20} ${x},${y - 20} Q${x + 11},${y - 20} ${x + 8},${y - 44} Z`,
    '#ffffff',
    0.55,
  ) + stroke(`M${x},${y - 20} L${x},${y} M${x - 7},${y} L${x + 7},${y}`, '#ffffff', 1.5, 0.8);

/** A panelled restaurant with its tables laid. */
export function diningRoom(name: string): string {
  const paint = pick(HOUSE_COLOURS, name);
  // The three faint circles share a centre, so their light adds up towards the lamp, to about 0.27
  // where all overlap. A bench is 264 wide and bays are 290 apart, which leaves 26 between
  // benches.
  const bay = (index: number) =>
    fill(arch(0, 146, 92, 350), shade(paint, 0.16)) +
    stroke(arch(0, 146, 92, 350), BRASS, 3) +
    [70, 52, 36]
      .map((radius) => `<circle cy="246" r="${radius}" fill="#f6d9a0" fill-opacity="0.1"/>`)
      .join('') +
    stroke('M0,-20 L0,230', BRASS, 2) +
    dot(0, 246, 22, '#fbeac4') +
    fill(box(-132, 340, 132, 520, 18), '#8d552d') +
    stroke(
      repeat(-110, 110, 22, (x) => `M${x},348 L${x},470`),
      '#5f3519',
      1.5,
      0.6,
    ) +
    fill('M-104,440 L104,440 L116,572 L-116,572 Z', LINEN) +
    stroke('M-60,452 L-66,572 M10,452 L10,572 M70,452 L78,572', '#d9cfbd', 3, 0.6) +
    goblet(-62, 440) +
    goblet(62, 440) +
    standing(item('vase', 'Cream'), `v${index}`, 0, 440, 0.26);
  const cornice =
    fill(box(-1500, -20, 1500, 120), '#e9e0d0') +
    stroke('M-1500,104 L1500,104 M-1500,113 L1500,113', '#cfc2ab', 2);
  // The floor starts at 520 and is laid before the bays, because the tablecloths hang down to 572
  // in front of it.
  return wall(paint) + cornice + floor(520, '#3a2a20') + across(290, bay);
}

const DISHES = [
  ['#b8633f', '#6a8a4a'],
  ['#e6c36a', '#ab2f31'],
  ['#7d9a58', '#f1e2c2'],
] as const;

/** A place setting from above. */
export function tableTop(name: string): string {
  const cloth = pick(['#4a6b94', '#6a7f5c', '#a8553c'], name);
  const checks = repeat(-720, 720, 60, (at) => `M${at},-100 L${at},800 M-900,${at} L900,${at}`);
  const setting = (index: number) => {
    const [food, garnish] = pick<readonly [string, string]>(DISHES, `${name}${index}`);
    // The last angle is 315, giving eight copies; going on to 360 would paint the first one twice.
    const around = (draw: string) => repeat(0, 315, 45, (angle) => group(`rotate(${angle})`, draw));
    return group(
      'translate(0 300)',
      `<circle cx="6" cy="8" r="128" fill-opacity="0.12"/>` +
        dot(0, 0, 126, '#fdfbf6') +
        `<circle r="116" fill="none" stroke="${cloth}" stroke-width="3"/>` +
        dot(0, 0, 86, '#f1ebde') +
        around(fill('M0,-8 Q30,-40 0,-68 Q-22,-40 0,-8 Z', food) + dot(24, -58, 4, garnish)) +
        dot(0, 0, 14, garnish) +
        stroke(
          'M-156,110 L-156,-40 M-165,-90 L-165,-48 Q-156,-30 -147,-48 L-147,-90 M-156,-90 L-156,-40 M154,110 L154,-10',
          BRASS,
          5,
        ) +
        fill('M151,0 L151,-96 Q172,-60 164,0 Z', BRASS) +
        `<circle cx="112" cy="-184" r="42" fill="#ffffff" fill-opacity="0.6" stroke="#ffffff" stroke-width="2"/>` +
        dot(112, -184, 28, '#6a2432') +
        dot(-104, -188, 52, '#fdfbf6') +
        fill(box(-138, -208, -70, -168, 20), '#c99555') +
        stroke('M-120,-200 L-114,-176 M-106,-200 L-100,-176 M-92,-200 L-86,-176', '#f1e2c2', 3),
    );
  };
  // Settings are 420 apart and each keeps within about 340, cutlery included, so neighbours do not
  // touch.
  return fill(EVERYWHERE, LINEN) + stroke(checks, cloth, 30, 0.3) + across(420, setting);
}
