/*
 * Turns a product query into a list of fixture products by filtering first, then sorting, then
 * reversing for a descending order. Paging is left to the caller, which can therefore count all
 * matches.
 */
import { MissingError } from '@/commerce/client/errors';
import type { ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CategoryProduct, Products } from './fixtures/catalogue';

type Query = ProductQuery<QueryRefinements>;
type Comparison = (a: NormalizedProduct, b: NormalizedProduct) => number;

const COMPARISONS = new Map<string | undefined, Comparison>([
  ['price', (a, b) => (a.price && b.price ? a.price.value.comparedTo(b.price.value) : 0)],
  ['title', (a, b) => a.title.localeCompare(b.title)],
]);

/**
 * An unknown category is an error, whereas a known one without products gives an empty list.
 */
function idsOfCategory(categoryId: string): string[] {
  const ids = CategoryProduct.get(categoryId);
  if (!ids) throw new MissingError(`Could not find products of category ${categoryId}`);
  return ids;
}

/**
 * All given criteria must hold, and one left out does not restrict. The result is a new array,
 * which lets the caller sort and reverse it in place without disturbing `Products`.
 */
function filtered({ categoryId, productIds, handle, keyword, refinements = {} }: Query): NormalizedProduct[] {
  const categoryIds = categoryId ? idsOfCategory(categoryId) : undefined;
  return Products.filter(
    (product) =>
      [categoryIds, productIds].every((ids) => !ids || ids.includes(product.id)) &&
      (!handle || product.handle === handle) &&
      (!keyword || product.title.includes(keyword)) &&
      Object.entries(refinements).every(([field, wanted]) =>
        [wanted].flat().includes(Reflect.get(product, field)),
      ),
  );
}

/** Every fixture product that a query asks for, in its order. */
export function listProducts(query: Query): NormalizedProduct[] {
  // For example, `price-desc` sorts by rising price and then reverses.
  const [field, direction] = query.sortBy?.split('-') ?? [];
  const compare = COMPARISONS.get(field);
  const products = compare ? filtered(query).sort(compare) : filtered(query);
  return direction === 'desc' ? products.reverse() : products;
}
