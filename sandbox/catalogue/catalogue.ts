import { memoize } from 'es-toolkit/function/memoize';
import { once } from 'es-toolkit/function/once';
import { categoryPath } from './categories';
import { merchandise } from './merchandise';
import { designedProducts } from './range/designedProducts';
import { archiveProducts, everydayProducts, isArchiveId } from './range/everydayProducts';
import { giftProducts } from './range/giftProducts';
import { homeProducts } from './range/homeProducts';
import { UPC_PREFIX } from './range/makeProduct';
import { signatureProducts } from './range/signatureProducts';
import type { Product, Variant } from './types';
import { withLooks } from './withLooks';

export interface FoundVariant {
  product: Product;
  variant: Variant;
}

function indexed(products: Product[]) {
  const withMembers = products.flatMap((product) => [product, ...product.members]);
  return {
    products,
    byId: new Map(withMembers.map((product) => [product.id, product])),
    byVariantId: new Map<string, FoundVariant>(
      withMembers.flatMap((product) => product.variants.map((variant) => [variant.id, { product, variant }])),
    ),
  };
}

// The current range and the archive are built on first use and shared by every shop of the process, so nothing may change them.
const current = once(() =>
  indexed(
    merchandise([
      ...signatureProducts(),
      ...homeProducts(),
      ...withLooks(everydayProducts()),
      ...giftProducts(),
      ...designedProducts(),
    ]),
  ),
);
const archive = once(() => indexed(archiveProducts()));

const rangeOf = (id: string) => (isArchiveId(id) ? archive() : current());

/** The current range in its featured order. The archive is reached only by its category or an id. */
export const allProducts = () => current().products;

export const findProduct = (id: string) => rangeOf(id).byId.get(id);

export const findVariant = (id: string) => rangeOf(id).byVariantId.get(id);

/** The product that an id stands for, be it a product's or a variant's. */
export const findOwner = (id: string) => findProduct(id) ?? findVariant(id)?.product;

export function findByBarcode(code: string): FoundVariant | undefined {
  const found = findVariant(code.slice(UPC_PREFIX.length));
  return found?.variant.upc === code ? found : undefined;
}

/** A product's variants, or those of a set's members. */
export const variantsOf = (product: Product): Variant[] =>
  product.members.length > 0 ? product.members.flatMap(variantsOf) : product.variants;

/** The categories that list a product, with all those above them. */
const categoriesOf = memoize(
  (product: Product) => new Set(product.categoryIds.flatMap(categoryPath).map(({ id }) => id)),
);

export function productsIn(categoryId: string): Product[] {
  if (categoryId === 'archive') return archive().products;
  return allProducts().filter((product) =>
    categoryId === 'root' ? product.categoryIds.length > 0 : categoriesOf(product).has(categoryId),
  );
}
