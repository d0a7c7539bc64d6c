import partition from 'lodash/partition';
import { changeToken, getToken } from '@/commerce/storage/credentials';
import { isTokenExpired } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';

/** An order that has been sent, until the shopper has seen what became of it. There is one for each basket at most. */
export interface SentOrder {
  basketId: string;
  /** By the shop's clock. */
  basketCreatedAt?: string;
  /** Only an order that is paid on a provider's page has its number beforehand. */
  reservedNumber?: string;
  /** Milliseconds since 1970, by the device's clock. */
  sentAt: number;
  /** The guest whose order it is, once their bag is somebody else's. */
  sender?: CommerceToken;
}

/** A shopper who comes back later than this has had the order's e-mail. */
const CONFIRMABLE_MS = 24 * 60 * 60_000;

const isConfirmable = ({ sentAt, sender }: SentOrder) =>
  Date.now() - sentAt < CONFIRMABLE_MS && !(sender && isTokenExpired(sender));

export const getSentOrders = async (): Promise<SentOrder[]> =>
  (await getToken())?.sentOrders?.filter(isConfirmable) ?? [];

/**
 * Keeps what was sent of a basket with the session that holds it, as the app may be quit before the confirmation shows,
 * and gives what was kept of it before. Without an order there is nothing left to confirm.
 */
export async function keepSentOrder(basketId: string, sent?: SentOrder): Promise<SentOrder | undefined> {
  let earlier: SentOrder | undefined;
  function keep(session: CommerceToken): CommerceToken {
    const [own, others] = partition(session.sentOrders?.filter(isConfirmable), { basketId });
    earlier ??= own[0];
    const isHolder = own.length > 0 || session.basketId === basketId;
    return {
      ...session,
      inherits: session.inherits && keep(session.inherits),
      sentOrders: isHolder && sent ? [...others, { sender: own[0]?.sender, ...sent }] : others,
    };
  }
  await changeToken((session) => session && keep(session));
  return earlier;
}

/** What a guest has sent, for whoever has their bag from now on. Only the guest's own token can ask for it. */
export function ordersSentBy(guest?: CommerceToken): SentOrder[] {
  if (!guest) return [];
  const { token, expiresAt, inherits, sentOrders = [] } = guest;
  return [
    ...ordersSentBy(inherits),
    ...sentOrders.map((sent) => ({ sender: { token, expiresAt }, ...sent })),
  ];
}
