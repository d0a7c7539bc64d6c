/*
 * Gives a garment's drawing function a pen whose calls pile up SVG layers in the order they are
 * made, later ones on top. Most shapes go through `piece`, which adds a clip path to the
 * definitions, an outline for the shadow, and the lit layers. Folds, seams and buttons are only
 * laid over these and leave the shadow as it is. `finish` joins everything, so it has to be called
 * last.
 */
import type { Subject } from '@/sandbox/images/types';
import { mirror, repeat } from './paths';
import { dot, fill, gradient, group, lightness, shade, stroke } from './svg';
import { weave } from './weave';

export const BRASS = '#b8965a';
export const IVORY = '#f4efe4';
export const WALNUT = '#6b4a30';

const SHADOW = '#000000';

/** A crease from one point to another, bowed sideways by `bend`. */
export type Fold = [x1: number, y1: number, x2: number, y2: number, width: number, bend?: number];

/** Strokes of growing width stand in for a blur, which the phones' SVG decoders lack. */
const feathered = (path: string, widths: number[], opacity: number) =>
  widths.map((width) => stroke(path, SHADOW, width, opacity)).join('');

/**
 * Outlines a crease as two curves between the same ends, bowed to either side of its middle. A
 * curve reaches half as far as its control point, so `width` is the full thickness at spread 1:
 * from 0,100 to 0,200 with width 10, the controls lie at x = 10 and -10 and the edges at 5 and -5.
 * The two ends must differ, or the division by `length` gives NaN.
 */
function lens([x1, y1, x2, y2, width, bend = 0]: Fold, spread: number, shift: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1);
  const control = (offset: number) =>
    `${((x1 + x2) / 2 + ((y2 - y1) / length) * offset).toFixed(1)},${((y1 + y2) / 2 - ((x2 - x1) / length) * offset).toFixed(1)}`;
  const middle = bend + shift * width;
  return `M${x1},${y1} Q${control(middle + width * spread)} ${x2},${y2} Q${control(middle - width * spread)} ${x1},${y1}`;
}

/** Collects the strokes of one garment. `id` keeps its definitions apart from others' in the picture. */
export function createPen({ hex, pattern }: Subject, id: string) {
  const layers: string[] = [];
  const outlines: string[] = [];
  const dark = lightness(hex) < 0.35;
  // Shadows are strengthened on dark cloth, where they would hardly show, and weakened as cloth
  // gets lighter: white gets 0.65.
  const depth = dark ? 1.7 : 1.25 - lightness(hex) * 0.6;
  const definitions = [
    `<g id="${id}weave">${weave(pattern, hex)}</g>`,
    gradient(
      `${id}light`,
      [1, 0.25],
      [
        [0, '#ffffff', 0.02],
        [0.28, '#ffffff', dark ? 0.09 : 0.15],
        [0.55, '#ffffff', 0],
        [0.56, SHADOW, 0],
        [1, SHADOW, 0.15],
      ],
    ),
  ];
  const add = (...markup: string[]) => {
    layers.push(...markup);
  };

  /** A lit, slightly rounded piece that shades what lies under it. */
  function piece(path: string, colour: string, surface = '') {
    // Each piece pushes one definition, so the count makes a fresh name: the first is `clip2`,
    // after the weave and the light.
    const clipId = `${id}clip${definitions.length}`;
    definitions.push(`<clipPath id="${clipId}"><path d="${path}"/></clipPath>`);
    outlines.push(path);
    // From the bottom up: a faint shade on what lies beneath, the colour, the surface with
    // darkened edges kept inside by the clip, the light, and a thin outline.
    add(
      group('translate(0.6 1.6)', feathered(path, [2, 5], 0.05)),
      fill(path, colour),
      `<g clip-path="url(#${clipId})">${surface}${feathered(path, [4, 9, 15, 22], 0.016 * depth)}</g>`,
      fill(path, `url(#${id}light)`),
      stroke(path, shade(colour, -0.5), 0.7, 0.55),
    );
  }

  // The weave is defined once and reused by each piece. It turns about the middle of the sheet.
  const cloth = (path: string, angle = 0) =>
    piece(path, hex, `<use xlink:href="#${id}weave" transform="rotate(${angle} 0 250)"/>`);

  function folds(...creases: Fold[]) {
    // Three ever narrower lenses make the crease deepest along its middle. The white ones are
    // shifted to one side by 0.65 of their width, as a lit edge.
    for (const spread of [1, 0.7, 0.4]) {
      add(
        fill(creases.map((crease) => lens(crease, spread, 0)).join(''), SHADOW, 0.034 * depth),
        fill(creases.map((crease) => lens(crease, spread, -1.3)).join(''), '#ffffff', dark ? 0.018 : 0.045),
      );
    }
  }

  return {
    add,
    piece,
    cloth,
    folds,
    /** The garment's colour, lighter or darker. */
    tone: (amount: number) => shade(hex, amount),
    /** Two mirrored pieces, such as sleeves, whose pattern follows their slant. */
    clothPair(path: string, angle = 0) {
      cloth(path, -angle);
      cloth(mirror(path), angle);
    },
    plain: (path: string, amount = 0) => piece(path, shade(hex, amount)),
    ribbed: (path: string) =>
      piece(
        path,
        hex,
        stroke(
          repeat(-200, 200, 3.4, (x) => `M${x.toFixed(1)} 0V500`),
          shade(hex, -0.5),
          1.1,
          0.3,
        ),
      ),
    /** The inside of the garment, seen through an opening. */
    inside: (path: string) => add(fill(path, shade(hex, -0.3))),
    // The mirrored creases start 5 lower and end 4 higher, so the halves are not exact copies. The
    // bend changes sign because a mirrored crease bows the other way.
    foldPairs: (...creases: Fold[]) =>
      folds(
        ...creases,
        ...creases.map(([x1, y1, x2, y2, width, bend = 0]): Fold => [-x1, y1 + 5, -x2, y2 - 4, width, -bend]),
      ),
    seam: (path: string) =>
      add(
        group('translate(0.7 0.7)', stroke(path, '#ffffff', 0.7, dark ? 0.12 : 0.3)),
        stroke(path, shade(hex, -0.6), 0.8, dark ? 0.8 : 0.45),
      ),
    stitch: (path: string, thread = shade(hex, dark ? 0.3 : -0.35)) =>
      add(stroke(path, thread, 0.7, 0.75, '2.4 1.8')),
    buttons(x: number, heights: number[], radius = 2.8, colour = IVORY) {
      for (const y of heights) {
        add(
          dot(x + 0.3, y + 0.7, radius + 0.4, shade(hex, -0.4)),
          dot(x, y, radius, colour),
          dot(x, y, radius * 0.55, shade(colour, -0.16)),
        );
      }
    },
    /** The house's embroidered sprig. */
    emblem: (x: number, y: number, scale = 1) =>
      add(
        group(
          `translate(${x} ${y}) scale(${scale})`,
          fill(
            'M0,-9 Q4,-4 0,1 Q-4,-4 0,-9 M0,5 Q1,-2 7,-3 Q7,4 0,5 M0,5 Q-1,-2 -7,-3 Q-7,4 0,5 M-0.6,0 L0.6,0 L0.6,10 L-0.6,10',
            lightness(hex) < 0.55 ? '#dcc38a' : '#1f2d4d',
          ),
        ),
      ),
    finish: () => ({
      markup: `<defs>${definitions.join('')}</defs>${layers.join('')}`,
      shadow: group('translate(6 9)', feathered(outlines.join(' '), [1, 6, 11, 17, 24, 32], 0.016)),
    }),
  };
}

export type Pen = ReturnType<typeof createPen>;
