import { useState } from 'react';
import type { ProductVariant } from '@/commerce/records/product';

/** The variant that sold out while it was being added, for as long as it is chosen and the shop has none. */
export function useOutOfStockNotifyMe(selectedVariant?: ProductVariant) {
  const [refused, setRefused] = useState<ProductVariant>();
  // The record that was refused still says that there are some. The next one knows.
  const isOut =
    refused === selectedVariant || (refused?.id === selectedVariant?.id && !selectedVariant?.available);

  return {
    outOfStockVariant: isOut ? refused : undefined,
    showOutOfStockNotifyMe: (variant: ProductVariant) => setRefused(variant),
    hideOutOfStockNotifyMe: () => setRefused(undefined),
  };
}
