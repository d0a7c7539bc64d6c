import { sumBy } from 'es-toolkit/math/sumBy';
import { findProduct } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import type { Basket, Line, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { isMerchandise, productOf } from './products';

/** A card by mail for one of the usual amounts is a printed one, which can run out. */
const stockedIdOf = ({ variantId, custom }: Line) =>
  findProduct(samples.giftCard.id)?.variants.find(({ price }) => Number(price) === custom.c_customPGCPrice)
    ?.id ?? variantId;

const stockFor = (shop: Shop, line: Line) => shop.stock.level(stockedIdOf(line), line.storeId);

/** Whether the stock covers the line together with the other lines that draw on the same stock. */
export function isAvailable(shop: Shop, basket: Basket, line: Line) {
  const rivals = basket.lines.filter(
    ({ variantId, storeId }) => variantId === line.variantId && storeId === line.storeId,
  );
  return sumBy(rivals, ({ quantity }) => quantity) <= stockFor(shop, line);
}

export function assertAvailable(shop: Shop, basket: Basket, line: Line) {
  if (isAvailable(shop, basket, line)) return;
  throw new Fault(
    400,
    'ProductItemNotAvailableException',
    `Product '${line.variantId}' is not available in quantity ${line.quantity}.`,
    { validationType: 'ProductItemNotAvailable', productId: line.variantId },
  );
}

export function takeFromStock(shop: Shop, basket: Basket) {
  for (const line of basket.lines.filter((each) => isMerchandise(productOf(each)))) {
    shop.stock.take(line.variantId, line.quantity, line.storeId);
  }
}
