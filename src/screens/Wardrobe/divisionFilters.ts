/*
 * Works out which division filters are worth offering for a set of pieces, and narrows the pieces
 * to the chosen one. Both steps read the division on the piece itself and leave the given list
 * unchanged.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductTamselDivision } from '@/foundation/constants/product';

type Piece = Pick<NormalizedProduct, 'c_TamselDivision'>;

/** The divisions that each filter lets through. Things for the home are in none. */
const ACCEPTED = {
  All: ['women', 'men', 'children', 'baby'],
  Men: ['men'],
  Women: ['women'],
  'Kids & Baby': ['children', 'baby'],
};

export type FilterLabel = keyof typeof ACCEPTED;

const OFFERED_FOR: [division: string, label: FilterLabel][] = [
  [ProductTamselDivision.MEN, 'Men'],
  [ProductTamselDivision.WOMEN, 'Women'],
  [ProductTamselDivision.CHILDREN, 'Kids & Baby'],
];

/** None while there is nothing to choose between. */
export function getPossibleFilters(items: Piece[]): FilterLabel[] {
  const divisions = new Set(items.map((item) => item.c_TamselDivision));
  const labels = OFFERED_FOR.flatMap(([division, label]) => (divisions.has(division) ? [label] : []));
  // Pieces for men and women give All, Men and Women. Pieces for men alone give nothing.
  return labels.length < 2 ? [] : ['All', ...labels];
}

/**
 * A piece without a division passes under All alone.
 */
export const filterProducts = <Item extends Piece>(items: Item[], filter: FilterLabel): Item[] =>
  items.filter(({ c_TamselDivision: division }) =>
    division ? ACCEPTED[filter].includes(division.toLowerCase()) : filter === 'All',
  );
