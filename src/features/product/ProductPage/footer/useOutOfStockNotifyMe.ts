import { useEffect, useState } from 'react';
import type { ProductVariant } from '@/commerce/records/product';

/** The variant that sold out while it was being added, until the shopper chooses another. */
export function useOutOfStockNotifyMe(selectedVariant?: ProductVariant) {
  const [outOfStockVariant, setOutOfStockVariant] = useState<ProductVariant>();
  const selectedId = selectedVariant?.id;

  useEffect(() => {
    if (selectedId) setOutOfStockVariant((held) => (held?.id === selectedId ? held : undefined));
  }, [selectedId]);

  return {
    outOfStockVariant,
    showOutOfStockNotifyMe: (variant: ProductVariant) => setOutOfStockVariant(variant),
    hideOutOfStockNotifyMe: () => setOutOfStockVariant(undefined),
  };
}
