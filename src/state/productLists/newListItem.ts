/*
 * Builds the request body for a new list item and reads the product that belongs to it.
 */
import { getProductForAddToProductListApi } from '@/commerce/productLists/getProductForAddToProductListApi';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import type { ProductListItemBody } from '@/commerce/types';

/** The amount chosen for a gift card of custom value. */
export type CustomPrice = ProductListItem['c_customPrice'];

/**
 * An amount of 0 counts as none and leaves the field out, as undefined does.
 */
export const customPriceField = (customPrice: CustomPrice) =>
  customPrice ? { c_customPrice: customPrice } : {};

export const listItemBody = (productId: string, customPrice: CustomPrice): ProductListItemBody => ({
  product_id: productId,
  type: 'product',
  quantity: 1,
  public: false,
  ...customPriceField(customPrice),
});

/**
 * Rejects when the look-up gives no product, so a caller can use the answer without checking it.
 */
export async function requireListProduct(
  productId: string,
  known?: NormalizedProduct,
): Promise<NormalizedProduct> {
  const product = await getProductForAddToProductListApi(productId, known);
  if (!product) throw new Error('Error fetching list item product details');
  return product;
}
