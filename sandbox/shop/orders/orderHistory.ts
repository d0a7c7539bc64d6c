import { sortBy } from 'es-toolkit/array/sortBy';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Order, Shop } from '@/sandbox/shop/types';
import { samplePastOrders } from './samplePastOrders';

/** A customer's orders, newest first. The sample member also has some from before the shop opened. */
export const orderHistory = (shop: Shop, customerId: string): Order[] => [
  ...shop.orders.filter((order) => order.customerId === customerId).reverse(),
  ...(customerId === shopSamples.member.id ? samplePastOrders(shop) : []),
];

/** A customer's orders with the oldest first, those that have failed included. */
export const everyOrderOf = (shop: Shop, customerId: string): Order[] =>
  sortBy(
    [
      ...orderHistory(shop, customerId),
      ...shop.failedOrders.filter((order) => order.customerId === customerId),
    ],
    ['placedAt'],
  );

export const allOrders = (shop: Shop): Order[] => [...shop.orders, ...samplePastOrders(shop)];
