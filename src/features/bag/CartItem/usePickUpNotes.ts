import { useQuery } from '@tanstack/react-query';
import { uniq } from 'es-toolkit/array/uniq';
import { useState } from 'react';
import { findLineProduct } from '@/commerce/cart/lines';
import { commerceDataSource } from '@/commerce/dataSource';
import { outOfStockIds } from '@/commerce/normalizers/cart/outOfStockIds';
import type { CartItem } from '@/commerce/records/cart';
import { keys, string } from '@/foundation/i18n/i18n';
import { useAppSelector } from '@/state/hooks';
import { getBopisStore, getCart, getHasStrayPickUps } from '@/state/selectors/cart';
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
  const storeId = useAppSelector(getBopisStore);
  const hasStrays = useAppSelector(getHasStrayPickUps);
  const [stock, setStock] = useState<Awaited<ReturnType<typeof readStock>>>();
  const shortIds = useAppSelector((state) => outOfStockIds(getCart(state)?.flash).join());
  const atStore = (line: CartItem) => (line.bopis ? { ...line, c_fromStoreId: storeId } : line);
  const pickUps = lines.filter(({ bopis }) => bopis).map(atStore);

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

  return (item) => {
    const line = atStore(item);
    const product = productOf(line);
    const isStray = hasStrays && item.c_fromStoreId !== line.c_fromStoreId;
    return {
      isLowInStore: isLowStock(line, product),
      storeShortage:
        describeShortage(line, product) ?? (isStray ? string(keys.cart.pickUpElsewhere) : undefined),
    };
  };
}
