/*
 * Draws the markup of three outdoor scenes: a bay, hills by a loch, and a tennis court. Each scene
 * is one string of shapes joined from far to near, since SVG paints later shapes over earlier
 * ones. The name is the only input, and it feeds the picks and seeded numbers that vary sky, hills
 * and colours. The results are fragments for a caller to wrap in a document. The gradient ids
 * "sky" and "sea" are fixed, so two of these scenes in one document would share them.
 */
import { pick, seeded } from '@/sandbox/catalogue/seeded';
import { box, repeat } from '@/sandbox/images/drawing/paths';
import { dot, fill, gradient, group, shade, stroke } from '@/sandbox/images/drawing/svg';
import { item, standing } from './props';

const CREAM = '#f7f2e8';
const NAVY = '#1f2d4d';

const SKIES = [
  ['#8fb0cc', '#f3e6cf'],
  ['#6f8fb3', '#f2c9a0'],
  ['#a9c0cf', '#f6efe0'],
] as const;

/**
 * Taking 120 from the seeded number moves the sun to either side of the middle: a draw of 200 puts
 * it at x 80, a draw of 40 at -80. The sky reaches 2 below the horizon, so that no gap shows where
 * the next shape begins.
 */
function sky(name: string, horizon: number): string {
  const [high, low] = pick<readonly [string, string]>(SKIES, name);
  const sunX = seeded(name, 240) - 120;
  const clouds = [
    [-330, 90],
    [-90, 130],
    [170, 70],
    [420, 140],
  ]
    .map(([x = 0, y = 0]) =>
      fill(box(x - 70, y, x + 70, y + 12, 6) + box(x - 30, y - 11, x + 44, y + 4, 7), '#ffffff', 0.4),
    )
    .join('');
  return (
    `<defs>${gradient(
      'sky',
      [0, 1],
      [
        [0, high],
        [1, low],
      ],
    )}</defs>` +
    fill(box(-1500, -20, 1500, horizon + 2), 'url(#sky)') +
    dot(sunX, horizon - 120, 30, '#fff6df') +
    clouds
  );
}

/**
 * The boat is drawn around its own waterline at y 0, so x and y say where it floats. The hull
 * comes last and covers the foot of the mast.
 */
const sloop = (x: number, y: number, scale: number, hull: string) =>
  group(
    `translate(${x} ${y}) scale(${scale})`,
    fill('M-50,12 L54,12 L20,30 L-24,30 Z', '#0b1420', 0.14) +
      fill('M-3,-168 Q-46,-84 -62,-12 L-3,-12 Z', CREAM) +
      fill('M3,-150 Q52,-84 66,-10 L8,-16 Q20,-80 3,-150 Z', '#e6dcc8') +
      stroke('M-28,-104 L-3,-104 M-33,-92 L-3,-92', hull, 5) +
      stroke('M0,-176 L0,0', '#5a4028', 2.5) +
      fill('M0,-176 L18,-171 L0,-166 Z', '#ab2f31') +
      fill('M-68,-4 L76,-6 Q58,14 40,14 L-48,14 Z', hull),
  );

/**
 * The land's lower edge is 30 below y, so at 306 it ends at 336 and covers the join between sky
 * and sea at 330.
 */
const lighthouse = (x: number, y: number) =>
  group(
    `translate(${x} ${y})`,
    fill('M-70,30 Q-40,-4 10,-2 Q160,-20 700,-30 L700,30 Z', '#6f7f62') +
      fill('M-11,2 L-7,-62 L7,-62 L11,2 Z', CREAM) +
      fill(box(-9, -40, 9, -28), '#ab2f31') +
      fill(`${box(-9, -66, 9, -62)} M-8,-75 L0,-84 L8,-75 Z`, NAVY) +
      fill(box(-5, -75, 5, -66), '#ead79a'),
  );

/** Boats in a bay, seen from a jetty. */
export function coast(name: string): string {
  const shift = seeded(name, 70) - 35;
  // Ripples lengthen towards the viewer, from 11 units at y 345 to 43 at y 505. The remainder
  // shifts the start of each row, to -635 at y 345 and -593 at y 361, so that they do not line up
  // in columns.
  const ripples = repeat(345, 520, 16, (y) =>
    repeat(-640 + ((y * 37) % 110), 640, 120, (x) => `M${x},${y} L${x + (y - 290) / 5},${y}`),
  );
  return (
    sky(name, 330) +
    `<defs>${gradient(
      'sea',
      [0, 1],
      [
        [0, '#6d93ad'],
        [1, '#24466b'],
      ],
    )}</defs>` +
    fill(box(-1500, 330, 1500, 560), 'url(#sea)') +
    lighthouse(160, 306) +
    stroke(ripples, '#ffffff', 1.5, 0.22) +
    sloop(-170, 345, 0.36, '#27483a') +
    sloop(-400, 400, 0.8, '#6a2432') +
    sloop(380, 380, 0.55, CREAM) +
    sloop(shift - 10, 425, 1.3, NAVY) +
    fill(box(-1500, 540, 1500, 700), '#b79d7c') +
    stroke(
      repeat(-700, 700, 56, (x) => `M${x},540 L${x * 1.3},640`),
      '#8a6f50',
      1.5,
      0.6,
    ) +
    standing(item('tote', 'Cream', 'stripe'), 'a', 140, 592, 0.36)
  );
}

/**
 * Points alternate between low and high, and the seeded part adds up to 0.45 of the rise. With y
 * 330 and rise 160, a high point starts at 242 and can climb towards 170, a low one starts at 306.
 * The step must divide 800, or x / step is not whole and the alternation is lost.
 */
const ridge = (name: string, y: number, rise: number, step: number) =>
  `M-800,700 ${repeat(-800, 800, step, (x) => `L${x},${y - ((x / step) % 2 ? 0.15 : 0.55) * rise - seeded(`${name}${x}`, rise * 0.45)}`)} L800,700 Z`;

/**
 * Overlapping triangles, each starting 0.2 of the height below the last and 0.4 of it tall. For a
 * foot at 590 and height 260, the first starts at 330 and reaches 26 to each side; the lowest
 * starts at 486, reaches about 61 and ends exactly at 590.
 */
const pine = (x: number, y: number, height: number) =>
  repeat(0, 3, 1, (tier) => {
    const [top, reach] = [y - height * (1 - tier * 0.2), height * (0.1 + tier * 0.045)];
    return `M${x},${top} L${x + reach},${top + height * 0.4} L${x - reach},${top + height * 0.4} Z`;
  });

/** Hills that fade into the distance, a loch and a mill. */
export function highlands(name: string): string {
  // The one picked colour is shaded by 0.5, 0.25 and not at all for the three ridges, which is
  // what sets them apart in depth.
  const hex = pick(['#44607a', '#4c6656', '#6b5a62'], name);
  const mill = group(
    'translate(-50 452)',
    fill(box(-46, -34, 46, 0) + box(26, -72, 36, -40), CREAM) +
      fill('M-52,-34 L-36,-56 L36,-56 L52,-34 Z', '#6a2432') +
      fill(
        repeat(-34, 26, 20, (x) => box(x, -25, x + 9, -11)),
        NAVY,
      ),
  );
  // The letters added to the name give each ridge its own seeds, so the outlines differ. The
  // mill's foot and the loch's edge are both at 452 and have to move together.
  return (
    sky(name, 380) +
    fill(ridge(`${name}a`, 330, 160, 100), shade(hex, 0.5)) +
    fill(ridge(`${name}b`, 380, 120, 160), shade(hex, 0.25)) +
    fill(ridge(`${name}c`, 430, 60, 200), hex) +
    fill(
      repeat(-620, 620, 22, (x) => pine(x, 452, 30 + seeded(`${name}${x}`, 30))),
      shade(hex, -0.3),
    ) +
    mill +
    fill(box(-1500, 452, 1500, 700), shade(hex, 0.42)) +
    stroke(
      repeat(464, 540, 13, (y) => `M${-110 + ((y * 29) % 50)},${y} L${((y * 17) % 60) - 10},${y}`),
      CREAM,
      2,
      0.5,
    ) +
    fill('M-800,520 Q-300,540 -40,590 Q200,540 800,500 L800,700 L-800,700 Z', '#27382f') +
    fill(
      [
        [-205, 260],
        [190, 320],
        [250, 230],
        [-440, 300],
        [470, 280],
      ]
        .map(([x = 0, height = 0]) => pine(x, 590, height))
        .join(' '),
      '#1c2c25',
    )
  );
}

/** A tennis court behind a clipped hedge. */
export function court(name: string): string {
  const ground = pick(['#5d7f55', '#b8633f'], name);
  const cypresses = repeat(
    -630,
    630,
    140,
    (x) => `M${x},110 Q${x + 40},220 ${x + 16},300 L${x - 16},300 Q${x - 40},220 ${x},110 Z`,
  );
  const mesh =
    repeat(-270, 270, 9, (x) => `M${x},372 L${x},432`) + repeat(372, 432, 9, (y) => ` M-270,${y} L270,${y}`);
  // The hedge starts at 262 and hides the feet of the cypresses at 300; the ground starts at 336
  // and covers the hedge's lower edge.
  return (
    sky(name, 300) +
    fill(cypresses, '#3c5a45') +
    fill(box(-1500, 262, 1500, 340), '#27483a') +
    fill(box(-1500, 336, 1500, 700), ground) +
    stroke(
      'M-150,352 L150,352 L520,640 M-150,352 L-520,640 M-112,352 L-390,640 M112,352 L390,640 M0,378 L0,530 M-284,530 L284,530',
      CREAM,
      3,
      0.9,
    ) +
    stroke(mesh, '#14211b', 0.8, 0.55) +
    stroke('M-270,370 Q0,380 270,370', CREAM, 6) +
    stroke('M-270,364 L-270,436 M270,364 L270,436', '#14211b', 6) +
    standing(item('sneaker', 'White'), 'a', 90, 560, 0.5) +
    dot(-30, 566, 10, '#dfe06a') +
    dot(-70, 548, 9, '#dfe06a')
  );
}
