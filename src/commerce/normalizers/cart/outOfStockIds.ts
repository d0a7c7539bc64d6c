import type { FlashDocument } from '@/commerce/wire/basket';

const OUT_OF_STOCK = 'Out of Stock Products';

/** The products of which a basket asks for more than there are. */
export function outOfStockIds(flash: FlashDocument[] = []): string[] {
  const notice = flash.find(({ type }) => type === OUT_OF_STOCK);
  return notice?.details?.[OUT_OF_STOCK]?.split(',') ?? [];
}
