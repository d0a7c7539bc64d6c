import { isAxiosError } from 'axios';
import { faultOf, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductListItem } from '@/commerce/records/productList';
import type { ProductListItemBody } from '@/commerce/types';
import { sleep } from '@/foundation/utils/sleep';
import { recordFailure } from '@/platform/failures/recordFailure';

const CONFLICT_RETRY_DELAY_MS = 500;

const isConcurrentChange = (error: unknown) =>
  isAxiosError(error) &&
  error.response?.status === 409 &&
  faultOf(error)?.type === 'ConcurrentModificationException';

async function sendItem(listId: string, body: ProductListItemBody): Promise<ProductListItem> {
  try {
    return await commerceDataSource.customAddItemToProductList(listId, body);
  } catch (error) {
    // The backend takes one change to a list at a time.
    if (!isConcurrentChange(error)) throw error;
    await sleep(CONFLICT_RETRY_DELAY_MS);
    return commerceDataSource.customAddItemToProductList(listId, body);
  }
}

/** The product's item as the shop has it, which may be from another tab or device. Nothing when nobody can tell. */
export async function findListItem(
  customerId: string,
  listId: string,
  productId: string,
): Promise<ProductListItem | undefined> {
  const list = await commerceDataSource.fetchProductList(customerId, listId, []).catch(recordFailure);
  return list?.items.find((item) => item.productId === productId);
}

async function add(customerId: string, listId: string, body: ProductListItemBody): Promise<ProductListItem> {
  try {
    return await sendItem(listId, body);
  } catch (error) {
    const item = isRefusal(error) ? undefined : await findListItem(customerId, listId, body.product_id);
    if (!item) throw error;
    return item;
  }
}

const underWay = new Map<string, Promise<ProductListItem>>();

/**
 * Adds to a member's list. An add that seems to fail may only have lost its answer: its item counts when the list
 * has it. The same add from another screen, whose heart does not know of the first yet, joins that.
 */
export function addListItem(...item: Parameters<typeof add>): Promise<ProductListItem> {
  const key = JSON.stringify(item);
  const adding = underWay.get(key) ?? add(...item).finally(() => underWay.delete(key));
  underWay.set(key, adding);
  return adding;
}
