import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Order } from '@/sandbox/shop/types';
import { getCart } from '@/state/selectors/cart';
import type { Phone } from './Phone';

/** An order in the words of a checkout's screen. */
interface OrderAsSeen {
  quantities: Record<string, number>;
  address?: string;
  method?: string;
  /** Every store that a pick-up or its shipment names. */
  pickUpStores: string[];
  email?: string;
  giftCards: string[];
  total?: string;
}

const countUnits = <Line extends { quantity: number }>(lines: Line[], idOf: (line: Line) => string) =>
  Object.fromEntries(
    lines.map((each) => [
      idOf(each),
      sumBy(lines, (line) => (idOf(line) === idOf(each) ? line.quantity : 0)),
    ]),
  );

function storesOf(lineStores: (string | undefined)[], shipmentStore = 'no shipment') {
  const stores = compact(lineStores);
  return stores.length > 0 ? uniq([...stores, shipmentStore]) : [];
}

/** What is on screen, which draws the basket in the store. */
export function seeOrder({ store }: Phone): OrderAsSeen {
  const cart = getCart(store.getState());
  if (!cart) throw new Error('No bag is on screen.');
  const [home, pickUp] = ['me', 'bopis'].map((id) => cart.shipments.find((shipment) => shipment.id === id));
  return {
    quantities: countUnits(cart.items, ({ productId }) => productId),
    address: home?.address?.address1,
    method: home?.shippingMethod?.id,
    pickUpStores: storesOf(
      cart.items.map((line) => line.c_fromStoreId),
      pickUp?.c_fromStoreId,
    ),
    email: cart.customerInfo?.email,
    giftCards: cart.payments.flatMap(({ maskedGiftCertificateCode: code, amount }) =>
      code ? [`${code.slice(-4)} ${amount?.value.toFixed(2)}`] : [],
    ),
    total: cart.total?.value.toFixed(2),
  };
}

/** What the shop has made of it. */
export const readOrder = ({ basket, pricing }: Order): OrderAsSeen => ({
  quantities: countUnits(basket.lines, ({ variantId }) => variantId),
  address: basket.shippingAddress?.address1,
  method: basket.shippingMethodId,
  pickUpStores: storesOf(
    basket.lines.map(({ storeId }) => storeId),
    basket.pickUpStoreId,
  ),
  email: basket.email,
  giftCards: basket.payments.flatMap((payment) =>
    payment.method === 'GIFT_CERTIFICATE'
      ? [`${payment.giftCardNumber.slice(-4)} ${payment.amount.toFixed(2)}`]
      : [],
  ),
  total: pricing.total.toFixed(2),
});

/**
 * What the shopper has approved: as it was on screen at the latest press, and what the wallet's sheet said instead. With it
 * the numbers of the gift cards that they had entered.
 */
export const approval: { latest?: OrderAsSeen; giftCards: string[] } = { giftCards: [] };
