/*
 * Checks that what a member corrects in their account reaches an order that has begun, while what
 * was typed at the checkout stays. beginOrder prepares a basket in the sandbox shop and signs the
 * member in. A test then changes the account through the app or directly in the sandbox, and
 * settles before it looks at the basket, because followAccount does not wait for the correction.
 */
import type { AddressRequest } from '@/commerce/records/address';
import type { AppStore } from '@/framework/app/types';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Address, Basket } from '@/sandbox/shop/types';
import { takeTurn } from '@/state/cart/changeBasket';
import { getAccountAddresses, getCustomerId } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { deleteSavedAddress, fetchSavedAddresses, updateAccountAddress } from './addresses';
import { fetchAccount } from './fetchAccount';
import { editAccount } from './profile';

const { member, addresses } = shopSamples;
const { newYork, portland, boston } = addresses;

/** Waits until the basket has followed. */
const settle = () => takeTurn(async () => undefined);

const basket = () => sandbox().shop.readBasket(member.id);
const account = () => sandbox().shop.members.get(member.id);

/** A member whose order has begun, to their default address unless another is given. */
async function beginOrder(changes: Partial<Basket> = {}): Promise<AppStore> {
  const store = createTestStore();
  sandbox().shop.putInBasket(member.id, samples.polo.variantId);
  // Billing follows shipping unless `changes` names another, since `changes` is spread last.
  const { shippingAddress = newYork } = changes;
  const begun = { shippingAddress, billingAddress: shippingAddress, email: member.email, ...changes };
  // Written into the sandbox before the sign-in, so the app meets an order that is already under
  // way.
  Object.assign(sandbox().shop.baskets.get(basket()?.id ?? '') ?? {}, begun);
  await signInMember(store);
  // followAccount compares each read with the addresses held before it. Without this first read
  // there might be nothing to compare, and no correction would be found.
  await fetchSavedAddresses(store.dispatch);
  return store;
}

async function update({ dispatch }: AppStore, changes: AddressRequest) {
  await updateAccountAddress(dispatch, changes, member.id);
  await settle();
}

describe('what a member corrects of a saved address', () => {
  const moved = { address1: '9 Elm St', address2: '', city: 'Austin', stateCode: 'TX', postalCode: '78701' };
  // The same address in the field names of the shop. The emptied second line is checked apart,
  // below.
  const asMoved = { address1: '9 Elm St', city: 'Austin', state_code: 'TX', postal_code: '78701' };

  // In the second case the title becomes the id: followAccount gets oldId 'Studio' and id 'Flat',
  // and so compares the old Studio with the new Flat instead of taking it for deleted.
  it.each<[string, Address, AddressRequest, Partial<Address>]>([
    ['the default one, with its place', newYork, { oldId: 'Home', ...moved }, asMoved],
    [
      'another, with its name',
      portland,
      { oldId: 'Studio', title: 'Flat', lastName: 'Berg' },
      { last_name: 'Berg' },
    ],
    ['only its phone number', boston, { oldId: 'Mom', phone: '6175550199' }, { phone: '6175550199' }],
  ])('reaches the order that goes there: %s', async (_what, before, changes, expected) => {
    const store = await beginOrder({ shippingAddress: before });
    await update(store, changes);

    // A second line may be absent or empty, and both count as the same here.
    const { address2 = '', ...shippingAddress } = basket()?.shippingAddress ?? {};
    expect(shippingAddress).toMatchObject(expected);
    // An empty string is not nullish, so the '' in `moved` is expected to clear the line, while a
    // change without address2 keeps the earlier one.
    expect(address2).toBe(changes.address2 ?? before.address2 ?? '');
    expect(basket()?.billingAddress).toEqual(basket()?.shippingAddress);
    expect(getCart(store.getState())?.shipments[0]?.address).toMatchObject({
      phone: changes.phone ?? before.phone,
    });
  });

  // In the second case the order goes to Home but with a phone number of its own. The new street
  // arrives, the typed number stays although Home gets another, and billing to Boston is
  // untouched.
  it.each<[string, Partial<Basket>, Partial<Basket>]>([
    ['address', { shippingAddress: boston }, { shippingAddress: boston }],
    [
      'phone number and billing address',
      { shippingAddress: { ...newYork, phone: '9175550100' }, billingAddress: boston },
      { shippingAddress: { ...newYork, phone: '9175550100', address1: '9 Elm St' }, billingAddress: boston },
    ],
  ])('leaves another %s, as typed at the checkout', async (_what, typed, expected) => {
    const store = await beginOrder(typed);
    await update(store, { oldId: 'Home', address1: '9 Elm St', phone: '2125550111' });
    expect(basket()).toMatchObject(expected);
  });

  it('reaches the order from another device, too, and not when the address is deleted', async () => {
    const store = await beginOrder();
    const [home] = account()?.addresses ?? [];
    // Changes the shop's record behind the app's back, as another device would. The next read of
    // the book finds the difference.
    Object.assign(home ?? {}, { address: { ...newYork, address1: '9 Elm St' } });
    await fetchSavedAddresses(store.dispatch);
    await settle();
    expect(basket()?.shippingAddress).toMatchObject({ address1: '9 Elm St', city: 'New York' });

    // A deleted address has no later version to compare with, so followAccount corrects nothing
    // and the order keeps its address.
    await deleteSavedAddress(store.dispatch, 'Home');
    expect(basket()?.shippingAddress).toMatchObject({ address1: '9 Elm St' });
  });

  it('is saved, also where the order cannot take it', async () => {
    const store = await beginOrder();
    // Fails however often the request is repeated. The update must still resolve, since the
    // address book is saved apart from the order.
    sandbox().breakRequest('shipping_address', { status: 500 }, { times: Number.POSITIVE_INFINITY });
    await update(store, { oldId: 'Home', ...moved });
    expect(getAccountAddresses(store.getState())?.find(({ id }) => id === 'Home')).toMatchObject(moved);
    expect(basket()?.shippingAddress).toEqual(newYork);
  });
});

describe('a member’s new e-mail', () => {
  const email = 'maya@example.com';

  it.each<[string, (store: AppStore) => Promise<unknown>]>([
    ['here', ({ dispatch, getState }) => editAccount(dispatch, getCustomerId(getState()) ?? '', { email })],
    [
      'elsewhere',
      ({ dispatch }) => {
        Object.assign(account() ?? {}, { email });
        return fetchAccount(dispatch);
      },
    ],
  ])('that was changed %s is the order’s, unless that has another', async (_where, change) => {
    // The order starts with the member's own e-mail, which is what lets it follow the account.
    await change(await beginOrder());
    await settle();
    expect(basket()).toMatchObject({ email, shippingAddress: newYork });
  });

  it('leaves the one that was typed at the checkout', async () => {
    // This order's e-mail differs from the one the account had before, so the change is not meant
    // for it.
    const { dispatch } = await beginOrder({ email: 'office@example.com' });
    await editAccount(dispatch, member.id, { email });
    await settle();
    expect(basket()?.email).toBe('office@example.com');
  });
});
