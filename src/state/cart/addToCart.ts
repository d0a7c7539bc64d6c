import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import type { NewLine } from '@/commerce/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { addLines, type FilledCart } from './addLines';

interface AddToBagOptions extends Omit<NewLine, 'productId' | 'quantity'> {
  /** For a caller that calculates the basket itself: a monogram's price needs a calculation. */
  skipCalculateBasket?: boolean;
}

/** Adds one line. Analytics, attribution and monitoring are the caller's to tell: it knows where the add came from. */
export async function addToCart(
  dispatch: Dispatch,
  productId: string,
  quantity?: number,
  { skipCalculateBasket, ...line }: AddToBagOptions = {},
): Promise<FilledCart> {
  requireCommerceCloud();
  const cart = await addLines(dispatch, [{ productId, quantity, ...line }], { skipCalculateBasket });
  setPrefStoreFromCart(dispatch, cart)
    .catch(recordFailure)
    .then(() => BrazeAnalyticsSingleton.getInstance()?.addToCart(productId, cart))
    .catch(recordFailure);
  return cart;
}
