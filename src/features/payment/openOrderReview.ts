import { type OrderReviewRouteData, toOrderReview } from '@/foundation/destinations/checkout';
import type { Navigator } from '@/framework/navigator/types';

/** Opens an order's confirmation. There is one, whoever finds the order first. */
export async function openOrderReview(
  { open, stacks }: Pick<Navigator, 'open' | 'stacks'>,
  data: Omit<OrderReviewRouteData, 'open'>,
): Promise<void> {
  const [path, routeData] = toOrderReview({ ...data, open });
  const isOpen = stacks
    .flatMap(({ children }) => children)
    .some(({ pathname, state }) => pathname === path && Object(state?.order).orderId === data.order.orderId);
  if (!isOpen) await open(path, routeData);
}
