/*
 * Exercises the account functions end to end against a sandboxed shop: a test calls them with the
 * store's dispatch, then checks the selectors, the credentials on the device, the sandbox's own
 * records and the calls sent to vendors. The tests about timing share one order of steps: break a
 * request first, start the action, wait until a stalled request is reached, do the competing
 * action, mend, and settle the first promise before asserting. Changing that order lets the race
 * go untested or leaves a promise hanging. A recurring theme is the guest's bag, which may come
 * over to the member long after the sign-in itself has succeeded.
 */
import { waitFor } from '@testing-library/react-native';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import { commerceDataSource } from '@/commerce/dataSource';
import { orderParts } from '@/commerce/orders/orderParts';
import { normalizeCreditCardDataToAddPayment } from '@/commerce/payments/cardRequests';
import {
  forgetFormerMembers,
  getBiometricsEmailPassword,
  getEmailPassword,
  getToken,
  setEmailPassword,
} from '@/commerce/storage/credentials';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { Notification } from '@/foundation/toast/Notification';
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import { cookieStore } from '@/platform/http/cookieStore';
import { forgetHeldItems } from '@/platform/secureStorage/secureStorage';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { addToCart } from '@/state/cart/addToCart';
import { fetchCart } from '@/state/cart/fetchCart';
import { placeApprovedOrder } from '@/state/cart/placeApprovedOrder';
import { updateShipment } from '@/state/cart/shipping';
import { fetchRecommendedProducts, fetchRecommendedStyleQuizProducts } from '@/state/product/recommendations';
import { addToProductList } from '@/state/productLists/addToProductList';
import {
  getAccount,
  getAccountAddresses,
  getAccountOrdersDetails,
  getDefaultPaymentInstrument,
  getIsEmployee,
  getIsLoggedIn,
  getOrders,
  getSavedPaymentInstruments,
  getSavedPayments,
} from '@/state/selectors/account';
import { preferredStoreSelector, savedStoreSelector } from '@/state/selectors/bopis';
import {
  getCart,
  getCartItemsCount,
  getEcoFriendlyShipmentStatus,
  getIsCartLoading,
} from '@/state/selectors/cart';
import { getRecommendedProductsSelector } from '@/state/selectors/product';
import { getWishlistData } from '@/state/selectors/wishlist';
import {
  expireTokenIn,
  MINUTE,
  newYorkAddress,
  quantitiesOf,
  requestsTo,
  signInAs,
} from '@/testing/commerce';
import { createTestStore, giveOwnStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, callsTo, sentTo } from '@/testing/vendors';
import {
  deleteSavedAddress,
  fetchSavedAddresses,
  saveCustomerAddress,
  updateAccountAddress,
} from './addresses';
import { createAccount } from './createAccount';
import { fetchAccount } from './fetchAccount';
import { getLoggedInUserData } from './getLoggedInUserData';
import { login } from './login';
import { logout } from './logout';
import { obtainMemberToken } from './obtainMemberToken';
import { fetchMoreOrders, fetchOrders } from './orders';
import { editAccount, updatePassword } from './profile';
import {
  addSavedPayment,
  deleteSavedPayment,
  fetchSavedPayments,
  setDefaultPaymentCard,
} from './savedPayments';

const { member, employee } = shopSamples;
const polo = samples.polo.variantId;
/**
 * A failure in which the backend does answer, with a status and a fault body. It differs from
 * 'drop', where no answer comes, and from 'lose-answer', where the shop carries out the request
 * and the app does not hear of it.
 */
const OUTAGE = { status: 503, body: { fault: { type: 'ServiceUnavailable', message: 'Try later' } } };
const card = {
  cardNumber: shopSamples.cards.amex,
  name: 'Maya Lindqvist',
  expMonth: '03',
  expYear: '45',
  securityCode: '8317',
};
/**
 * Tests spread member or employee over this form, or replace its email alone, to register with
 * details that the shop already knows.
 */
const newcomer = {
  email: 'new@example.com',
  password: 'Quiet-Harbour-7',
  firstName: 'Noor',
  lastName: 'Aziz',
};

/**
 * Looks the record up at call time, so a call after a save sees what the shop now holds,
 * independently of the store.
 */
const accountIn = () => sandbox().shop.members.get(member.id);

/**
 * The helpers below read this variable when they are called, so they work on the store of the
 * running test and not on an earlier one.
 */
let store: AppStore;
beforeEach(() => {
  store = createTestStore();
});

/**
 * Gives undefined while no addresses are in the store, which is distinct from an empty list; the
 * sign-in test for providers relies on that.
 */
const addressIds = () => getAccountAddresses(store.getState())?.map(({ id }) => id);

/**
 * Maps variant ids to quantities, so that one toEqual also rules out extra lines and doubled ones:
 * { [polo]: 1 } fails if a towel is there too or if a repeated merge has made the polo 2.
 */
const storedQuantities = () => {
  const cart = getCart(store.getState());
  return cart && quantitiesOf(cart);
};

/** Does not wait for the bag. */
async function signInWithBag() {
  const userToken = await obtainMemberToken(member);
  if (userToken) await getLoggedInUserData(store.dispatch, { userToken }, { skipAdditionalData: true });
}

/**
 * logout resolves before the bag of the guest who follows has been read, so this waits for the
 * loading flag to drop. Tests that look at the moment right after logout, or that stall the reads
 * of the bag, call logout directly.
 */
async function signOut() {
  await logout(store.dispatch);
  await waitFor(() => expect(getIsCartLoading(store.getState())).toBe(false));
}

describe('signing in', () => {
  it('loads the orders, the wish list and the addresses behind the account', async () => {
    await getLoggedInUserData(store.dispatch, { userToken: await signInAs() }, { waitForCart: true });

    expect(getIsLoggedIn(store.getState())).toBe(true);
    // waitForCart covers the bag alone; the orders, the wish list and the addresses may arrive
    // after the sign-in has resolved, hence the polling.
    await waitFor(() => {
      expect(getOrders(store.getState())).toHaveLength(5);
      expect(getWishlistData(store.getState())?.type).toBe('wish_list');
      expect(addressIds()).toEqual(['Home', 'Studio', 'Mom']);
    });
  });

  it('at a provider leaves no password of the member before, and shows none of their addresses', async () => {
    await signInMember(store);
    await fetchSavedAddresses(store.dispatch);
    // Put there by hand, so that the undefined expected below shows a removal and not a pair that
    // was absent all along.
    await setEmailPassword(member.email, member.password);

    await signInMember(store, employee);

    expect(await getEmailPassword()).toBeUndefined();
    expect(addressIds()).toBeUndefined();
  });

  it('signs out the member before, whose orders and lists the next one must not see', async () => {
    await login(store.dispatch, member);
    await waitFor(() => {
      expect(getOrders(store.getState())).toHaveLength(5);
      expect(getWishlistData(store.getState())?.items).toHaveLength(5);
    });

    await login(store.dispatch, employee, { skipAdditionalData: true });

    // There is no waitFor here: the former member's lists must be gone by the time login resolves.
    // Both an absent list and an empty one will do.
    expect(getOrders(store.getState()) ?? []).toEqual([]);
    expect(getWishlistData(store.getState())?.items ?? []).toEqual([]);
  });

  it.each([
    ['the storefront’s session', /POST .*\/sessions/],
    ['the guest’s bag', '/merge'],
  ])('stands, and is shown, while %s is slow to come', async (_, request) => {
    await addToCart(store.dispatch, polo);
    // The stalled request gets no answer until mend, so createAccount can resolve only if it does
    // not wait for it. Were it to wait, the test would time out instead of failing an expectation.
    const slow = sandbox().breakRequest(request, 'stall');
    await createAccount(store.dispatch, newcomer, { skipAdditionalData: true });
    expect(getAccount(store.getState())?.email).toBe(newcomer.email);
    slow.mend();
  });

  it('greets only the member who has just joined as a new one', async () => {
    const isNew = () => getStorageValue(AsyncStorageKeys.FirstTimeSignIn);
    await createAccount(store.dispatch, newcomer, { skipAdditionalData: true });
    expect(await isNew()).toBe('Y');
    await signOut();
    await login(store.dispatch, member, { skipAdditionalData: true });
    expect(await isNew()).toBe('N');
  });

  it('is overtaken by a later one while its account is slow to come', async () => {
    const slow = sandbox().breakRequest(/GET .*\/customers\/sample-member/, 'stall');
    const overtaken = login(store.dispatch, member);
    // Makes sure that the first login is already hanging on its account read when the second
    // begins; otherwise the two could run in another order and nothing would be overtaken.
    await slow.reached;
    await login(store.dispatch, employee);
    slow.mend();

    // An overtaken login rejects with a reason, whereas an overtaken createAccount, further down,
    // rejects with undefined.
    await expect(overtaken).rejects.toBeDefined();
    expect(getAccount(store.getState())?.email).toBe(employee.email);
  });

  it.each<Failure>(['drop', 'lose-answer', { status: 503 }])(
    'holds while every request for the bag meets %j, and the guest’s lines follow',
    async (failure) => {
      await addToCart(store.dispatch, polo);
      // Both the merge and the plain basket requests fail, without limit, so retries cannot rescue
      // the bag and the sign-in has to succeed without it.
      const faults = ['/merge', 'baskets'].map((request) =>
        sandbox().breakRequest(request, failure, { times: Infinity }),
      );
      await login(store.dispatch, member, { skipAdditionalData: true });
      expect(getAccount(store.getState())?.email).toBe(member.email);

      for (const fault of faults) fault.mend();
      await addToCart(store.dispatch, samples.towel.variantId);
      expect(storedQuantities()).toEqual({ [polo]: 1, [samples.towel.variantId]: 1 });
      // One basket left at the shop means that the guest's has been taken up in the member's, and
      // does not linger beside it after the lines were copied.
      expect(sandbox().shop.baskets.size).toBe(1);
    },
  );

  // An undefined failure is the plain case with no request broken. The merge carries lines but not
  // the packaging choice, so that choice needs a shipment request of its own, and either step may
  // fail or lose its answer.
  it.each<[string, Failure | undefined]>([
    ['/shipments/me', undefined],
    ['/shipments/me', { status: 503 }],
    ['/shipments/me', 'lose-answer'],
    ['/merge', 'lose-answer'],
  ])(
    'brings the choice of reduced packaging along when %s meets %j: the shop moves only lines',
    async (request, failure) => {
      await addToCart(store.dispatch, polo);
      await updateShipment(store.dispatch, { id: 'me' }, { c_ecoFriendlyShipment: true });
      if (failure) sandbox().breakRequest(request, failure);
      await login(store.dispatch, member, { skipAdditionalData: true });
      await fetchCart(store.dispatch);
      expect(storedQuantities()).toEqual({ [polo]: 1 });

      // The first read has to show the line exactly once even if the answer to the merge was lost;
      // this second one gives a failed transfer of the packaging choice another chance before it
      // is checked.
      await fetchCart(store.dispatch);
      expect(getEcoFriendlyShipmentStatus(store.getState())).toBe(true);
      // Once the member decides otherwise, the choice brought from the guest must not be applied
      // again: a transfer still remembered as pending would turn false back into true at the next
      // read.
      await updateShipment(store.dispatch, { id: 'me' }, { c_ecoFriendlyShipment: false });
      await fetchCart(store.dispatch);
      expect(getEcoFriendlyShipmentStatus(store.getState())).toBe(false);
    },
  );

  it('in another member’s place brings the bag that had yet to come over to them', async () => {
    await addToCart(store.dispatch, polo);
    const outage = sandbox().breakRequest('/merge', 'drop', { times: Infinity });
    // Waiting for the cart means that the merge has been tried and has failed before the employee
    // signs in, so the guest's bag is still owed when the member changes.
    await login(store.dispatch, member, { skipAdditionalData: true, waitForCart: true });
    outage.mend();
    await login(store.dispatch, employee, { skipAdditionalData: true });

    await fetchCart(store.dispatch);
    // Asks the shop for the employee's basket instead of the store, which shows whose basket the
    // line has landed in.
    expect(sandbox().shop.readBasket(employee.id)?.quantities).toEqual({ [polo]: 1 });
  });

  it('lets the member shop while the bag is refused, and brings it once it no longer is', async () => {
    await addToCart(store.dispatch, polo);
    const cap = samples.singleVariant.variantId;
    const refusal = sandbox().breakRequest('/merge', { status: 403 }, { times: Infinity });
    await signInWithBag();
    // A refused merge must not block the member's own changes. The bag holds the cap alone at
    // first, and the read after the refusal ends adds the guest's polo, giving one of both.
    await addToCart(store.dispatch, cap);
    expect(storedQuantities()).toEqual({ [cap]: 1 });

    refusal.mend();
    await fetchCart(store.dispatch);
    expect(storedQuantities()).toEqual({ [cap]: 1, [polo]: 1 });
  });

  it('brings the bag along with a new token, too', async () => {
    await addToCart(store.dispatch, polo);
    const outage = sandbox().breakRequest('/merge', 'drop', { times: Infinity });
    await login(store.dispatch, member, { skipAdditionalData: true });
    outage.mend();
    // The member's token is refused while the merge is still owed. The read has to get a new token
    // and still remember the bag that was to come over.
    sandbox().shop.revokeTokens();

    await fetchCart(store.dispatch);
    expect(storedQuantities()).toEqual({ [polo]: 1 });
  });

  it('brings the bag of a guest whose token was refused, as was the next one’s before they had it', async () => {
    await addToCart(store.dispatch, polo);
    sandbox().shop.revokeTokens();
    const outage = sandbox().breakRequest('baskets/reference', 'drop', { times: Infinity });
    // This read fails while fetching the bag of the guest whose token was refused. The revocation
    // after it takes the replacement token as well, so the login must bring a bag that lies two
    // refused guest tokens back.
    await expect(fetchCart(store.dispatch)).rejects.toThrow();
    sandbox().shop.revokeTokens();

    await login(store.dispatch, member, { skipAdditionalData: true });
    outage.mend();
    await fetchCart(store.dispatch);
    expect(storedQuantities()).toEqual({ [polo]: 1 });
  });

  it('leaves a change of the bag that is under way to the guest, whose lines then follow', async () => {
    await fetchCart(store.dispatch);
    const slow = sandbox().breakRequest(/POST .*\/items/, 'stall');
    const add = addToCart(store.dispatch, polo);
    // The add is already on its way as the guest's when the sign-in starts. It has to finish in
    // the guest's bag, and the merge has to pick up its line afterwards; a merge that ran first
    // would leave the polo behind.
    await slow.reached;
    await signInWithBag();
    expect(getAccount(store.getState())?.email).toBe(member.email);

    slow.mend();
    await add;
    await fetchCart(store.dispatch);
    expect(storedQuantities()).toEqual({ [polo]: 1 });
  });

  it('that is undone before the bag has come leaves the guest’s as it was', async () => {
    await addToCart(store.dispatch, polo);
    const guest = await getToken();
    const outage = sandbox().breakRequest('/merge', 'drop', { times: Infinity });
    await signInWithBag();
    await signOut();

    outage.mend();
    // Since the merge has not happened, the polo exists only in the guest's bag at the shop.
    // Signing out has to bring back that very guest token, because a fresh guest would begin with
    // an empty bag.
    expect(await getToken()).toEqual(guest);
    await fetchCart(store.dispatch);
    expect(storedQuantities()).toEqual({ [polo]: 1 });
  });

  it('undoes no later one when it follows on a slow registration', async () => {
    // The pattern ends at the customers path, so it holds up the registration and not the
    // employee's login. When the late answer arrives, createAccount must give up instead of
    // signing the newcomer in over the employee.
    const slow = sandbox().breakRequest(/POST .*\/customers$/, 'stall');
    const joined = createAccount(store.dispatch, newcomer);
    await slow.reached;
    await login(store.dispatch, employee);
    slow.mend();

    await expect(joined).rejects.toBeUndefined();
    expect(getAccount(store.getState())?.email).toBe(employee.email);
  });

  it('remembers an employee', async () => {
    await signInMember(store, employee);
    expect(getIsEmployee(store.getState())).toBe(true);
    expect(await getStorageValue(AsyncStorageKeys.IsEmployee)).toBe('true');
  });

  it('changes and reports nothing when it is refused', async () => {
    await addToCart(store.dispatch, samples.polo.variantId);
    // A guest token with a bag and a biometrics choice are set up first, so that a login which
    // writes to the device before its password is accepted gives itself away below.
    await setStorageValue(AsyncStorageKeys.UseBiometrics, 'biometrics');
    const guestToken = await getToken();

    await expect(login(store.dispatch, { ...member, password: 'wrong' })).rejects.toThrow(
      'Something went wrong, please try again later',
    );

    expect(await getToken()).toEqual(guestToken);
    expect(await getEmailPassword()).toBeUndefined();
    expect(await getStorageValue(AsyncStorageKeys.UseBiometrics)).toBe('biometrics');
    expect(adobeHits()).toEqual([]);
  });
});

describe('creating an account', () => {
  it('signs in with the bag kept, and tells no vendor a secret', async () => {
    await addToCart(store.dispatch, samples.polo.variantId, 2);

    await createAccount(store.dispatch, newcomer, { skipAdditionalData: true, waitForCart: true });

    expect(getAccount(store.getState())?.email).toBe(newcomer.email);
    expect(getCartItemsCount(store.getState())).toBe(2);
    expect(await getEmailPassword()).toEqual({ email: newcomer.email, password: newcomer.password });
    expect(adobeHits().map(({ name }) => name)).toEqual(['New Account Creations', 'Successful Login']);
    // The vendors know the shopper by different keys: customerId goes to one and customerNumber to
    // the other. The nested arrays also require exactly one call to each.
    expect(sentTo('appsFlyer', 'setCustomerUserId')).toEqual([[getAccount(store.getState())?.customerId]]);
    expect(sentTo('braze', 'changeUser')).toEqual([[getAccount(store.getState())?.customerNumber]]);

    // Serialising all the calls lets one text search find a secret at any depth of a payload. The
    // password has no character that JSON would escape, so it would appear unchanged.
    const reports = JSON.stringify(['adobe', 'appsFlyer', 'braze', 'dynatrace', 'geofencing'].map(callsTo));
    expect(reports).not.toContain(newcomer.password);
    expect(reports).not.toContain((await getToken())?.token.access_token);
  });

  it('signs in to an account that was made though the answer was lost, or the sign-in given up', async () => {
    sandbox().breakRequest(/POST .*\/customers(\?|$)/, 'lose-answer');
    // The account exists at the shop although its answer was lost, and isOvertaken makes this
    // attempt stop before signing in. The same form, sent again, must then lead into that account
    // instead of being refused as a duplicate.
    const givenUp = createAccount(store.dispatch, { ...newcomer, isOvertaken: () => true });
    await expect(givenUp).rejects.toBeUndefined();
    expect(getIsLoggedIn(store.getState())).toBe(false);

    await createAccount(store.dispatch, newcomer, { skipAdditionalData: true });
    expect(getAccount(store.getState())?.email).toBe(newcomer.email);
    // Two attempts made one account, so exactly one creation may be reported over both.
    expect(adobeHits('New Account Creations')).toHaveLength(1);
  });

  it('signs in once to an account that the shopper has already', async () => {
    await createAccount(store.dispatch, { ...newcomer, ...member }, { skipAdditionalData: true });
    expect(getAccount(store.getState())?.email).toBe(member.email);
    // The login that finds out whether the password fits the existing account must serve as the
    // sign-in itself; a second request would mean signing in twice.
    expect(requestsTo('/oauth2/login')).toHaveLength(1);
    expect(adobeHits('New Account Creations')).toEqual([]);
  });

  it('accepts no terms for an employee who has an account already', async () => {
    // The credentials are right, yet unlike the member above, an employee gets a text as the
    // rejection and stays signed out.
    await expect(createAccount(store.dispatch, { ...newcomer, ...employee })).rejects.toEqual(
      expect.any(String),
    );
    expect(getIsLoggedIn(store.getState())).toBe(false);
  });

  it('rejects with a text only when the backend refuses the form', async () => {
    // The email is the member's but the password is the newcomer's, so the existing account cannot
    // be entered and the shopper gets a text about the form. Without a verdict from the backend,
    // as in the loop below, the rejection is undefined.
    await expect(createAccount(store.dispatch, { ...newcomer, email: member.email })).rejects.toEqual(
      expect.any(String),
    );

    for (const failure of ['drop', OUTAGE] as const) {
      sandbox().breakRequest(/POST .*\/customers(\?|$)/, failure, { times: 1 });
      await expect(createAccount(store.dispatch, newcomer)).rejects.toBeUndefined();
    }
  });
});

describe('signing out', () => {
  // The columns are what happens, who acts after the first sign-out (undefined stands for another
  // sign-out), whether the vault accepts writes again before the restart, and who should be found
  // signed in after it. With writes still refused nobody may be found, not even the first member,
  // whose entries could not be erased.
  it.each([
    ['the next one has signed in', [employee], false, undefined],
    ['the next one has signed in, and the phone stores again', [employee], true, employee],
    ['they have signed in again, and the phone stores again', [member], true, member],
    ['the next one has come and gone, too', [employee, undefined], false, undefined],
  ])(
    'from a phone that stores nothing is not undone by a restart after %s',
    async (_, shoppers, storesAgain, found) => {
      await login(store.dispatch, member, { skipAdditionalData: true });
      fakeDevice.refusedByVault = 'writes';
      await signOut();
      for (const next of shoppers)
        await (next ? login(store.dispatch, next, { skipAdditionalData: true }) : signOut());
      if (storesAgain) fakeDevice.refusedByVault = undefined;
      // Reading the token and yielding one turn of the event loop gives values held in memory the
      // chance to reach a vault that accepts writes again.
      await getToken();
      await sleep(0);

      // Stands in for a restart: what the app held in memory, including its knowledge of former
      // members, is dropped, so the reads below rest on what the device has kept.
      forgetHeldItems();
      fakeDevice.refusedByVault = undefined;
      forgetFormerMembers();
      const { customer_id, auth_type } = (await getToken())?.token ?? {};
      // The customer id counts only for a registered token, so a guest session compares as
      // undefined. In the second row this yields the employee's id, in the first undefined.
      expect(auth_type === 'registered' ? customer_id : undefined).toBe(found?.id);
      expect(await getEmailPassword()).toEqual(found && { email: found.email, password: found.password });
    },
  );

  it.each([
    [true, { email: member.email, password: member.password }],
    [false, undefined],
  ])('with biometrics %s leaves a guest and the biometric pair %j', async (useBiometrics, biometricPair) => {
    await login(store.dispatch, { ...member, useBiometrics }, { skipAdditionalData: true });
    await addToCart(store.dispatch, samples.polo.variantId);
    // The backend fails to revoke the token, and the sign-out must still clear everything on the
    // device.
    sandbox().breakRequest(/DELETE .*\/customers\/auth/, OUTAGE);

    await signOut();

    expect(store.getState().account).toEqual({});
    expect(getCartItemsCount(store.getState())).toBe(0);
    expect((await getToken())?.token.auth_type).toBe('guest');
    expect(await getEmailPassword()).toBeUndefined();
    // The biometric pair is kept apart from the ordinary one, so it can outlive the sign-out when
    // the member had chosen biometrics.
    expect(await getBiometricsEmailPassword()).toEqual(biometricPair);
    expect(await cookieStore.getAll()).toEqual([]);
  });

  it('clears the device before the backend has answered, and revokes the member’s token', async () => {
    await login(store.dispatch, member, { skipAdditionalData: true });
    const accessToken = (await getToken())?.token.access_token ?? '';
    const revocation = sandbox().breakRequest(/DELETE .*\/customers\/auth\?locale=en-US/, 'stall');

    const signingOut = signOut();
    await revocation.reached;
    // The revocation has been sent but not answered at this point, so the stored token must have
    // changed without waiting for the backend.
    expect((await getToken())?.token.access_token).not.toBe(accessToken);
    expect(await getEmailPassword()).toBeUndefined();

    await signingOut;
    revocation.mend();
    // Signing out resolved while the revocation was still stalled, so the shop drops the token
    // some time later and has to be polled.
    await waitFor(() => expect(sandbox().shop.logins.accessTokens.has(accessToken)).toBe(false));
  });

  it('takes the bag, what it made the shop recommend, and its stores off the screen, also when the cookies cannot be cleared', async () => {
    await signInMember(store);
    await fetchRecommendedProducts(store.dispatch, 'CART', [samples.polo.id]);
    await addToCart(store.dispatch, samples.polo.variantId, 1, { fromStoreId: sampleStores.stocked });
    // The preferred store arrives after the add has resolved. Without this wait, its absence after
    // the sign-out could merely mean that it had not come yet.
    await waitFor(() => expect(preferredStoreSelector(store.getState())).toBeDefined());
    await giveOwnStore(store, sampleStores.stocked);
    jest.spyOn(cookieStore, 'clearAll').mockRejectedValueOnce(new Error('No cookie store'));

    await signOut();

    expect(getCartItemsCount(store.getState())).toBe(0);
    expect(getRecommendedProductsSelector('CART')(store.getState())).toBeUndefined();
    expect(savedStoreSelector(store.getState())).toBeUndefined();
    expect(preferredStoreSelector(store.getState())).toBeUndefined();
  });

  it('keeps from the next shopper what is recommended for the member, however late it comes', async () => {
    const { c_vorerozivoroStyleQuiz: answers } = await signInMember(store);
    const recommender = sandbox().breakRequest('/einstein/', 'stall', { times: Infinity });
    // The expectations are attached before the sign-out, so a load that rejects early already has
    // a handler and does not surface as an unhandled rejection.
    const late = [
      fetchRecommendedProducts(store.dispatch, 'CART', [samples.polo.id]),
      answers && fetchRecommendedStyleQuizProducts(store.dispatch, answers),
    ].map((load) => expect(load).rejects.toThrow('signed out'));
    await recommender.reached;

    await signOut();
    recommender.mend();
    await Promise.all(late);
    for (const place of ['CART', 'STYLE_QUIZ'] as const)
      expect(getRecommendedProductsSelector(place)(store.getState())).toBeUndefined();
  });

  it('empties the bag before the next shopper’s has been read, whatever the member’s answers bring', async () => {
    await signInMember(store);
    await addToCart(store.dispatch, samples.polo.variantId);
    const stalled = sandbox().breakRequest(/GET .*\/baskets/, 'stall', { times: Infinity });
    const lateRead = fetchCart(store.dispatch);
    await stalled.reached;

    // The signOut helper would hang here: it waits for the bag to finish loading, and the reads of
    // baskets are stalled until the mend below.
    await logout(store.dispatch);
    expect(getCartItemsCount(store.getState())).toBe(0);
    stalled.mend();
    await expect(lateRead).rejects.toThrow('signed out');
    expect(getCartItemsCount(store.getState())).toBe(0);
  });

  it('gives the next shopper nothing that the member was still putting into the bag, and tells them of none', async () => {
    const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
    const account = await signInMember(store);
    const slow = sandbox().breakRequest(/POST .*\/items/, 'stall', { times: 2 });
    const adds = [samples.polo, samples.towel].map(({ variantId }) => addToCart(store.dispatch, variantId));
    const list = accountIn()?.productLists[0]?.id ?? '';
    const wish = addToProductList(store.dispatch, list, polo, account.customerId);
    // Passing the rejections through reportFailure is what gives a toast the chance to appear;
    // those caused by the sign-out must be kept quiet there.
    const told = [...adds, wish].map((change) => change.catch(reportFailure));
    await slow.reached;

    await logout(store.dispatch);
    slow.mend();
    await Promise.all(told);
    await fetchCart(store.dispatch);
    expect(getCartItemsCount(store.getState())).toBe(0);
    expect(toast).not.toHaveBeenCalled();
  });

  it.each(['signed out', 'refused'])(
    'leaves the next shopper nothing of an add that is pressed before the member, who is being %s, is off the screen',
    async (end) => {
      await addToCart(store.dispatch, samples.towel.variantId);
      sandbox().breakRequest('/merge', 'drop', { times: Infinity });
      await signInWithBag();
      setCommerceReporter({ memberSessionRefused: () => logout(store.dispatch) });
      let clearCookies = () => {};
      const clearing = new Promise<void>((begin) => {
        // Holds the sign-out at the clearing of the cookies: begin tells the test that it has got
        // there, and the promise stays open until clearCookies is called. In between the member is
        // still on screen and can press a button.
        jest.spyOn(cookieStore, 'clearAll').mockImplementationOnce(() => {
          begin();
          return new Promise((resolve) => {
            clearCookies = resolve;
          });
        });
      });
      const ending = end === 'refused' ? commerceDataSource.fetchSavedAddresses() : logout(store.dispatch);
      // Revoked in the same turn in which the addresses are requested, so that request meets the
      // refusal, and the reporter set above turns it into a logout.
      if (end === 'refused') sandbox().shop.revokeTokens();
      await clearing;
      expect(getIsLoggedIn(store.getState())).toBe(true);

      const add = addToCart(store.dispatch, polo).catch(() => undefined);
      // Gives the add time to go as far as it can while the sign-out is held, which is when it
      // could slip into the bag of the guest who follows.
      await sleep(100);
      clearCookies();
      await Promise.allSettled([ending, add]);
      await fetchCart(store.dispatch);
      // The merge kept failing, so the guest gets back the bag with the towel; the polo, pressed
      // for while the member was still shown, must not be in it.
      expect(storedQuantities()).toEqual({ [samples.towel.variantId]: 1 });
    },
  );

  it('leaves the next shopper nothing of an add that finds the session refused', async () => {
    await signInMember(store);
    setCommerceReporter({ memberSessionRefused: () => logout(store.dispatch) });
    await expireTokenIn(-MINUTE);
    sandbox().shop.revokeTokens();

    // The token is both past its expiry and revoked, so the refusal ends the session in the middle
    // of the add. The add must then reject, and not be repeated with the guest token that comes
    // next.
    await expect(addToCart(store.dispatch, polo)).rejects.toThrow('signed out');
    await fetchCart(store.dispatch);
    expect(getCartItemsCount(store.getState())).toBe(0);
  });

  it('places no order that was still waiting for its turn, which would be for the next shopper’s bag', async () => {
    await signInMember(store);
    const approved = orderParts(await fetchCart(store.dispatch));
    const slow = sandbox().breakRequest(/POST .*\/items/, 'stall');
    const add = addToCart(store.dispatch, samples.polo.variantId);
    const purchase = { approved, prepare: jest.fn(), submit: jest.fn() };
    // The order waits behind the stalled add. The sign-out has to reject it before its turn comes,
    // hence prepare is not called and no request for orders is sent.
    const order = placeApprovedOrder(store.dispatch, purchase);
    await slow.reached;

    await logout(store.dispatch);
    slow.mend();
    const outcomes = await Promise.allSettled([add, order]);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(purchase.prepare).not.toHaveBeenCalled();
    expect(sandbox().requests.filter(({ path }) => path.endsWith('/orders'))).toEqual([]);
  });

  it('shows the next member none of these orders, however late the storefront session of this one begins', async () => {
    await signInMember(store);
    const slow = sandbox().breakRequest(/POST .*\/sessions/, 'stall');
    const lateSession = commerceDataSource.initSession();
    await slow.reached;
    // With the revocation dropped, the first member's token stays valid at the shop, so their
    // stalled session request can still succeed after the employee has signed in. Were that late
    // session to take over, the employee would be shown the first member's orders instead of none.
    sandbox().breakRequest(/DELETE .*\/customers\/auth/, 'drop');
    await signOut();

    const { customerNumber } = await signInMember(store, employee);
    slow.mend();
    await lateSession;
    await fetchOrders(store.dispatch, customerNumber);
    expect(getOrders(store.getState())).toEqual([]);
  });

  it('drops the answers that were still on their way', async () => {
    await signInMember(store);
    const stalled = sandbox().breakRequest(/GET .*\/addresses/, 'stall');
    const lateLoad = fetchSavedAddresses(store.dispatch).catch(() => undefined);
    await stalled.reached;

    await signOut();
    stalled.mend();
    await lateLoad;

    expect(store.getState().account).toEqual({});
  });
});

describe('a member', () => {
  let customerNumber: string | undefined;
  beforeEach(async () => {
    ({ customerNumber } = await signInMember(store));
  });

  it('adds, renames and deletes addresses', async () => {
    await fetchSavedAddresses(store.dispatch);

    await saveCustomerAddress(store.dispatch, { ...newYorkAddress, title: 'Home ' });
    await updateAccountAddress(
      store.dispatch,
      { ...newYorkAddress, oldId: 'Studio', title: 'Work' },
      member.id,
    );
    await deleteSavedAddress(store.dispatch, 'Home');

    // Starting from Home, Studio and Mom, the new 'Home ' loses its trailing space, finds the name
    // taken and becomes Home-1; Studio turns into Work, and the original Home is deleted.
    expect(addressIds()?.sort()).toEqual(['Home-1', 'Mom', 'Work']);
  });

  it.each([
    [
      '/addresses',
      () => saveCustomerAddress(store.dispatch, { ...newYorkAddress, title: 'Home' }),
      () => accountIn()?.addresses,
    ],
    [
      '/payment_instruments',
      async () => addSavedPayment(store.dispatch, card, await normalizeCreditCardDataToAddPayment(card)),
      () => accountIn()?.cards,
    ],
  ])(
    'saves to %s once, when an attempt is repeated of which nothing was heard',
    async (path, save, saved) => {
      const before = saved()?.length ?? 0;
      sandbox().breakRequest(new RegExp(`POST .*${path}`), 'lose-answer');
      // Lets the first read through and drops the next two, so the first attempt cannot find out
      // that its lost save went through. The repeat has to notice the entry: three addresses
      // become four, not five.
      sandbox().breakRequest(new RegExp(`GET .*${path}`), 'drop', { skip: 1, times: 2 });
      await expect(save()).rejects.toThrow();
      await save();
      expect(saved()).toHaveLength(before + 1);
    },
  );

  it('is told when an address cannot be changed or deleted', async () => {
    sandbox().breakRequest(/(PATCH|DELETE) .*\/addresses/, OUTAGE, { times: 2 });

    await expect(
      updateAccountAddress(store.dispatch, { oldId: 'Home', phone: '8025550177' }, member.id),
    ).rejects.toThrow();
    await expect(deleteSavedAddress(store.dispatch, 'Home')).rejects.toThrow();
  });

  it('keeps the saved addresses and cards through an edit and a new read of the account', async () => {
    await Promise.all([fetchSavedAddresses(store.dispatch), fetchSavedPayments(store.dispatch)]);

    await editAccount(store.dispatch, member.id, { firstName: 'Renamed', lastName: 'Member' });
    await fetchAccount(store.dispatch);

    // The edit and the new read bring the account without its separately loaded lists, so they
    // must be merged into the store; replacing the data would lose the three addresses and three
    // cards checked below.
    expect(getAccount(store.getState())?.firstName).toBe('Renamed');
    expect(addressIds()).toHaveLength(3);
    expect(getSavedPayments(store.getState())).toHaveLength(3);
  });

  it('changes the default card and deletes the other', async () => {
    await fetchSavedPayments(store.dispatch);
    const firstDefault = getDefaultPaymentInstrument(store.getState())?.id ?? '';
    const other = getSavedPaymentInstruments(store.getState())[0]?.id ?? '';

    await setDefaultPaymentCard(store.dispatch, other);
    expect(getDefaultPaymentInstrument(store.getState())?.id).toBe(other);

    await deleteSavedPayment(store.dispatch, firstDefault);
    // Of three cards the former default is gone, and the new default comes first in the list.
    expect(getSavedPayments(store.getState())).toMatchObject([{ id: other }, { id: 'amex' }]);
    expect(store.getState().account.data?.loading).toBe(false);
  });

  it('learns at the next try of a password change whose answer was lost with the connection', async () => {
    const change = (current: string) => updatePassword(store.dispatch, current, 'Another#9753');
    const countLogins = () => sandbox().requests.filter(({ path }) => path.endsWith('/oauth2/login')).length;
    const earlier = countLogins();
    await setEmailPassword(member.email, member.password);

    await expect(change('Wrong#1234')).rejects.toThrow();
    // A wrong current password is refused outright, which settles the matter, so no login is spent
    // on checking whether the new one works.
    expect(countLogins()).toBe(earlier);

    sandbox().breakRequest('/password', 'lose-answer');
    // The shop has changed the password, but both that answer and the login that would confirm it
    // are lost, so the first try fails. At the second the old password no longer fits, the new one
    // does, and the change counts as done and is stored.
    sandbox().breakRequest('/oauth2/login', 'drop');
    await expect(change(member.password)).rejects.toThrow();
    expect(await change(member.password)).toBe(true);
    expect(await getEmailPassword()).toEqual({ email: member.email, password: 'Another#9753' });
  });

  it('pages through the orders, which outlast a failed reload', async () => {
    await fetchOrders(store.dispatch, customerNumber);
    await fetchMoreOrders(
      store.dispatch,
      customerNumber,
      getAccountOrdersDetails(store.getState())?.lastOrderHeaderKey,
    );
    expect(getAccountOrdersDetails(store.getState())).toMatchObject({ numRecords: 7, value: { length: 7 } });

    sandbox().breakRequest('/on/demandware.store/', OUTAGE);
    await expect(fetchOrders(store.dispatch, customerNumber, true)).rejects.toThrow();

    // A failed reload has to end the loading state and keep the seven orders gathered over both
    // pages, instead of falling back to the first page or to nothing.
    expect(getAccountOrdersDetails(store.getState())).toMatchObject({ loading: false, value: { length: 7 } });
  });
});
