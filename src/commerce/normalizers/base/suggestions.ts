/*
 * Turns a search suggestion answer into groups of brands, categories and products, leaving out
 * entries too incomplete to show.
 */
import { compact } from 'es-toolkit/array/compact';
import type { SearchSuggestion } from '@/commerce/records/listing';
import type { SearchSuggestionResult } from '@/commerce/wire/search';

/**
 * Drops empty texts and wraps the rest: ['Shoes', ''] gives [{ title: 'Shoes' }].
 */
export const titles = (texts: string[]) => compact(texts).map((title) => ({ title }));

/** The suggested brands, categories and products. A group without a list is left out. */
export function searchSuggestion(answer: SearchSuggestionResult): SearchSuggestion {
  const brands = answer.brand_suggestions?.brands;
  // An entry needs both id and name.
  const categories = answer.category_suggestions?.categories?.flatMap(({ id, name }) =>
    id && name ? [{ categoryId: id, title: name }] : [],
  );
  const products = answer.product_suggestions?.products?.flatMap(({ product_id, product_name }) =>
    product_id && product_name ? [{ productId: product_id, title: product_name }] : [],
  );
  // A group whose entries were all dropped is still present, with an empty list.
  return {
    query: answer.query || '',
    brandSuggestions: brands && { brands: titles(brands) },
    categorySuggestions: categories && { categories },
    productSuggestions: products && { products },
  };
}
