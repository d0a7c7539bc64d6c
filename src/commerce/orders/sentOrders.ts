import { changeToken, getToken } from '@/commerce/storage/credentials';
import {
  findSentOrder,
  isConfirmable,
  withoutSentOrder,
  withSentOrder,
} from '@/commerce/tokens/sessionChanges';
import type { CommerceToken } from '@/commerce/tokens/types';

/** An order that has been sent, until the shopper has seen what became of it. There is one for each basket at most. */
export interface SentOrder {
  basketId: string;
  /** By the shop's clock, as is `basketChangedAt`: when the basket was changed last before it was sent. */
  basketCreatedAt?: string;
  basketChangedAt?: string;
  /** Only an order that is paid on a provider's page has its number beforehand. */
  reservedNumber?: string;
  /** The numbers of later attempts for the same basket, which were declined. */
  declined?: string[];
  /** Milliseconds since 1970, by the device's clock. */
  sentAt: number;
  /** The confirmation has been on screen, if only for a moment, and the purchase reported. */
  wasShown?: boolean;
  /** The guest whose order it is, once their bag is somebody else's. */
  sender?: CommerceToken;
}

export const getSentOrders = async (): Promise<SentOrder[]> =>
  (await getToken())?.sentOrders?.filter(isConfirmable) ?? [];

/**
 * Keeps what was sent of a basket with the session that holds it, as the app may be quit before the confirmation shows,
 * and gives what was kept of it before.
 */
export async function keepSentOrder(sent: SentOrder): Promise<SentOrder | undefined> {
  let earlier: SentOrder | undefined;
  await changeToken((stored) => {
    earlier = findSentOrder(stored, sent.basketId);
    return stored && withSentOrder(stored, sent);
  });
  return earlier;
}

export async function noteShownOrder(basketId: string): Promise<void> {
  await changeToken((stored) => {
    const sent = findSentOrder(stored, basketId);
    return stored && sent ? withSentOrder(stored, { ...sent, wasShown: true }) : stored;
  });
}

/** The confirmation has been seen, or the shop has refused the order. */
export async function forgetSentOrder(basketId: string): Promise<void> {
  await changeToken((stored) => stored && withoutSentOrder(stored, basketId));
}
