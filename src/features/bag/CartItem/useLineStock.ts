import { useQuery } from '@tanstack/react-query';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { readStock } from '@/state/cart/shortage';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';

/**
 * The line's product, with what there is of it now. It is asked for when the bag's own products do not tell: for a pick-up,
 * as they know of no store, and for what the basket reports as short.
 */
export function useLineStock({
  productId,
  c_fromStoreId,
  quantity,
}: CartItem): NormalizedProduct | undefined {
  const isShort = useAppSelector((state) => outOfStockIds(getCart(state)?.flash).includes(productId));
  return useQuery({
    queryKey: ['lineStock', productId, c_fromStoreId, quantity, isShort],
    queryFn: () => readStock(productId, c_fromStoreId),
    enabled: isShort || Boolean(c_fromStoreId),
  }).data;
}
