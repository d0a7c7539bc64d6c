import { useQuery } from '@tanstack/react-query';
import { uniq } from 'es-toolkit/array/uniq';
import { useState } from 'react';
import { findLineProduct } from '@/commerce/cart/lines';
import { commerceDataSource } from '@/commerce/dataSource';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import type { CartItem } from '@/commerce/records/cart';
import { useAppSelector } from '@/state/hooks';
import { getCart } from '@/state/selectors/cart';
import { describeShortage, isLowStock } from './lineRules';

/** What a pick-up says of its store's stock. Most say nothing, and are not drawn anew when that is known. */
export interface PickUpNotes {
  isLowInStore?: boolean;
  storeShortage?: string;
}

const sourceOf = ({ productId, c_fromStoreId }: CartItem) => `${productId} ${c_fromStoreId}`;

const readStock = async (pickUps: CartItem[]) => ({
  readAt: Date.now(),
  sources: pickUps.map(sourceOf),
  products: await commerceDataSource.getAvailableStoreProduct(
    uniq(pickUps.map(({ productId }) => productId)),
    uniq(pickUps.map(({ c_fromStoreId }) => c_fromStoreId)).join(),
  ),
});

/**
 * Gives what to say of a line. The bag's own products know of no store, so the stock of all pick-ups is read together, and
 * stands while it is read again: for a new pick-up, for one that asks for more than there was, and for what the basket
 * reports as short.
 */
export function usePickUpNotes(lines: CartItem[]): (line: CartItem) => PickUpNotes {
  const [stock, setStock] = useState<Awaited<ReturnType<typeof readStock>>>();
  const shortIds = useAppSelector((state) => outOfStockIds(getCart(state)?.flash).join());
  const pickUps = lines.filter(({ c_fromStoreId }) => c_fromStoreId);

  const productOf = (line: CartItem) =>
    stock?.sources.includes(sourceOf(line)) ? findLineProduct(line, stock.products) : undefined;
  const isEnough = (line: CartItem) => {
    const product = productOf(line);
    return product && !describeShortage(line, product) && !shortIds.includes(line.productId);
  };
  const { data } = useQuery({
    queryKey: ['pickUpStock', pickUps.map((line) => [sourceOf(line), line.quantity]), shortIds],
    queryFn: () => readStock(pickUps),
    enabled: pickUps.length > 0,
    initialData: () => (pickUps.every(isEnough) ? stock : undefined),
    initialDataUpdatedAt: stock?.readAt,
  });
  if (data && data !== stock) setStock(data);

  return (line) => {
    const product = productOf(line);
    return { isLowInStore: isLowStock(line, product), storeShortage: describeShortage(line, product) };
  };
}
