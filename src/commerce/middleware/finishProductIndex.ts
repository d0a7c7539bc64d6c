/*
 * Completes a page of a product listing. The products follow the order of the search hits, and
 * each takes the colour and the fallback image of its own hit. Some refinements are taken out
 * because the app does not show them, and the title is the label of the selected category, looked
 * up in the tree of refinement values.
 */
import type { SplitHit, SplitSearchResult } from '@/commerce/client/listingQueries';
import { getProductLifestyleMediaImage } from '@/commerce/products/getProductLifestyleMediaImage';
import type { ProductIndex, ProductIndexRecord } from '@/commerce/records/listing';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { RefinementValueDocument } from '@/commerce/wire/search';

const HIDDEN_REFINEMENTS = new Set(['c_SaleFlag', 'cgid', 'c_isProductHide', 'c_Permissions']);

/** A product that is listed in two colours gives two entries. */
function inHitOrder(hits: SplitHit[], products: NormalizedProduct[]): NormalizedProduct[] {
  // A hit whose product was not loaded is skipped. Each hit gets a copy of its product, so two
  // colours of one product can carry different values.
  const byId = new Map(products.map((product) => [product.id, product]));
  return hits.flatMap(({ product_id, image, pipColorValueQuery, pipOriginalProductId }) => {
    const product = byId.get(product_id);
    const pipFallbackImage = image?.link || getProductLifestyleMediaImage(product_id);
    return product ? [{ ...product, pipColorValueQuery, pipOriginalProductId, pipFallbackImage }] : [];
  });
}

/**
 * A value comes before its children: A with the children B and C, followed by D, gives A, B, C, D.
 */
const depthFirst = (values: RefinementValueDocument[] = []): RefinementValueDocument[] =>
  values.flatMap((entry) => [entry, ...depthFirst(entry.values)]);

/**
 * The values of all refinements are searched, and the first one equal to the id gives the label.
 * This uses the answer's own refinements, so the hidden "cgid" can still supply it.
 */
function categoryLabel({ refinements = [] }: SplitSearchResult, categoryId?: string): string | undefined {
  if (!categoryId) return undefined;
  return refinements.flatMap(({ values }) => depthFirst(values)).find(({ value }) => value === categoryId)
    ?.label;
}

export function finishProductIndex(
  answer: SplitSearchResult,
  index: ProductIndexRecord<NormalizedProduct>,
): ProductIndex {
  return {
    ...index,
    products: inHitOrder(answer.hits, index.products),
    refinements: index.refinements?.filter(({ id }) => !HIDDEN_REFINEMENTS.has(id)),
    fullCategoryId: answer.selected_refinements?.cgid,
    title: categoryLabel(answer, index.selectedRefinements?.cgid?.[0]),
  };
}
