/*
 * Decides by which methods an order is delivered and which of its items belong to each.
 * isDeliveredBy judges a single item against a single method, and the other functions build on it.
 * An item can fit two methods, so a caller that wants one answer must try them in a fixed order.
 */
import {
  OrderDelieveryMethod,
  OrderItemServiceCode,
  type OrderSummary,
  type OrderSummaryItem,
} from '@/commerce/records/orderHistory';

/** The values of an order's delivery tabs. */
export const OrderDeliveryMethod = {
  SHIP: OrderDelieveryMethod.shipping,
  BOPIS: OrderDelieveryMethod.bopis,
  WG: OrderItemServiceCode.wgDelivery,
  SDD: OrderItemServiceCode.sdd,
  NDD: OrderItemServiceCode.ndd,
} as const;

export type OrderDeliveryMethod = (typeof OrderDeliveryMethod)[keyof typeof OrderDeliveryMethod];

const { SHIP, BOPIS, WG, SDD, NDD } = OrderDeliveryMethod;

const TAB_ORDER = [SDD, NDD, SHIP, BOPIS, WG];
/** An item that fits several methods gives its order the tab of the first. */
const PRECEDENCE = [WG, BOPIS, SHIP, NDD, SDD];

export function isDeliveredBy(
  method: OrderDeliveryMethod,
  { shipType, serviceCode }: { shipType?: string; serviceCode?: string },
): boolean {
  switch (method) {
    case BOPIS:
      // A pick-up with a same-day or next-day service counts as that service instead.
      return shipType === BOPIS && serviceCode !== SDD && serviceCode !== NDD;
    case WG:
      return shipType === SHIP && serviceCode === WG;
    case SHIP:
      return shipType === SHIP && serviceCode !== WG;
    default:
      return serviceCode === method;
  }
}

export function getOrderDeliveryMethods(order?: OrderSummary): OrderDeliveryMethod[] {
  // An item of type SHP with the SDD service fits both SHIP and SDD, and names SHIP here.
  const named = order?.items?.map((item) => PRECEDENCE.find((method) => isDeliveredBy(method, item)));
  // Filtering the fixed list gives each tab once and in display order, whatever the order of the
  // items.
  return TAB_ORDER.filter((method) => named?.includes(method));
}

/**
 * No precedence applies here, so an item that fits two methods is returned for both.
 */
export const getItemsByDeliveryMethods = (
  order?: OrderSummary,
  method?: OrderDeliveryMethod,
): OrderSummaryItem[] => (method && order?.items?.filter((item) => isDeliveredBy(method, item))) ?? [];
