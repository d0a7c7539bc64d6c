import Decimal from 'decimal.js';
import type { ProductPrice } from '@/commerce/records/product';

const SHOWN_PRICES = ['price', 'maxPrice', 'originalPrice', 'originalPriceMax'] as const;

/** JSON keeps an amount as text. Turns the prices that a tile shows back into decimals, in place. */
export function revivePrices(product: Pick<ProductPrice, (typeof SHOWN_PRICES)[number]>): void {
  for (const name of SHOWN_PRICES) {
    const price = product[name];
    if (price?.value && !Number.isNaN(Number(price.value))) price.value = new Decimal(price.value);
  }
}
