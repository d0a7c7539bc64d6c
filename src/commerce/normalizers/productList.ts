/*
 * Turns customer product lists, such as wishlists, into records. Both exported list functions lead
 * to customerProductList, which receives productListItem to build the items, and that in turn
 * hands an embedded product to productNormalizer.
 */
import { compact } from 'es-toolkit/array/compact';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import type { ListResult } from '@/commerce/wire/common';
import type { ProductListDocument, ProductListItemDocument } from '@/commerce/wire/productList';
import { customerProductList, listItemBasics } from './base/productLists';
import { productNormalizer } from './product/productNormalizer';

export function productListItem(document: ProductListItemDocument): ProductListItem {
  // The shared basics are spread first, so the members below win. An item without a product stays
  // without one.
  return {
    ...listItemBasics(document),
    product: document.product && productNormalizer(document.product, { currency: '' }),
    c_customPrice: document.c_customPrice,
  };
}

/**
 * This overload promises a list to callers that surely have a document, so they need no check for
 * undefined.
 */
export function productListNormalizer(document: ProductListDocument): ProductList;
export function productListNormalizer(document?: ProductListDocument): ProductList | undefined;
export function productListNormalizer(document?: ProductListDocument): ProductList | undefined {
  return document ? customerProductList(document, productListItem) : undefined;
}

export function customerProductListsNormalizer(answer: ListResult<ProductListDocument>): ProductList[] {
  // Empty entries are dropped before the mapping, and an answer without data gives an empty list.
  return compact(answer.data ?? []).map((document) => productListNormalizer(document));
}
