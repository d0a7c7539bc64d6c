/*
 * Turns search answers and category documents into the records behind product listings. A search
 * answer is mapped in one pass: hits go through the product mapper with the given currency, while
 * refinements and sorting options have mappers of their own. Categories are mapped recursively, so
 * a whole tree comes out of one call.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { sortOptions } from '@/commerce/normalizers/sortOptions';
import type { CategoryRecord } from '@/commerce/records/category';
import type {
  ProductIndexRecord,
  ProductIndexRefinement,
  ProductQuery,
  SelectedRefinements,
} from '@/commerce/records/listing';
import type { CategoryDocument } from '@/commerce/wire/category';
import type { ProductSearchResult, RefinementDocument } from '@/commerce/wire/search';
import { productSearchHit } from './products';

/** Only the top level of values is carried; a refinement without values is left out. */
export function refinements(documents?: RefinementDocument[]): ProductIndexRefinement[] {
  // The array check also covers a value that does not match the declared type, which would
  // otherwise fail at map.
  if (!Array.isArray(documents)) return [];
  return documents
    .map(({ attribute_id, label, values }) => ({
      id: attribute_id,
      title: label || '',
      values: (values ?? []).map((entry) => ({
        value: entry.value || '',
        title: entry.label || '',
        count: entry.hit_count,
      })),
    }))
    .filter(({ values }) => values.length > 0);
}

function selectedRefinements(selected: Record<string, string>): SelectedRefinements {
  // Several values of one attribute arrive joined by a bar: { color: 'red|blue' } gives { color:
  // ['red', 'blue'] }. An empty value gives a list with one empty string, not an empty list.
  return mapValues(selected, (values) => (values || '').split('|'));
}

export function productIndex(
  answer: ProductSearchResult,
  query: Pick<ProductQuery, 'limit'>,
  currency: string,
): ProductIndexRecord {
  const { start = 0, count = 0 } = answer;
  // The limit comes from the query, not the answer. A count of zero gives page 1, which avoids
  // dividing by zero.
  return {
    products: (answer.hits ?? []).map((hit) => productSearchHit(hit, currency)),
    total: answer.total,
    limit: query.limit,
    page: count > 0 ? Math.floor(start / count) + 1 : 1,
    keyword: answer.query,
    sortingOptions: answer.sorting_options && sortOptions(answer.sorting_options),
    selectedSortingOption: answer.selected_sorting_option,
    refinements: answer.refinements && refinements(answer.refinements),
    selectedRefinements: answer.selected_refinements && selectedRefinements(answer.selected_refinements),
    hasNextPage: Boolean(answer.next),
    hasPrevPage: Boolean(answer.previous),
  };
}

/**
 * Calls itself for the subcategories until it reaches a category without any, whose list is empty.
 */
export function category(document: CategoryDocument): CategoryRecord {
  return {
    id: document.id,
    title: document.name || '',
    handle: document.id,
    categories: (document.categories ?? []).map(category),
    pageTitle: document.page_title,
    pageDescription: document.page_description,
    parentId: document.parent_category_id,
  };
}
