/*
 * Picks companions for each worn product from the other product classes of its division, one
 * product from each class chosen. The picks are seeded by the product's id, so they repeat on
 * every run while the catalogue stays the same. Products that are not worn come back as they are.
 */
import { groupBy } from 'es-toolkit/array/groupBy';
import { seeded } from './seeded';
import type { Product } from './types';

const LOOK_SIZE = 3;

const isWorn = ({ kind, division, categoryIds }: Product) =>
  kind === 'standard' && division !== undefined && division !== 'Home' && categoryIds.length > 0;

/** Gives each garment that has no look yet one of its own: a few other kinds of thing from its division. */
export function withLooks(products: Product[]): Product[] {
  const byDivision = groupBy(products.filter(isWorn), ({ division = '' }) => division);
  const kindsByDivision = new Map(
    Object.entries(byDivision).map(([division, range]) => [
      division,
      Object.values(groupBy(range, ({ productClass }) => productClass)),
    ]),
  );

  return products.map((product) => {
    const kinds = isWorn(product) && kindsByDivision.get(product.division ?? '');
    if (!kinds) return product;
    const others = kinds.filter(([first]) => first?.productClass !== product.productClass);
    const start = seeded(`look ${product.id}`, others.length);
    // The list is doubled so that a start near its end wraps round: with five other kinds and a
    // start of 4, it takes kinds 4, 0 and 1.
    const lookIds = [...others, ...others]
      .slice(start, start + LOOK_SIZE)
      .flatMap((kind) => kind[seeded(product.id, kind.length)]?.id ?? []);
    return { ...product, lookIds };
  });
}
