import type { NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { LoginType } from '@/commerce/tokens/types';
import { recordFailure } from '@/platform/failures/recordFailure';

/** What the commerce client has to tell the floors above it. The app supplies it at start-up. */
export interface CommerceReporter {
  socialLoginStarted(provider: LoginType): unknown;
  tokenRequestFailed(actionName: string, values: Record<string, string>): unknown;
  /** Gets the bag as it was ordered. */
  orderPlaced(cart: NormalizedCart): unknown;
  styleQuizSubmitted(account: CustomerAccount): unknown;
  /** A lapsed guest's basket now belongs to a new guest token. */
  guestBasketHandedOver(): unknown;
  /** The member's token was refused, and they could not be signed in again. */
  memberSessionRefused(): unknown;
}

let reporter: Partial<CommerceReporter> = {};

export function setCommerceReporter(next: Partial<CommerceReporter>): void {
  reporter = next;
}

/** Runs a report. Its failure is only logged: reporting never stands in a shopper's way. */
export async function report<T>(
  send: (reporter: Partial<CommerceReporter>) => T,
): Promise<Awaited<T> | undefined> {
  try {
    return await send(reporter);
  } catch (error) {
    recordFailure(error);
    return undefined;
  }
}
