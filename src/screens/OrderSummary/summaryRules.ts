/*
 * Works out what an order summary shows: which groups have lines, which lines travel together, how
 * they were sent and whether the order can be returned. The functions keep no state between calls.
 * The history entry is optional: without it, all lines form one shipment and the method's name
 * comes from the delivery mode.
 */
import { ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import type { OrderDetailLine } from '@/commerce/wire/orderHistory';
import { GROUP_KEYS, type OrderDeliveryGroups } from '@/features/orders/deliveryGroups';
import { shipItemsIsReturnable } from '@/features/orders/orderProgress';
import { getShippingMethodName } from '@/features/orders/orderTexts';

export interface Shipment {
  lines: OrderDetailLine[];
  /** Only where the lines are spread over several tracking numbers. */
  number?: number;
  trackingId?: string;
  trackingUrl?: string;
}

export const filledGroups = (groups: OrderDeliveryGroups) =>
  GROUP_KEYS.filter((key) => groups[key].length > 0);

export function isPickUpOnly(groups: OrderDeliveryGroups): boolean {
  const [first, ...others] = filledGroups(groups);
  // An order without lines has no first group, so it does not count as pick-up only.
  return first === 'bopis' && others.length === 0;
}

export const isReturnable = (groups: OrderDeliveryGroups, status?: string): boolean =>
  isPickUpOnly(groups) ? status === ORDER_STATUSES.SHIPPED : shipItemsIsReturnable(groups.ship);

/** The lines without a parcel come first, then each parcel in the order of its first line. */
export function splitByTracking(lines: OrderDetailLine[], history?: OrderSummary): Shipment[] {
  // A Map keeps its insertion order, so seeding the undefined key puts the lines without a parcel
  // first, however late they occur.
  const byTrackingId = new Map<string | undefined, Shipment>([[undefined, { lines: [] }]]);
  for (const line of lines) {
    // The first parcel that lists the line wins, so a line never lands in two shipments.
    const parcel = history?.orderTrackingDetails?.find(({ orderItemIds }) =>
      orderItemIds.includes(line.itemId ?? ''),
    );
    // An empty id becomes undefined, so its lines join the seeded shipment, and that parcel's URL
    // is not used.
    const trackingId = parcel?.trackingId || undefined;
    const shipment = byTrackingId.get(trackingId) ?? {
      trackingId,
      trackingUrl: parcel?.trackingUrl,
      lines: [],
    };
    shipment.lines.push(line);
    byTrackingId.set(trackingId, shipment);
  }

  // The seeded entry counts even when it is empty, so a size above 2 means at least two tracking
  // numbers.
  const isNumbered = byTrackingId.size > 2;
  // Empty shipments go before the numbering, so the numbers start at 1 without a gap. Two parcels
  // and some lines without a parcel give 1, 2 and 3.
  return [...byTrackingId.values()]
    .filter((shipment) => shipment.lines.length > 0)
    .map((shipment, index) => (isNumbered ? { ...shipment, number: index + 1 } : shipment));
}

/** The history's own words for the method, where it has some. */
export function getShipmentMethod(lines: OrderDetailLine[], history?: OrderSummary): string {
  // The search runs in the history's order, so with several matches the earliest item there names
  // the whole shipment.
  const item = history?.items?.find(({ itemId }) => lines.some((line) => line.itemId === itemId));
  return item?.shippingMethodDescription || getShippingMethodName(lines[0]?.deliveryMode);
}
