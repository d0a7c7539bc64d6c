import type { Dispatch } from 'redux';
import type { NormalizedCart } from '@/commerce/records/cart';
import { doNothing } from '@/foundation/utils/noop';
import { fetchCart } from './fetchCart';
import { fetchAvailablePayments } from './payments';

/** What the bag screen shows first. */
export interface BagRequests {
  cart: Promise<NormalizedCart>;
  payments: Promise<void>;
}

export function askForBag(dispatch: Dispatch): BagRequests {
  const requests = { payments: fetchAvailablePayments(dispatch), cart: fetchCart(dispatch) };
  // A failure may come before the screen that handles it.
  for (const request of Object.values(requests)) request.catch(doNothing);
  return requests;
}
