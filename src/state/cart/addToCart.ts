import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { Personalization } from '@/commerce/records/selection';
import type { AddToCartOptions, CartItemChanges, CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { calculateAddedMonogram } from './calculateBasket';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';
import { dropSoldOutLines } from './removeUnAvailableItems';

export interface AddToBagOptions extends AddToCartOptions {
  personalization?: Personalization;
  customProperties?: CartItemChanges;
  /** For a caller that calculates the basket itself: a monogram's price needs a calculation. */
  skipCalculateBasket?: boolean;
}

/** Adds one line. Analytics, attribution and monitoring are the caller's to tell: it knows where the add came from. */
export async function addToCart(
  dispatch: Dispatch,
  productId: string,
  quantity?: number,
  { personalization, customProperties, skipCalculateBasket, ...options }: AddToBagOptions = {},
): Promise<NormalizedCart> {
  requireCommerceCloud();
  const needsCalculation = customProperties?.c_isMonogramProduct && !skipCalculateBasket;

  async function add(basket: CommerceDataSource) {
    const added = await basket.addToCart(
      productId,
      quantity,
      undefined,
      personalization,
      customProperties,
      options,
    );
    MonetateSingleton.getInstance().reportAddCartRows(added);
    const cart = await dropSoldOutLines(dispatch, basket, added);
    return needsCalculation && cart.id ? calculateAddedMonogram(basket, cart) : cart;
  }

  const cart = await changeBasket(dispatch, add, { types: cartActions.add });
  setPrefStoreFromCart(dispatch, cart)
    .catch(logError)
    .then(() => BrazeAnalyticsSingleton.getInstance()?.addToCart(productId))
    .catch(logError);
  return cart;
}
