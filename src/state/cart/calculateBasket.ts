import type { Dispatch } from 'redux';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CalculateBasketOptions, CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

/** Has the backend work out prices, promotions and tax again. */
export function calculateBasket(
  dispatch: Dispatch,
  basketId?: string,
  { silent, ...options }: CalculateBasketOptions & { silent?: boolean } = {},
) {
  return changeBasket(dispatch, (basket) => basket.calculateBasket(basketId, options), {
    types: cartActions.calculate,
    silent,
  });
}

/**
 * Works out what a change has added to the price, as a monogram or a gift box does. The change is in the basket already:
 * were a failure here to fail it, the shopper would make it twice.
 */
export function calculateExtras(basket: CommerceDataSource, cart: NormalizedCart): Promise<NormalizedCart> {
  return basket.calculateBasket(cart.id).catch((error: unknown) => {
    logError(error);
    return cart;
  });
}
