/*
 * Finds the order to show in the feed's header: the first in the list that has neither shipped nor
 * been cancelled and is recent enough. The list's own order decides between several, not their
 * dates.
 */
import { millisecondsInDay } from 'date-fns/constants';
import { CANCELLED_STATUS, ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { readDate } from '@/foundation/utils/readDate';

const RECENT_DAYS = 7;
const ENDED: string[] = [ORDER_STATUSES.SHIPPED, CANCELLED_STATUS];

/**
 * Part days are cut off, so 191 hours make 7 days and still pass, while 192 make 8. An unreadable
 * date gives NaN, which fails the comparison.
 */
const wholeDaysBetween = (date: string, now: number) =>
  Math.trunc(Math.abs(now - readDate(date, 'local').getTime()) / millisecondsInDay);

/** The first order of the last week that is still on its way. */
export const findRecentOrder = (orders: OrderSummary[], now = Date.now()): OrderSummary | undefined =>
  orders.find(
    ({ orderStatus, orderOn }) =>
      !ENDED.includes(orderStatus) && wholeDaysBetween(orderOn, now) <= RECENT_DAYS,
  );
