/*
 * Turns a small table of order descriptions into full orders for the sample member, each with a
 * basket, its pricing, a payment and a fulfilment record per line. A reading goes through a
 * per-shop cache first. On a miss, one queue of catalogue variant ids is built and shared by all
 * the orders, so the order in which they are built decides which garment each unnamed line gets.
 * Each basket is priced by the same function that prices live baskets, so the totals follow from
 * the lines.
 */
import { subDays } from 'date-fns/subDays';
import { allProducts } from '@/sandbox/catalogue/catalogue';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { emptyBasket } from '@/sandbox/shop/baskets/baskets';
import { newLine } from '@/sandbox/shop/baskets/lines';
import { priceBasket } from '@/sandbox/shop/baskets/priceBasket';
import { STANDARD_SHIPPING } from '@/sandbox/shop/baskets/shippingMethods';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket, Fulfilment, Order, OrderStatus, Shop } from '@/sandbox/shop/types';

/**
 * A line may leave out its status, in which case it takes the status of its order.
 */
interface PastLine extends Partial<Fulfilment> {
  /** Without one, a garment from somewhere in the catalogue. */
  variantId?: string;
  pickUp?: boolean;
}

interface PastOrder {
  number: string;
  daysAgo: number;
  status: OrderStatus;
  shippingMethodId?: string;
  lines: PastLine[];
}

/**
 * Each line gets an object of its own, with no status or variant, so both are filled in later.
 */
const inOneParcel = (count: number): PastLine[] => Array.from({ length: count }, () => ({ parcel: 1 }));

/** Newest first. Together they cover every status and every way of delivery. */
export const pastOrders = {
  sameDayAndPickUp: {
    number: '70001900',
    daysAgo: 1,
    status: 'Released',
    shippingMethodId: 'SameDay',
    lines: [{ variantId: samples.sale.variantId }, { variantId: samples.polo.variantId, pickUp: true }],
  },
  nextDayAndShipped: {
    number: '70001863',
    daysAgo: 2,
    status: 'Partially Included In Shipment',
    shippingMethodId: 'NextDay',
    lines: [
      { variantId: samples.dress.variantId, status: 'Included In Shipment', parcel: 1 },
      { variantId: samples.range.variantId, status: 'Released' },
    ],
  },
  ofFiveLines: { number: '70001826', daysAgo: 3, status: 'Included In Shipment', lines: inOneParcel(5) },
  inTwoParcels: {
    number: '70001789',
    daysAgo: 6,
    status: 'Partially Shipped',
    lines: [
      { status: 'Shipped', parcel: 1 },
      { status: 'Included In Shipment', parcel: 2 },
      { status: 'Cancelled' },
    ],
  },
  whiteGlove: {
    number: '70001752',
    daysAgo: 21,
    status: 'Backordered',
    lines: [{ variantId: samples.whiteGlove.variantId }],
  },
  pickedUp: { number: '70001715', daysAgo: 64, status: 'Shipped', lines: [{ pickUp: true }] },
  shipped: {
    number: '70001678',
    daysAgo: 120,
    status: 'Shipped',
    shippingMethodId: '2DAY',
    lines: inOneParcel(2),
  },
} satisfies Record<string, PastOrder>;

/** Steps through the catalogue widely enough to reach several departments. */
const PRODUCT_STRIDE = 17;

/**
 * The stride counts positions after the first filter, so it keeps the standard, categorised
 * products at 0, 17, 34 and so on. A product without variants adds nothing to the list.
 */
const someVariantIds = () =>
  allProducts()
    .filter((product) => product.kind === 'standard' && product.categoryIds.length > 0)
    .filter((_, index) => index % PRODUCT_STRIDE === 0)
    .flatMap((product) => product.variants[0]?.id ?? []);

function pastOrder(shop: Shop, past: PastOrder, nextVariantId: () => string): Order {
  const { member, addresses } = shopSamples;
  const { number, daysAgo, status, shippingMethodId = STANDARD_SHIPPING.id } = past;
  // The order's status comes before the spread so that a line's own status wins. Ids count from 1:
  // the third line of 70001789 becomes '70001789-3' and stays 'Cancelled' while its order is
  // 'Partially Shipped'.
  const lines = past.lines.map((line, index) => ({ status, ...line, id: `${number}-${index + 1}` }));
  const empty = emptyBasket(member.id);

  // The default for variantId runs only when a line names none, so named lines take nothing from
  // the queue. The line id follows the newLine spread because the fulfilment record is keyed by
  // that same id.
  const basket: Basket = {
    ...empty,
    channel: { ...empty.channel, localDeliveryEnabled: true },
    email: member.email,
    // Nothing is left of a cancelled line, and nothing is charged for it.
    lines: lines.map(({ id, variantId = nextVariantId(), pickUp = false, status }) => ({
      ...newLine(variantId, status === 'Cancelled' ? 0 : 1),
      id,
      storeId: pickUp ? sampleStores.stocked : undefined,
    })),
    shippingAddress: addresses.newYork,
    billingAddress: addresses.newYork,
    shippingMethodId,
    pickUpStoreId: lines.some(({ pickUp }) => pickUp) ? sampleStores.stocked : undefined,
  };
  const pricing = priceBasket(shop, basket);
  // The payment has to wait for the pricing, since its amount is the priced total. It covers the
  // whole order.
  basket.payments = [{ id: number, method: 'DW_APPLE_PAY', amount: pricing.total }];

  return {
    number,
    customerId: member.id,
    placedAt: subDays(new Date(), daysAgo),
    status,
    basket,
    pricing,
    fulfilment: Object.fromEntries(lines.map(({ id, status, parcel }) => [id, { status, parcel }])),
  };
}

function placeOrders(shop: Shop): Order[] {
  const variantIds = someVariantIds();
  // Each call removes an id from the shared list, so garments don't repeat until the list runs
  // out; after that every unnamed line is the polo.
  const nextVariantId = () => variantIds.shift() ?? samples.polo.variantId;
  return Object.values(pastOrders).map((past) => pastOrder(shop, past, nextVariantId));
}

/**
 * Keyed weakly by shop, so the cache doesn't keep a discarded shop in memory.
 */
const placed = new WeakMap<Shop, Order[]>();

/** Placed once in a shop's life, so that a second reading finds the same orders. */
export function samplePastOrders(shop: Shop): Order[] {
  // Dates are counted back from the first reading and stay fixed afterwards. Callers receive the
  // cached array itself, so a change to it shows in later readings.
  const orders = placed.get(shop) ?? placeOrders(shop);
  placed.set(shop, orders);
  return orders;
}
