/*
 * Chooses which products to recommend, always from those that `buyable` lets through for the app
 * and its stock. `goesWith` and `popularIn` then show variety, one product for each garment, while
 * `similarTo` stays within a single garment and department.
 */
import { uniqBy } from 'es-toolkit/array/uniqBy';
import { productsIn, variantsOf } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { shuffled } from '@/sandbox/catalogue/seeded';
import type { Product } from '@/sandbox/catalogue/types';
import { isSoldTo } from '@/sandbox/shop/baskets/products';

const MAX_RECOMMENDATIONS = 10;

/** What the recommended is chosen from. */
export interface Offer {
  stock: Stock;
  isTamsel: boolean;
}

/** Only what can be bought in the app is recommended, and never a gift card or a donation. */
const buyable = (products: Product[], { stock, isTamsel }: Offer) =>
  products
    .filter(isSoldTo(isTamsel))
    .filter((product) => product.division && variantsOf(product).some(({ id }) => stock.level(id) > 0));

/**
 * The first product of each garment wins, so the order of the input decides. Cutting after the
 * duplicates are gone gives up to ten different garments.
 */
const oneOfEachGarment = (products: Product[]) =>
  uniqBy(products, ({ garment }) => garment).slice(0, MAX_RECOMMENDATIONS);

/** Other kinds of things from the same departments. */
export function goesWith(anchors: Product[], offer: Offer): Product[] {
  // Anchors without a department add nothing here; if none has one, the department is not
  // restricted.
  const divisions = anchors.flatMap(({ division }) => division ?? []);
  const seed = anchors.map(({ id }) => id).join();
  const others = buyable(productsIn('root'), offer).filter(
    ({ division, garment }) =>
      (divisions.length === 0 || divisions.some((each) => each === division)) &&
      anchors.every((anchor) => anchor.garment !== garment),
  );
  // Shuffled before the garments are thinned out, as that step keeps the first of each. The
  // anchors' ids are part of the key.
  return oneOfEachGarment(shuffled(others, ({ id }) => seed + id));
}

export const similarTo = (anchor: Product, offer: Offer) =>
  buyable(productsIn('root'), offer)
    .filter(
      ({ id, garment, division }) =>
        id !== anchor.id && garment === anchor.garment && division === anchor.division,
    )
    .slice(0, MAX_RECOMMENDATIONS);

/**
 * `wanted` is a string, so `includes` looks for part of it: `men_classic` matches the style
 * `classic`.
 */
export const popularIn = (categoryId: string, offer: Offer, wantedStyles: string[] = []) =>
  oneOfEachGarment(
    buyable(productsIn(categoryId), offer).filter(
      ({ styles }) =>
        wantedStyles.length === 0 ||
        styles.some((style) => wantedStyles.some((wanted) => wanted.includes(style))),
    ),
  );
