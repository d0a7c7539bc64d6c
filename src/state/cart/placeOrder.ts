import type { Dispatch } from 'redux';
import { isDataSource } from '@/commerce/isDataSource';
import { amountDue } from '@/commerce/payments/amountDue';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { CommerceDataSource } from '@/commerce/types';
import type { Currency } from '@/foundation/money/types';
import { withinSession } from '@/framework/session/session';
import { cartActions } from './cartActions';
import { takeTurn } from './changeBasket';

/** Places the order that cards pay. The basket in the store stays as it was ordered. */
export const submitOrder = (cartId: string): Promise<PlacedOrder> =>
  takeTurn((basket) => basket.submitOrder(cartId));

/** The order that was placed although the app never saw its answer, having been quit or cut off before. */
export const recoverOrder = (): Promise<PlacedOrder | undefined> =>
  takeTurn(async (basket) => (isDataSource(basket) ? basket.recoverOrder() : undefined));

/** The basket no longer costs what the shopper approved. The store knows the new total. */
export class TotalChangedError extends Error {}

export interface WalletPurchase {
  /** What the shopper has approved in the wallet. */
  approved: Currency | undefined;
  /** The last changes to the basket, which they give as it is to be ordered. */
  prepare: (basket: CommerceDataSource) => Promise<NormalizedCart>;
  submit: (basket: CommerceDataSource, cart: NormalizedCart) => Promise<PlacedOrder>;
}

/** Places an order that a wallet pays: for the amount that was approved, or not at all. */
export const placeApprovedOrder = (dispatch: Dispatch, { approved, prepare, submit }: WalletPurchase) =>
  takeTurn(async (basket) => {
    const cart = await withinSession(prepare(basket));
    dispatch({ type: cartActions.update.done, value: cart });
    if (!approved?.value.equals(amountDue(cart).value)) throw new TotalChangedError('The total has changed');
    return { cart, order: await submit(basket, cart) };
  });
