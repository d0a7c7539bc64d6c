import { uniqBy } from 'es-toolkit/array/uniqBy';
import { productsIn, variantsOf } from '@/sandbox/catalogue/catalogue';
import type { Stock } from '@/sandbox/catalogue/createStock';
import { shuffled } from '@/sandbox/catalogue/seeded';
import type { Product } from '@/sandbox/catalogue/types';

const MAX_RECOMMENDATIONS = 10;

/** Only what can be bought is recommended, and never a gift card or a donation. */
const buyable = (products: Product[], stock: Stock) =>
  products.filter((product) => product.division && variantsOf(product).some(({ id }) => stock.level(id) > 0));

const oneOfEachGarment = (products: Product[]) =>
  uniqBy(products, ({ garment }) => garment).slice(0, MAX_RECOMMENDATIONS);

/** Other kinds of things from the same departments. */
export function goesWith(anchors: Product[], stock: Stock): Product[] {
  const divisions = anchors.flatMap(({ division }) => division ?? []);
  const seed = anchors.map(({ id }) => id).join();
  const others = buyable(productsIn('root'), stock).filter(
    ({ division, garment }) =>
      (divisions.length === 0 || divisions.some((each) => each === division)) &&
      anchors.every((anchor) => anchor.garment !== garment),
  );
  return oneOfEachGarment(shuffled(others, ({ id }) => seed + id));
}

export const similarTo = (anchor: Product, stock: Stock) =>
  buyable(productsIn('root'), stock)
    .filter(
      ({ id, garment, division }) =>
        id !== anchor.id && garment === anchor.garment && division === anchor.division,
    )
    .slice(0, MAX_RECOMMENDATIONS);

export const popularIn = (categoryId: string, stock: Stock, wantedStyles: string[] = []) =>
  oneOfEachGarment(
    buyable(productsIn(categoryId), stock).filter(
      ({ styles }) =>
        wantedStyles.length === 0 ||
        styles.some((style) => wantedStyles.some((wanted) => wanted.includes(style))),
    ),
  );
