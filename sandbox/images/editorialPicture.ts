/*
 * Turns a picture's name, pixel size and optional shading into SVG text. Words in the name choose
 * a theme, and its first word may choose a ready scene; failing that, shopCorner builds a wall and
 * floor and furnishing arranges the theme in front of them. The drawing helpers return strings of
 * markup, and later strings lie over earlier ones, so the order of joining is the order of depth.
 * The name also decides the wall colour and where the rail starts.
 */
import type { ColourName } from '@/sandbox/catalogue/colours';
import { pick, seeded } from '@/sandbox/catalogue/seeded';
import { BRASS } from './drawing/createPen';
import { box, repeat } from './drawing/paths';
import { EVERYWHERE, floor, sunlight, wall } from './drawing/studio';
import { fill, gradient, group, shade, stroke, svgDocument } from './drawing/svg';
import { coast, court, highlands } from './scenes/outdoors';
import { diningRoom, tableTop, townhouse } from './scenes/places';
import { hanging, item, standing } from './scenes/props';
import { alcove, closeUp, flatLay } from './scenes/stillLifes';
import type { EditorialShape, Garment, Pattern, Size, Subject } from './types';

interface Theme {
  /** What hangs on the rail; without it, the first thing on the floor is the subject. */
  rail: Subject[];
  floor: [Subject, Subject];
}

/**
 * Also the fallback: it dresses names that match no theme, lends railOf its floor, and supplies
 * the rail to scenes whose theme has none.
 */
const MENSWEAR: Theme = {
  rail: [
    item('blazer', 'Navy'),
    item('shirt', 'Sky Blue', 'pinstripe'),
    item('sweater', 'Cream', 'cable'),
    item('coat', 'Camel'),
    item('polo', 'Hunter Green'),
  ],
  floor: [item('tote', 'Saddle'), item('loafer', 'Espresso')],
};

const WOMENSWEAR: Theme = {
  rail: [
    item('dress', 'Terracotta'),
    item('coat', 'Oatmeal'),
    item('gown', 'Burgundy'),
    item('cardigan', 'Cream', 'cable'),
    item('dress', 'Navy', 'dots'),
  ],
  floor: [item('satchel', 'Saddle'), item('vase', 'White')],
};

const railOf = (garment: Garment, pattern: Pattern, ...names: ColourName[]): Theme => ({
  ...MENSWEAR,
  rail: names.map((name) => item(garment, name, pattern)),
});

/** The first theme whose words appear in a picture's name is drawn. */
const THEMES: [words: RegExp, theme: Theme][] = [
  [/bedding|bath/, { rail: [], floor: [item('pillow', 'Sky Blue', 'stripe'), item('towel', 'Navy')] }],
  [/lighting|decor/, { rail: [], floor: [item('lamp', 'Natural Brass'), item('vase', 'White')] }],
  [/for-her/, { rail: [], floor: [item('satchel', 'Burgundy'), item('giftBox', 'Cream')] }],
  [/gift-cards/, { rail: [], floor: [item('giftCard', 'Navy'), item('giftBox', 'Hunter Green')] }],
  [
    /home|bed|decor|interior|furniture/,
    { rail: [], floor: [item('armchair', 'Saddle'), item('vase', 'Cream')] },
  ],
  [/shoe|loafer|sneaker/, { rail: [], floor: [item('loafer', 'Saddle'), item('sneaker', 'White')] }],
  [/bag|accessor/, { rail: [], floor: [item('satchel', 'Saddle'), item('cap', 'Navy')] }],
  [/gift/, { rail: [], floor: [item('giftBox', 'Navy'), item('vase', 'Cream')] }],
  [/sweater|knit|cashmere/, railOf('sweater', 'cable', 'Cream', 'Camel', 'Hunter Green', 'Burgundy', 'Navy')],
  [/polo|sport/, railOf('polo', 'solid', 'White', 'Hunter Green', 'Red', 'Navy', 'Butter')],
  [/shirt|linen/, railOf('shirt', 'pinstripe', 'Sky Blue', 'Rose', 'Harbor Blue', 'Sage', 'White')],
  [
    /kid|boy|girl|baby/,
    {
      rail: [
        item('tee', 'Red', 'stripe'),
        item('dress', 'Harbor Blue', 'check'),
        item('cardigan', 'Butter', 'cable'),
        item('hoodie', 'Navy'),
        item('polo', 'Sage'),
      ],
      floor: [item('sneaker', 'White'), item('cap', 'Red')],
    },
  ],
  [/women|dress/, WOMENSWEAR],
];

const WALLS = ['#d8ccb9', '#b9bda9', '#cdb49c', '#aebac4', '#e3dacb'] as const;
const DUSK = '#0b1420';
/**
 * Where the skirting ends and the floor begins, measured downwards. Plinths and pieces on the shop
 * floor have their feet at 562 to 604, below this line, so they seem to stand forward of the wall.
 */
const FLOOR_Y = 540;

export const EDITORIAL_SIZES: Record<EditorialShape, Size> = {
  wide: { width: 1200, height: 675 },
  tall: { width: 900, height: 1200 },
  square: { width: 1000, height: 1000 },
};

function rail(subjects: Subject[], first: number, count: number): string {
  // Doubling the list lets the slice run past its end and come round again: five subjects from
  // first 3 give 3, 4, 0, 1, 2. This fills the rail as long as neither first nor count exceeds the
  // length of the list.
  const shown = [...subjects, ...subjects].slice(first, first + count);
  // Centres the row on x 0: five garments hang at -392, -196, 0, 196 and 392, two at -80 and 80.
  const hung = shown.map((subject, index) =>
    hanging(subject, `r${index}`, (index - (count - 1) / 2) * (count > 3 ? 196 : 160), 100, 0.88),
  );
  return (
    stroke('M-1500,112 L1500,112', '#2b1d10', 6, 0.07) +
    stroke('M-1500,101 L1500,101', BRASS, 5) +
    hung.join('')
  );
}

function panelling(hex: string): string {
  const panels = repeat(
    -900,
    900,
    300,
    (x) => box(x - 128, 40, x + 128, 372) + box(x - 128, 402, x + 128, 496),
  );
  return (
    group('translate(1.5 1.5)', stroke(panels, shade(hex, 0.35), 2, 0.6)) +
    stroke(panels, shade(hex, -0.14), 2, 0.6) +
    fill(box(-1500, 518, 1500, FLOOR_Y), shade(hex, 0.25))
  );
}

export function plinth(x: number, top: number, halfWidth: number, foot: number): string {
  // The face starts 12 above top, but the cap drawn last runs from top - 14 to top + 12 and hides
  // that edge. Callers stand things at the same top they pass here.
  const face = box(x - halfWidth, top - 12, x + halfWidth, foot, 2);
  return (
    group('translate(10 4)', fill(face, '#000000', 0.06)) +
    fill(face, '#ece4d6') +
    stroke(
      repeat(x - halfWidth + 10, x + halfWidth - 6, 14, (flute) => `M${flute},${top + 14} L${flute},${foot}`),
      '#d9cfbd',
      3,
      0.6,
    ) +
    fill(box(x - halfWidth - 4, top - 14, x + halfWidth + 4, top + 12, 2), '#f7f2e8')
  );
}

function furnishing({ rail: hung, floor: [hero, companion] }: Theme, name: string, wide: boolean): string {
  if (hung.length > 0) {
    const spread = wide ? 380 : 140;
    return (
      rail(hung, seeded(name, hung.length), wide ? 5 : 2) +
      standing(hero, 'a', spread, 600, 0.4) +
      standing(companion, 'b', -spread, 594, 0.36)
    );
  }
  if (hero.garment === 'armchair') {
    const lamp = wide
      ? plinth(-330, 440, 56, 570) + standing(item('lamp', 'Natural Brass'), 'c', -330, 440, 0.74)
      : '';
    const x = wide ? 260 : 150;
    // The armchair comes last so that it lies over the companion and its plinth where they meet.
    return (
      lamp +
      plinth(x, 380, 52, 562) +
      standing(companion, 'b', x, 380, 0.66) +
      standing(hero, 'a', -44, 596, 1.16)
    );
  }
  const [heroX, companionX] = wide ? [-170, 210] : [-56, 96];
  return (
    plinth(heroX, 320, 150, 570) +
    standing(hero, 'a', heroX, 320, 0.84) +
    plinth(companionX, 490, 116, 604) +
    standing(companion, 'b', companionX, 490, 0.62)
  );
}

/** How dark each part of a picture gets, from its top (0) to its foot (1). */
const VEILS = new Map<string | undefined, [at: number, opacity: number][]>([
  [
    'foot',
    [
      [0.4, 0],
      [0.7, 0.56],
      [1, 0.8],
    ],
  ],
  [
    'hem',
    [
      [0.7, 0],
      [0.88, 0.45],
      [1, 0.5],
    ],
  ],
]);

/**
 * Darkens the picture under white words: "all" of it, its "foot", the "hem" of one that the app darkens too, or, under a
 * whole page of them, to "night".
 */
export function veil(shading: string | undefined): string {
  if (shading === 'all') return fill(EVERYWHERE, DUSK, 0.62);
  if (shading === 'night') return fill(EVERYWHERE, '#061629', 0.8);
  // An absent or unknown shading finds nothing here and leaves the picture undarkened, so the
  // map's key type has to admit undefined.
  const veiled = VEILS.get(shading);
  if (!veiled) return '';
  const stops = gradient(
    'veil',
    [0, 1],
    veiled.map(([at, opacity]) => [at, DUSK, opacity]),
  );
  return `<defs>${stops}</defs>${fill(box(-1500, -2, 1500, 632), 'url(#veil)')}`;
}

function shopCorner(theme: Theme, name: string, size: Size): string {
  const hex = pick(WALLS, name);
  const room = wall(hex) + panelling(hex) + group('scale(1.35)', sunlight(0.2)) + floor(FLOOR_Y, '#b79d7c');
  // A picture counts as wide when its width exceeds 1.2 times its height: 1200 by 675 passes
  // (810), while 1000 by 1000 falls short of 1200 and gets the narrow arrangement.
  return room + furnishing(theme, name, size.width > size.height * 1.2);
}

/** An empty wall at dusk, quiet enough to lie behind a whole page. */
function panelledWall(): string {
  const hex = '#0f2644';
  return (
    wall(hex) +
    group('scale(0.62 1.2)', panelling(hex)) +
    fill(EVERYWHERE, hex, 0.6) +
    group('scale(1.35)', sunlight(0.05)) +
    fill(EVERYWHERE, DUSK, 0.3)
  );
}

const DEEP_COLOURS = ['#1c3049', '#263c33', '#47302a', '#3b2838', '#393428'] as const;

/** The compositions that a name can begin with. */
const SCENES = new Map<string | undefined, (name: string, clothes: Subject[]) => string>([
  ['coast', coast],
  ['highlands', highlands],
  ['court', court],
  ['townhouse', townhouse],
  ['dining', diningRoom],
  ['table', tableTop],
  ['panelled', panelledWall],
  ['backdrop', (name) => wall(pick(DEEP_COLOURS, name))],
  ['alcove', alcove],
  ['flatlay', flatLay],
  ['closeup', closeUp],
]);

/** The scene that `name` begins with, or else a corner of the shop. Its other words choose the clothes. */
export function editorialPicture(name: string, size: Size, shading?: string): string {
  // The order of the themes decides: polo-shirt takes the polo rail because that row comes before
  // shirt, and bedding must be tried before bed. The whole name is tested in lower case, scene
  // word included.
  const theme = THEMES.find(([words]) => words.test(name.toLowerCase()))?.[1] ?? MENSWEAR;
  // Split at its hyphen, coast-linen gives coast as the scene, while linen goes on to choose the
  // shirts. A name without a hyphen is looked up whole.
  const scene = SCENES.get(name.split('-')[0]);
  // Scenes are handed a rail that is never empty: where a theme leaves its own blank, the menswear
  // one steps in.
  const drawing = scene
    ? scene(name, theme.rail.length > 0 ? theme.rail : MENSWEAR.rail)
    : shopCorner(theme, name, size);
  // Everything is laid out in units of 400 by 630 whatever the pixel size, and the veil is joined
  // last so that it lies over the drawing.
  return svgDocument(size, { width: 400, height: 630 }, drawing + veil(shading));
}
