import type { BasketDocument } from '@/commerce/wire/basket';

const OUT_OF_STOCK = 'Out of Stock Products';

export function outOfStockIds(basket: Pick<BasketDocument, '_flash'>): string[] {
  const notice = basket._flash?.find(({ type }) => type === OUT_OF_STOCK);
  return notice?.details?.[OUT_OF_STOCK]?.split(',') ?? [];
}
