/*
 * Runs the client's account operations against a sandbox shop: signing up and out, profile,
 * addresses, cards, wishlist, wardrobe and order history. Every test gets a new client, and those
 * under 'a member' are signed in first. Failures are staged by breaking or altering the sandbox's
 * answers, and the recorded requests show what was sent, repeated or held back.
 */
import { setCommerceReporter } from '@/commerce/commerceReporter';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import type { CommerceDataSource } from '@/commerce/types';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { DAY, expireTokenIn, newClient, newYorkAddress, requestsTo, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { alterMembers } from '@/testing/untidy/alterMembers';

const { member } = shopSamples;

let client: CommerceDataSource;

beforeEach(() => {
  client = newClient();
});

// A lapsed member is replaced by a guest during the token check, so the guest test that follows it
// stops this case too.
it.each([
  ['no token', async () => undefined],
  ['a guest’s token', createGuestToken],
  ['a member’s lapsed token', () => signInAs().then(() => expireTokenIn(-30 * DAY))],
])('reads no account with %s', async (_, arrange) => {
  await arrange();
  await expect(client.fetchAccount()).rejects.toThrow('Cannot get customer account!');
  // The refusal has to come before the backend is asked for any customer.
  expect(requestsTo('/customers/')).toEqual([]);
});

it('creates an account that can be signed in to, changed and signed out of', async () => {
  const form = { email: 'new@example.com', password: 'Sandbox#9999', firstName: 'Ada', lastName: 'Vance' };
  expect(await client.createAccount({ ...form, subscribe: true }, true)).toMatchObject({ email: form.email });
  // The pattern ends right after `/customers`, so it finds the creation and none of the requests
  // to longer paths.
  expect(requestsTo(/POST .*\/customers$/)[0]?.headers.addtoemaillistcheckout).toBe('true');

  await signInAs(form);
  expect(await client.updatePassword(form.password, 'Sandbox#0000')).toBe(true);
  expect(await client.logout()).toBe(true);
  // Logs in without the client, which shows that the new password outlived the session that set
  // it.
  expect((await SLASLogin(form.email, 'Sandbox#0000')).token.auth_type).toBe('registered');
});

// The second failure has status 200 and a JSON body, so the status alone must not count as
// success. The breakage is spent on the first call, and the same request then succeeds.
it.each<Failure>(['not-json', { status: 200, body: { error: 'Blocked' } }])(
  'asks for a new password, for which the shop has no words, while %j is no answer',
  async (failure) => {
    sandbox().breakRequest('password_reset', failure);
    await expect(client.forgotPassword(member.email)).rejects.toThrow();
    expect(await client.forgotPassword(member.email)).toBe(true);
  },
);

describe('a member', () => {
  // Without a form, this signs in the sample member whose id the tests use.
  beforeEach(() => signInAs());

  it('edits the profile, of which only quiz answers are reported', async () => {
    const styleQuizSubmitted = jest.fn();
    setCommerceReporter({ styleQuizSubmitted });
    expect(await client.editAccountDetails(member.id, { firstName: 'May' })).toMatchObject({
      firstName: 'May',
    });
    // Has to stand between the two edits, because the second one does call the reporter.
    expect(styleQuizSubmitted).not.toHaveBeenCalled();

    const account = await client.editAccountDetails(member.id, {
      c_styleQuizData: [{ questionSlug: 'style', slug: 'classic' }],
    });
    expect(styleQuizSubmitted).toHaveBeenCalledWith(account);
  });

  it('renames and deletes an address whose name would change the path', async () => {
    // Sorted, so that the order in which the shop lists addresses does not matter.
    const names = async () => (await client.fetchSavedAddresses()).map(({ id }) => id).sort();
    await client.addSavedAddress({ ...newYorkAddress, id: 'Home?2' });
    // Unescaped, a '?' or '#' would cut the path short and a '/' would split it. The address is
    // looked up by `oldId`, since the shop does not know the new name yet.
    await client.editSavedAddress({ ...newYorkAddress, oldId: 'Home?2', id: 'Home#a/b' }, member.id);
    expect(await names()).toEqual(['Home', 'Home#a/b', 'Mom', 'Studio']);

    expect(await client.deleteSavedAddress('Home#a/b')).toBe(true);
    expect(await names()).toEqual(['Home', 'Mom', 'Studio']);
  });

  it('reads every saved address, however many pages they take', async () => {
    const addresses = sandbox().shop.members.get(member.id)?.addresses ?? [];
    // At 50 entries a page, 205 addresses take five requests, the last of which brings 5. The
    // array is the sandbox member's own, so pushing to it changes what the shop answers.
    while (addresses.length < 205)
      addresses.push({ id: `No. ${addresses.length}`, address: shopSamples.addresses.boston });

    expect((await client.fetchSavedAddresses()).map(({ id }) => id)).toEqual(addresses.map(({ id }) => id));
  });

  it('hears of a failed address edit or deletion', async () => {
    await expect(client.editSavedAddress({ ...newYorkAddress, id: 'Nowhere' }, member.id)).rejects.toThrow(
      '404',
    );
    await expect(client.deleteSavedAddress('Nowhere')).rejects.toThrow('404');
  });

  it('chooses another default card', async () => {
    const other = (await client.fetchSavedPayments()).find((card) => !card.defaultPaymentCard);
    await client.setDefaultPaymentInstrument(other?.id ?? '');
    const defaults = (await client.fetchSavedPayments()).filter((card) => card.defaultPaymentCard);
    // Arrays must match in length, so the former default card has to have lost its mark.
    expect(defaults).toMatchObject([{ paymentCard: { numberLastDigits: '4444' } }]);
  });

  it('keeps a wishlist whose items carry their products', async () => {
    // Starts without lists, so that the one created here is the only one in the answer below.
    sandbox().shop.dropProductLists();
    const listId =
      (await client.createProductList(member.id, { type: 'wish_list', name: 'Wishlist' }))?.id ?? '';
    const item = await client.customAddItemToProductList(listId, {
      product_id: samples.polo.id,
      type: 'product',
    });
    const expand = 'images,prices,product';
    expect(await client.customFetchProductLists(member.id, { expand })).toMatchObject([
      { id: listId, items: [{ id: item.id, product: { title: samples.polo.name } }] },
    ]);

    await client.deleteItemFromProductList(listId, item.id);
    expect((await client.fetchProductList(member.id, listId))?.items).toEqual([]);
  });

  it('has a wardrobe of past purchases, the latest first', async () => {
    const readIds = async () => (await client.fetchWardrobeItems(member.id)).map(({ id }) => id);
    // The first reading gives the order that the altered dates are to turn round.
    const ids = await readIds();
    expect(new Set(ids).size).toBeGreaterThan(2);

    // Dates are dealt out in the order in which they are met: 1/1/2027, then 1/2/2027 and so on.
    // What came first thus becomes the oldest purchase.
    let day = 0;
    sandbox().alterAnswers(
      alterMembers((value, member) =>
        member.endsWith('c_transactionDate') ? `1/${++day}/2027 10:00 AM` : value,
      ),
    );
    // As on a phone, for dates in this form.
    jest.spyOn(Date, 'parse').mockReturnValue(Number.NaN);
    // `Date.parse` gives NaN here, so the reversed order has to come from dates that are read in
    // another way.
    expect(await readIds()).toEqual(ids.reverse());
  });

  describe('reading the order history', () => {
    // An error that arrives with status 200 and a total of 0, which makes it easy to mistake for
    // an empty history.
    const sessionError = {
      status: 200,
      body: { status: 'Error', description: 'Invalid session', TotalNumberOfRecords: 0 },
    };
    let customerNumber: string | undefined;

    // Runs after the sign-in of the enclosing block, which `fetchAccount` needs.
    beforeEach(async () => {
      ({ customerNumber } = await client.fetchAccount());
    });

    it('gets it page by page, without the details that fail', async () => {
      sandbox().breakRequest('OrderDetailsService', { status: 500 }, { times: 1 });
      const first = await client.fetchOrders(customerNumber);
      const second = await client.fetchOrders(customerNumber, first.lastOrderHeaderKey);

      // The first page has five orders, and the one whose details failed stays in the list without
      // them.
      expect(first.orders.filter((order) => order.selectedOrder)).toHaveLength(4);
      // Counts different orders: five from the first page and two more from the second, which
      // starts after the key that the first one gave.
      expect(new Set([...first.orders, ...second.orders].map(({ orderId }) => orderId)).size).toBe(7);
    });

    it('gets a new session when the old one has ended, for a page and for one order', async () => {
      // Ends the sessions at the shop alone, so the client still holds one that it takes for
      // valid.
      const endSessions = () => sandbox().shop.logins.sessions.clear();
      await client.initSession();
      endSessions();
      const { orders } = await client.fetchOrders(customerNumber);
      expect(orders).toHaveLength(5);

      endSessions();
      const number = orders[0]?.orderId ?? '';
      expect(await client.fetchOrder(number, customerNumber)).toMatchObject({ id: number });
      // One session from `initSession`, and one more after each of the two endings.
      expect(requestsTo('/sessions')).toHaveLength(3);
    });

    it('gets a failure, not an empty list, when the error outlasts one repeat', async () => {
      // The error is set for five requests, more than are sent, so it is the client that stops
      // after the first try and one repeat.
      sandbox().breakRequest('Service-OrderHistoryService', sessionError, { times: 5 });
      await expect(client.fetchOrders(customerNumber)).rejects.toThrow('Invalid session');
      expect(requestsTo('Service-OrderHistoryService')).toHaveLength(2);
    });

    it('gets an empty list for a member without orders', async () => {
      await signInAs(shopSamples.employee);
      expect(await client.fetchOrders((await client.fetchAccount()).customerNumber)).toEqual({ orders: [] });
    });

    it('takes what a proxy answers in the service’s place for no history', async () => {
      sandbox().breakRequest('Service-OrderHistoryService', { status: 200, body: { error: 'Blocked' } });
      await expect(client.fetchOrders(customerNumber)).rejects.toThrow('Cannot get order history');
      // An answer without a body is handled differently from a foreign one: the call still ends
      // with the five orders, which takes another request.
      sandbox().breakRequest('Service-OrderHistoryService', { status: 204 });
      expect((await client.fetchOrders(customerNumber)).orders).toHaveLength(5);
    });
  });
});
