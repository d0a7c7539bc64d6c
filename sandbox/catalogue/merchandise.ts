/*
 * Adds products to categories beyond their own shelf, working from the order of the list, the
 * division, the material and the prices. It returns new objects for the products it extends and
 * passes the others through.
 */
import { findCategory } from './categories';
import { BRANDS } from './range/makeProduct';
import type { Division, Product } from './types';

const NEW_ARRIVALS: Record<Division, [departmentId: string, count: number]> = {
  Men: ['men', 120],
  Women: ['women', 64],
  Children: ['kids', 24],
  Home: ['home', 20],
};
const ICONS = ['Polo Shirts', 'Shirts', 'Sweaters'];
const GIFT_CATEGORIES: Partial<Record<Division, string>> = { Men: 'gifts-for-him', Women: 'gifts-for-her' };

function editsOf(product: Product, division: Division, rank: number): (string | false | undefined)[] {
  const [departmentId, newArrivals] = NEW_ARRIVALS[division];
  // The first category must be the product's own shelf, since the second brand's shelf id is
  // derived from it. Without such a shelf the product is left out of that brand's Shop All too.
  const tamselShelfId = `tamsel-app-${product.categoryIds[0]}`;
  const inTamselApp = product.brand !== BRANDS.main && findCategory(tamselShelfId) !== undefined;
  const giftable = ['Cashmere', 'Silk', 'Leather'].includes(product.material);
  return [
    rank < newArrivals && `${departmentId}-new-arrivals`,
    division === 'Men' && ICONS.includes(product.productClass) && 'men-icons',
    giftable && GIFT_CATEGORIES[division],
    product.variants.some(({ price, listPrice }) => price !== listPrice) && 'sale',
    inTamselApp && tamselShelfId,
    inTamselApp && `${departmentId}-shop-all`,
  ];
}

/** Adds each product to the edits that cut across the shelves: new arrivals, gifts, the sale. */
export function merchandise(products: Product[]): Product[] {
  const seen = new Map<Division, number>();
  return products.map((product) => {
    if (!product.division || product.categoryIds.length === 0) return product;
    // Ranks start at 0 in each division, so for Men the ranks 0 to 119 make 120 new arrivals.
    // Reordering the input changes which products are new.
    const rank = seen.get(product.division) ?? 0;
    seen.set(product.division, rank + 1);
    const edits = editsOf(product, product.division, rank).filter((id) => typeof id === 'string');
    return { ...product, categoryIds: [...product.categoryIds, ...edits] };
  });
}
