import { useQuery } from '@tanstack/react-query';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { readStock } from '@/state/cart/shortage';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

/**
 * The product of a delivered line that the basket reports as short, with what there is of it now. The stock of the pick-ups
 * is read together (`usePickUpNotes`).
 */
export function useLineStock({
  productId,
  c_fromStoreId,
  quantity,
}: CartItem): NormalizedProduct | undefined {
  const isShort = useAppSelector(
    (state) => !c_fromStoreId && outOfStockIds(getCart(state)?.flash).includes(productId),
  );
  return useQuery({
    queryKey: ['lineStock', productId, quantity],
    queryFn: () => readStock(productId),
    enabled: isShort,
  }).data;
}
