import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import { assertApproved, type OrderParts } from '@/commerce/orders/orderParts';
import { getSentOrders } from '@/commerce/orders/sentOrders';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { CommerceDataSource } from '@/commerce/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { reportChange, takeTurn } from './changeBasket';
import { keepPickUps } from './pickUps';

/** The order that a bag has become although the app never saw the answer, having been quit or cut off before. */
export const findOrderOfBag = (basketId: string): Promise<PlacedOrder | undefined> =>
  takeTurn(async (basket) => (isDataSource(basket) ? basket.findOrderOfBag(basketId) : undefined));

/** An unconfirmed order of any bag whose confirmation may show now. Meanwhile the bag can change. */
export async function findUnconfirmedOrder(
  mayShow: (basketId: string) => boolean,
): Promise<PlacedOrder | undefined> {
  if (!isDataSource(commerceDataSource)) return undefined;
  const order = await commerceDataSource.findUnconfirmedOrder(mayShow);
  // A press may be placing it still, or have confirmed it by now.
  const isMissed = async () => (await getSentOrders()).some(({ basketId }) => basketId === order?.basketId);
  return order && (await takeTurn(isMissed)) ? order : undefined;
}

/** The order was sent, and there is none. The cause says why. */
export class OrderRefusedError extends Error {}

export interface Purchase {
  /** What the shopper saw when they approved. */
  approved: OrderParts;
  /** Writes the payment to the basket, and gives it as it is to be ordered. */
  prepare: (basket: CommerceDataSource) => Promise<NormalizedCart>;
  submit: (basket: CommerceDataSource, cart: NormalizedCart) => Promise<PlacedOrder>;
}

/**
 * The one way to an order: what the shopper has approved is ordered, or nothing is. The store has the basket as it was
 * compared, and keeps it as it was ordered.
 */
export const placeApprovedOrder = (dispatch: Dispatch, { approved, prepare, submit }: Purchase) =>
  takeTurn(async (basket) => {
    requireCommerceCloud();
    const preparing = prepare(basket).then((cart) =>
      // One that cannot be put right is no order, as the comparison finds.
      keepPickUps(basket, cart).catch((error) => {
        recordFailure(error);
        return cart;
      }),
    );
    const cart = await reportChange(dispatch, preparing, { silent: true });
    assertApproved(approved, cart);
    const order = await submit(basket, cart).catch((cause) => {
      throw new OrderRefusedError('The order was not placed', { cause });
    });
    return { cart, order };
  });
