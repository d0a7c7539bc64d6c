/*
 * Checks the rules by which a stored session changes when tokens, baskets, orders and sign-outs
 * arrive, perhaps late. Each row of the table calls a function on small made-up sessions and
 * compares the record it gives. The recurring case is a guest with a bag who signs in: the
 * member's session then holds the guest's under `inherits` until the bag has come over.
 */
import type { SentOrder } from '@/commerce/orders/sentOrders';
import {
  findSentOrder,
  maySucceed,
  withBasket,
  withGuestsBag,
  withoutMember,
  withoutRefusedMember,
  withoutSentOrder,
  withRenewedToken,
  withSentOrder,
  withToken,
} from './sessionChanges';
import { createInvalidToken } from './tokenState';
import type { CommerceToken } from './types';

/**
 * What a session holds beside its token, such as `basketId`, `inherits` and `sentOrders`.
 */
type Marks = Omit<Partial<CommerceToken>, 'token'>;

const HOUR = 60 * 60_000;
/**
 * Worked out once, so that sessions made separately still compare as equal, and far enough ahead
 * that their tokens last through the run.
 */
const later = new Date(Date.now() + HOUR);

/**
 * The id goes into both the customer number and the authorization, so a mismatch shows whose token
 * was kept.
 */
const session = (id: string, auth_type: 'guest' | 'registered', marks: Marks = {}): CommerceToken => ({
  token: { auth_type, customer_id: id, authorization: `Bearer ${id}` },
  expiresAt: later,
  ...marks,
});
const guest = (marks?: Marks, id = 'guest') => session(id, 'guest', marks);
const member = (marks?: Marks, id = 'ann') => session(id, 'registered', marks);
/**
 * The customer stays the same and only the authorization differs. No marks are copied, so a basket
 * in the outcome must come from the stored session.
 */
const refreshed = (old: CommerceToken): CommerceToken => ({
  token: { ...old.token, authorization: 'Bearer refreshed' },
  expiresAt: later,
});

const nobody = createInvalidToken();
/**
 * The time is read anew at each call and may differ by a millisecond between outcome and
 * expectation. Rows therefore expect any number, or pass a fixed `sentAt` where the exact time
 * matters.
 */
const sent = (basketId: string, more: Partial<SentOrder> = {}): SentOrder => ({
  basketId,
  sentAt: Date.now(),
  ...more,
});
/**
 * Many rows share these two records, so the functions must give new ones: a change made in place
 * would spoil other rows.
 */
const shopping = guest({ basketId: 'bag' });
const signedIn = member({ inherits: shopping });
/**
 * An order note that passes to the member carries just these two as its `sender`, without the
 * guest's basket.
 */
const { token, expiresAt } = shopping;

// The outcomes are worked out while the table is being built, before any test runs, so a function
// that throws fails the whole file and not one row. Sessions are told apart by customer, not by
// token: the heir with a refreshed token still counts as ann, while bob's session is left as it
// was. A note sent 25 hours ago is past its day, and one sent just now is dropped as well if its
// sender's token has expired.
test.each<[rule: string, outcome: unknown, expected: unknown]>([
  [
    'a refreshed token goes on with the session',
    withRenewedToken(shopping, { replaced: shopping, token: refreshed(shopping) }),
    { ...shopping, ...refreshed(shopping) },
  ],
  [
    'a late token undoes no sign-in',
    withRenewedToken(signedIn, { replaced: shopping, token: guest({}, 'next') }),
    signedIn,
  ],
  [
    'a late token undoes no sign-out',
    withRenewedToken(shopping, { replaced: member(), token: refreshed(member()) }),
    shopping,
  ],
  [
    'an older phone’s basket is the holder’s',
    withRenewedToken(guest(), { replaced: guest(), token: guest({}, 'next'), earlierBasketId: 'bag' }),
    guest({ inherits: shopping }, 'next'),
  ],
  ['no member becomes another without a sign-in', maySucceed(member(), member({}, 'bob')), false],
  ['nor does a guest become a member', maySucceed(guest(), member()), false],
  ['a guest follows on anybody', maySucceed(member(), guest()), true],
  ['a sign-in owes the guest their bag', withToken(shopping, member()), signedIn],
  [
    'a member’s own does not go to the next',
    withToken(member({ basketId: 'ann’s', sentOrders: [sent('ann’s')] }), member({}, 'bob')),
    member({}, 'bob'),
  ],
  [
    'a guest without a basket passes on what is owed to them',
    withToken(guest({ inherits: shopping }, 'second'), guest({}, 'third')),
    guest({ inherits: shopping }, 'third'),
  ],
  [
    'a basket is its holder’s, who may have signed in',
    withBasket(signedIn, { isFilled: true }, 'guest'),
    member({ inherits: { ...shopping, isFilled: true } }),
  ],
  ['a basket of somebody who has left is nobody’s', withBasket(shopping, { basketId: 'x' }, 'ann'), shopping],
  [
    'an order is noted with the holder of its basket',
    withSentOrder(signedIn, sent('bag', { reservedNumber: '7' })),
    member({
      sentOrders: [],
      inherits: {
        ...shopping,
        sentOrders: [sent('bag', { reservedNumber: '7', sentAt: expect.any(Number) })],
      },
    }),
  ],
  [
    'there is one note for each basket',
    withSentOrder(
      guest({ basketId: 'bag', sentOrders: [sent('bag'), sent('old')] }),
      sent('bag', { sentAt: 9 }),
    ).sentOrders,
    [sent('old', { sentAt: expect.any(Number) }), { basketId: 'bag', sentAt: 9 }],
  ],
  [
    'a confirmation that was seen leaves the other notes',
    withoutSentOrder(guest({ sentOrders: [sent('bag'), sent('old', { sentAt: later.getTime() })] }), 'bag')
      .sentOrders,
    [sent('old', { sentAt: later.getTime() })],
  ],
  [
    'an order is looked for during a day',
    findSentOrder(guest({ sentOrders: [sent('bag', { sentAt: Date.now() - 25 * HOUR })] }), 'bag'),
    undefined,
  ],
  [
    'and while the guest’s token lasts',
    findSentOrder(
      member({ sentOrders: [sent('bag', { sender: { token, expiresAt: new Date(0) } })] }),
      'bag',
    ),
    undefined,
  ],
  [
    'a basket that has come over was not ordered',
    withGuestsBag(member({ inherits: { ...shopping, sentOrders: [sent('bag')] } }), {
      heir: refreshed(member()),
      basketId: 'ann’s',
      formerId: 'bag',
    }),
    member({ basketId: 'ann’s', sentOrders: [] }),
  ],
  [
    'a guest’s order is asked for with the guest’s token',
    withGuestsBag(member({ inherits: { ...shopping, sentOrders: [sent('bag', { sentAt: 9 })] } }), {
      heir: member(),
      formerId: 'bag',
    }),
    member({ sentOrders: [{ basketId: 'bag', sentAt: 9, sender: { token, expiresAt } }] }),
  ],
  [
    'a bag that comes over late is not the next shopper’s',
    withGuestsBag(member({}, 'bob'), { heir: member(), basketId: 'ann’s' }),
    member({}, 'bob'),
  ],
  ['a sign-out leaves the guest who is owed the bag', withoutMember(signedIn), shopping],
  ['and else nobody', withoutMember(member()), undefined],
  ['a refused member does, too', withoutRefusedMember(signedIn, signedIn, nobody), shopping],
  [
    'a refusal without such a guest has a new one made',
    withoutRefusedMember(member(), member(), nobody),
    nobody,
  ],
  [
    'a late refusal signs nobody out',
    withoutRefusedMember(member({}, 'bob'), member(), nobody),
    member({}, 'bob'),
  ],
])('%s', (_rule, outcome, expected) => expect(outcome).toEqual(expected));

test('a basket that is known already leaves the very same record', () => {
  // The guest is found under `inherits`, where the basket is already `bag`. `toBe` asks for the
  // same object, where the table's `toEqual` would accept a copy.
  expect(withBasket(signedIn, { basketId: 'bag' }, 'guest')).toBe(signedIn);
});
