/*
 * Composes still-life pictures as strings of SVG from a name and a list of clothes. The name
 * decides the background and, through inOrder, which piece comes first and so gets the first
 * place. Each part is painted over those before it in the string, so the order of joining is the
 * order of depth.
 */
import { pick, seeded } from '@/sandbox/catalogue/seeded';
import { floor, sunlight, wall } from '@/sandbox/images/drawing/studio';
import { fill, group, shade } from '@/sandbox/images/drawing/svg';
import { drawSubject, PEG } from '@/sandbox/images/drawSubject';
import type { Subject } from '@/sandbox/images/types';
import { arch } from './places';
import { hanging, item } from './props';

const GROUNDS = ['#c9a98a', '#9fae9b', '#a5b4c2', '#d3bfa6'] as const;

/**
 * Read from right to left, the drawing's height of 250 moves to 0, so the piece scales and turns
 * about that point before it moves to (x, y).
 */
const lying = (subject: Subject, id: string, [x, y, turn, scale]: readonly number[]) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(0 -250)`,
    drawSubject(subject, id, false),
  );

/** The clothes, beginning with the one that the name mentions. */
function inOrder(name: string, clothes: Subject[]): Subject[] {
  const named = clothes.findIndex(({ garment }) => name.includes(garment));
  // Without a match the seeded value is used. With three pieces and first at 2, the order becomes
  // 2, 0, 1.
  const first = named < 0 ? seeded(name, clothes.length) : named;
  return [...clothes.slice(first), ...clothes.slice(0, first)];
}

/** One piece in a niche, with its neighbours in theirs. */
export function alcove(name: string, clothes: Subject[]): string {
  const hex = pick(GROUNDS, name);
  // The first piece gets the middle niche at 0, and the next two go 420 to its right and left.
  const niches = inOrder(name, clothes)
    .slice(0, 3)
    .map((subject, index) =>
      group(
        `translate(${[0, 420, -420][index]} 0)`,
        fill(arch(0, 40, 180, 570), shade(hex, -0.2)) +
          fill(arch(7, 50, 173, 570), hex) +
          group('translate(0 64)', PEG) +
          hanging(subject, `n${index}`, 0, 110, 1),
      ),
    );
  return wall('#e9e0d0') + niches.join('') + floor(570, '#b79d7c');
}

/** An outfit laid out on the floor. */
export function flatLay(name: string, clothes: Subject[]): string {
  // Rows of x, y, turn and scale, one for each of the three pieces that slice lets through.
  const places = [
    [-70, 215, -8, 0.92],
    [-390, 330, 9, 0.95],
    [410, 280, -7, 0.95],
  ];
  const tops = inOrder(name, clothes)
    .slice(0, 3)
    .map((subject, index) => lying(subject, `t${index}`, places[index] ?? []));
  return (
    wall(pick(GROUNDS, name)) +
    group('scale(1.6)', sunlight(0.14)) +
    lying(item('trousers', 'Cream'), 'a', [118, 380, 7, 0.92]) +
    tops.join('') +
    lying(item('scarf', 'Burgundy', 'plaid'), 'b', [-120, 520, -68, 0.5])
  );
}

/** Clothes from so near that the knit or the weave shows. */
export const closeUp = (name: string, clothes: Subject[]): string =>
  wall(pick(GROUNDS, name)) +
  inOrder(name, clothes)
    .slice(0, 1)
    .map((subject) => lying(subject, 'a', [0, 470, -10, 2.7]))
    .join('');
