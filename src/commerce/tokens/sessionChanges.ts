import { partition } from 'es-toolkit/array/partition';
import type { SentOrder } from '@/commerce/orders/sentOrders';
import { isEqual } from '@/foundation/utils/isEqual';
import { isGuestWithToken, isTokenExpired } from './tokenState';
import type { CommerceToken } from './types';

// What becomes of the stored session, event by event. Each change starts from what is stored when its turn comes
// (`changeToken` in storage/credentials.ts).

type Session = CommerceToken;

export const isSameCustomer = ({ token }: Session, other: Session) =>
  token.customer_id === other.token.customer_id;

export const isSameToken = (one?: Session, other?: Session): boolean =>
  one?.token.authorization === other?.token.authorization;

/** The session that a new token begins: the same customer's goes on, and whoever follows a guest owes them their bag. */
export function withToken(stored: Session | undefined, { token, expiresAt }: Session): Session {
  if (!stored?.token.customer_id) return { token, expiresAt, inherits: stored?.inherits };
  if (stored.token.customer_id === token.customer_id) return { ...stored, token, expiresAt };
  // A guest who never had a basket passes on to the next one what is owed to them.
  const passesOn = !stored.basketId && stored.inherits && token.auth_type === 'guest';
  return { token, expiresAt, inherits: passesOn || !isGuestWithToken(stored) ? stored.inherits : stored };
}

interface Renewal {
  replaced?: Session;
  token: Session;
  /** The basket of a phone that kept it apart from its holder. */
  earlierBasketId?: string;
}

/** A token that was made in place of another. It comes too late for a shopper who has signed in or out since. */
export const withRenewedToken = (
  stored: Session | undefined,
  { replaced, token, earlierBasketId: basketId }: Renewal,
): Session | undefined =>
  isSameToken(stored, replaced) ? withToken(stored && { basketId, ...stored }, token) : stored;

/** Whether a token may take another's place without a sign-in: nobody's session becomes another member's. */
export function maySucceed(replaced: Session | undefined, next: Session): boolean {
  const heldBy = replaced?.token.customer_id;
  return !heldBy || heldBy === next.token.customer_id || isGuestWithToken(next);
}

type BasketMarks = Pick<Session, 'basketId' | 'isFilled' | 'reducesPackaging' | 'promoCodes'>;

/** A basket is its holder's, who may be the guest who has just signed in. Without an id it is whoever shops. */
export function withBasket(session: Session, basket: BasketMarks, holderId?: string): Session {
  const { token, inherits } = session;
  if (!holderId || holderId === token.customer_id) {
    const marks = Object.keys(basket) as (keyof BasketMarks)[];
    return marks.every((mark) => isEqual(session[mark], basket[mark])) ? session : { ...session, ...basket };
  }
  const next = inherits && withBasket(inherits, basket, holderId);
  return next === inherits ? session : { ...session, inherits: next };
}

/** A shopper who comes back later than this has had the order's e-mail. */
const CONFIRMABLE_MS = 24 * 60 * 60_000;

/** Whether an order's confirmation may still show. It is asked for with its sender's token. */
export const isConfirmable = ({ sentAt, sender }: SentOrder): boolean =>
  Date.now() - sentAt < CONFIRMABLE_MS && !(sender && isTokenExpired(sender));

const splitOrders = ({ sentOrders }: Session, basketId: string) =>
  partition(sentOrders?.filter(isConfirmable) ?? [], (sent) => sent.basketId === basketId);

/** What was last sent of a basket, by whoever holds it. */
export const findSentOrder = (session: Session | undefined, basketId: string): SentOrder | undefined =>
  session && (splitOrders(session, basketId)[0][0] ?? findSentOrder(session.inherits, basketId));

/** Notes an order with whoever holds its basket, in place of the one that was sent of that basket before. */
export function withSentOrder(session: Session, sent: SentOrder): Session {
  const [[earlier], others] = splitOrders(session, sent.basketId);
  const isHolder = earlier || session.basketId === sent.basketId;
  return {
    ...session,
    inherits: session.inherits && withSentOrder(session.inherits, sent),
    sentOrders: isHolder ? [...others, { sender: earlier?.sender, ...sent }] : others,
  };
}

/** Forgets the order that was sent of a basket: there is nothing left to confirm. */
export const withoutSentOrder = (session: Session, basketId: string): Session => ({
  ...session,
  inherits: session.inherits && withoutSentOrder(session.inherits, basketId),
  sentOrders: splitOrders(session, basketId)[1],
});

/** What a guest has sent, for whoever has their bag from now on. Only the guest's own token can ask for it. */
function ordersSentBy(guest?: Session): SentOrder[] {
  if (!guest) return [];
  const { token, expiresAt, inherits, sentOrders = [] } = guest;
  return [
    ...ordersSentBy(inherits),
    ...sentOrders.map((sent) => ({ sender: { token, expiresAt }, ...sent })),
  ];
}

interface GuestsBag {
  /** Who owed it to the guest, whatever their token is by now. */
  heir: Session;
  /** Where the guest's lines are now. None when the guest had a basket that is gone. */
  basketId?: string;
  /** The basket in which they were. */
  formerId?: string;
  /** The guest, as long as the bag lacks their promo codes or is not packed as they chose. */
  owed?: Session;
}

/** The guest's bag has come over, or was ordered: then the orders that they sent of it stay to be confirmed. */
export function withGuestsBag(session: Session, { heir, basketId, formerId, owed }: GuestsBag): Session {
  if (!isSameCustomer(heir, session)) return session;
  const { inherits, sentOrders = [], ...rest } = session;
  // A basket that has come over was not ordered.
  const mayBePlaced = (sent: SentOrder) => !basketId || sent.basketId !== formerId;
  return {
    ...rest,
    basketId,
    inherits: owed,
    sentOrders: [...sentOrders, ...ordersSentBy(inherits).filter(mayBePlaced)],
  };
}

/** A member's session has ended. It leaves the guest who is owed the bag. */
export const withoutMember = (session?: Session): Session | undefined =>
  isGuestWithToken(session) ? session : session?.inherits;

/** The shop accepts the member's token no more. Where nobody is owed a bag, the next request makes a new guest. */
export const withoutRefusedMember = (
  stored: Session | undefined,
  refused: Session,
  nobody: Session,
): Session | undefined => (isSameToken(stored, refused) ? (withoutMember(stored) ?? nobody) : stored);
