import { subDays } from 'date-fns/subDays';
import { allProducts } from '@/sandbox/catalogue/catalogue';
import { stores } from '@/sandbox/catalogue/stores';
import { emptyBasket } from '@/sandbox/shop/baskets/baskets';
import { newLine } from '@/sandbox/shop/baskets/lines';
import { priceBasket } from '@/sandbox/shop/baskets/priceBasket';
import { STANDARD_SHIPPING } from '@/sandbox/shop/baskets/shippingMethods';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket, Order, OrderStatus, Shop } from '@/sandbox/shop/types';

interface PastOrder {
  daysAgo: number;
  status: OrderStatus;
  shipped: number;
  pickedUp?: number;
}

const PAST_ORDERS: PastOrder[] = [
  { daysAgo: 1, status: 'Released', shipped: 1, pickedUp: 1 },
  { daysAgo: 3, status: 'Included In Shipment', shipped: 2 },
  { daysAgo: 12, status: 'Shipped', shipped: 3 },
  { daysAgo: 30, status: 'Shipped', shipped: 0, pickedUp: 1 },
  { daysAgo: 64, status: 'Shipped', shipped: 1 },
  { daysAgo: 120, status: 'Shipped', shipped: 2 },
  { daysAgo: 200, status: 'Shipped', shipped: 1 },
];

/** Steps through the catalogue widely enough to reach several departments. */
const PRODUCT_STRIDE = 17;

function samplePastOrders(shop: Shop): Order[] {
  const { member, addresses } = shopSamples;
  const variantIds = allProducts()
    .filter((product) => product.kind === 'standard' && product.categoryIds.length > 0)
    .filter((_, index) => index % PRODUCT_STRIDE === 0)
    .flatMap((product) => product.variants[0]?.id ?? []);

  return PAST_ORDERS.map(({ daysAgo, status, shipped, pickedUp = 0 }, index) => {
    const number = String(70001900 - index * 37);
    const basket: Basket = {
      ...emptyBasket(member.id),
      email: member.email,
      lines: variantIds.splice(0, shipped + pickedUp).map((variantId, position) => ({
        ...newLine(variantId, 1),
        id: `${number}-${position + 1}`,
        pickUp: position >= shipped,
      })),
      shippingAddress: addresses.newYork,
      billingAddress: addresses.newYork,
      shippingMethodId: STANDARD_SHIPPING.id,
      pickUpStoreId: pickedUp ? stores.find((store) => store.offersPickUp)?.id : undefined,
    };
    const pricing = priceBasket(shop, basket);
    basket.payments = [{ id: number, method: 'DW_APPLE_PAY', authorized: true, amount: pricing.total }];
    const placedAt = subDays(new Date(), daysAgo);
    return { number, customerId: member.id, placedAt, status, basket, pricing };
  });
}

/** A customer's orders, newest first. The sample member also has some from before the shop opened. */
export const orderHistory = (shop: Shop, customerId: string): Order[] => [
  ...shop.orders.filter((order) => order.customerId === customerId).reverse(),
  ...(customerId === shopSamples.member.id ? samplePastOrders(shop) : []),
];
