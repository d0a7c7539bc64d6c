import type { NormalizedProduct } from '@/commerce/records/product';

function canBeChosenAndPriced(product: NormalizedProduct): boolean {
  const { variants, options, price, c_isGiftCardProduct, c_isVirtualGiftCard } = product;
  return Boolean(
    variants?.length &&
      options?.some(({ values }) => values.length > 0) &&
      (price || c_isGiftCardProduct || c_isVirtualGiftCard),
  );
}

/** Whether the product is still sold, in stock or not. A set is when one of its products is. */
export function isOrderable(product: NormalizedProduct): boolean {
  return product.type?.set && product.setProducts?.length
    ? product.setProducts.some(canBeChosenAndPriced)
    : canBeChosenAndPriced(product);
}
