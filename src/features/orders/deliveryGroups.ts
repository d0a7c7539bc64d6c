/*
 * Sorts the lines of an order's details into one list per way of delivery, for its items or for
 * its shipments. The rules are tried in their own order, not in that of display: a line of type
 * SHP with a same-day service fits sameDay before ship is asked. No order, or one without lines,
 * gives five empty lists.
 */
import type { OrderDetail } from '@/commerce/records/orderHistory';
import type { OrderDetailLine } from '@/commerce/wire/orderHistory';
import { isDeliveredBy, OrderDeliveryMethod } from './deliveryMethods';

/** In the order in which they are shown. */
export const GROUP_KEYS = ['sameDay', 'nextDay', 'ship', 'bopis', 'wg'] as const;

export type GroupKey = (typeof GROUP_KEYS)[number];
export type OrderDeliveryGroups = Record<GroupKey, OrderDetailLine[]>;

/** A line goes to the first group that it fits. */
const GROUP_RULES: [GroupKey, OrderDeliveryMethod][] = [
  ['bopis', OrderDeliveryMethod.BOPIS],
  ['sameDay', OrderDeliveryMethod.SDD],
  ['nextDay', OrderDeliveryMethod.NDD],
  ['wg', OrderDeliveryMethod.WG],
  ['ship', OrderDeliveryMethod.SHIP],
];

function groupLines(lines: OrderDetailLine[] = []): OrderDeliveryGroups {
  const groups: OrderDeliveryGroups = { sameDay: [], nextDay: [], ship: [], bopis: [], wg: [] };
  for (const line of lines) {
    const delivery = { shipType: line.shipType, serviceCode: line.deliveryMode };
    const [key] = GROUP_RULES.find(([, method]) => isDeliveredBy(method, delivery)) ?? [];
    // A line that fits no rule has no key here and is left out of all groups.
    if (key) groups[key].push(line);
  }
  return groups;
}

export const getOrderItemsGroups = (order?: OrderDetail) => groupLines(order?.items);

export const getOrderShipmentGroups = (order?: OrderDetail) => groupLines(order?.shipments);
