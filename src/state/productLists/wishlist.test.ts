/*
 * Runs the wishlist from its actions down to the sandbox shop and the fake device, and checks what
 * the selectors show, what the device keeps and which requests were sent. The store and the shop's
 * lists are fresh for each test. Where two things must overlap, a test breaks a request, waits
 * until it is reached, makes the other change and then mends it. A new store over the same device
 * storage plays a restart of the app.
 */
import { waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { sleep } from '@/foundation/utils/sleep';
import { getExternalAction } from '@/framework/app/registries';
import type { AppStore } from '@/framework/app/types';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import { getCustomerId } from '@/state/selectors/account';
import {
  getIsInWishlist,
  getProductListsError,
  getProductSetsCollection,
  getWishlistData,
  getWishlistItem,
  getWishlistProductIds,
} from '@/state/selectors/wishlist';
import { requestsTo, signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { aProduct, usd } from '@/testing/records';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { addToProductList } from './addToProductList';
import { fetchListProducts } from './fetchListProducts';
import { fetchProductLists, getGuestWishlist, requireWishlistId } from './fetchProductLists';
import { GuestWishlist } from './GuestWishlist';
import { goToProductListItemDetailsScreen } from './goToProductListItemDetailsScreen';
import { registerExternalActions } from './registerExternalActions';
import { removeFromProductList } from './removeFromProductList';

/**
 * Several expectations compare sorted ids with A, B, C in this order, so the samples' ids must
 * sort that way.
 */
const [A, B, C] = [samples.polo.id, samples.sale.id, samples.dress.id];
const memberId = shopSamples.member.id;
/**
 * Matches adding an item to a list, but not creating the list itself.
 */
const ADD_ITEM = /POST .*\/product_lists\/[^/]+\/items/;

let store: AppStore;
beforeEach(() => {
  store = createTestStore();
  sandbox().shop.dropProductLists();
});

/**
 * These helpers read the variable `store` when they are called, so after a restart they look at
 * the new store.
 */
const shownIds = () => getWishlistProductIds(store.getState());
const drawnTitles = () => getWishlistData(store.getState())?.items.map(({ product }) => product?.title);
/**
 * Reads the guest's key alone. Wishes that wait on the device for a member are under that member's
 * key and do not show here.
 */
const idsOnDevice = async () => (await GuestWishlist.load()).items.map(({ id }) => id);
/**
 * The adds start together and take their turns in the queue. The store puts the newest first,
 * while the device appends it at the end.
 */
const wishAsGuest = (...ids: string[]) =>
  Promise.all(ids.map((id) => addToProductList(store.dispatch, GUEST_WISH_LIST_ID, id)));

/**
 * Goes straight to the shop, so the store knows nothing of this list until it is loaded. The
 * item's request counts in requestsTo(ADD_ITEM).
 */
async function giveMemberAList(type: string, productId?: string) {
  await signInAs();
  const list = await commerceDataSource.createProductList(memberId, { type, name: type, public: false });
  const item = productId && { product_id: productId, type: 'product', quantity: 1, public: false };
  if (list && item) await commerceDataSource.customAddItemToProductList(list.id, item);
  return list?.id;
}

/**
 * The load also merges into the member's list whatever the guest has wished for by then.
 */
async function signInAndLoadLists() {
  await signInMember(store);
  await fetchProductLists(store.dispatch, memberId);
}

describe("a guest's wishlist", () => {
  it('survives a restart, and costs what the shop asks by then', async () => {
    await wishAsGuest(A, B, C);
    await removeFromProductList(store.dispatch, GUEST_WISH_LIST_ID, B);
    // An earlier version kept the products.
    const items: ProductListItem[] = JSON.parse(fakeDevice.storage.get(GuestWishlist.storageKey) ?? '');
    // The stored price of 50 must not come back. Reading the device drops the product, and the 110
    // expected below is the shop's answer.
    const old = items.map((item) => ({ ...item, product: aProduct({ id: item.productId, price: usd(50) }) }));
    fakeDevice.storage.set(GuestWishlist.storageKey, JSON.stringify(old));

    store = createTestStore();
    await getGuestWishlist(store.dispatch);
    // The device's own order: A, B and C were appended in turn, and B was taken out.
    expect(shownIds()).toEqual([A, C]);
    await waitFor(() => expect(getWishlistItem(store.getState(), A)?.product?.price).toEqual(usd(110)));
  });

  it('keeps what is added while it loads', async () => {
    await wishAsGuest(A);
    store = createTestStore();
    const slow = sandbox().breakRequest('/products/', 'late-answer');
    const load = getGuestWishlist(store.dispatch);
    await slow.reached;
    const heart = wishAsGuest(B);
    // Gives the heart up to 200 ms while the products are held back, and goes on either way, so a
    // heart that did wait for them would not hang the test.
    await Promise.race([heart, sleep(200)]);
    slow.mend();

    await Promise.all([load, heart]);
    expect(shownIds()?.toSorted()).toEqual([A, B]);
  });

  it('keeps its hearts while the products cannot be read', async () => {
    await wishAsGuest(A);
    store = createTestStore();
    sandbox().breakRequest('/products/', { status: 500 });
    await getGuestWishlist(store.dispatch);
    // The ids come from the lists, which were stored before the products were asked for.
    expect(shownIds()).toEqual([A]);
  });

  it('holds and reports a product once, however often it is added', async () => {
    // Both adds are under way at once, and the second finds the first's item when its turn comes.
    // The third comes after the products of neither matter, and finds it as well.
    await wishAsGuest(A, A);
    await wishAsGuest(A);

    expect(shownIds()).toEqual([A]);
    expect(await idsOnDevice()).toEqual([A]);
    await waitFor(() => expect(adobeHits('Wishlist Add')).toHaveLength(1));
  });

  it('has a wish whose product cannot be read, and draws it once it can be', async () => {
    // The outage has no end of its own, because a failed read is repeated and a single failure
    // could be made good unseen.
    const outage = sandbox().breakRequest('/products/', { status: 500 }, { times: Infinity });
    await wishAsGuest(A);
    // The wish is written before its product is read, so the outage does not undo it.
    expect(await idsOnDevice()).toEqual([A]);
    await waitFor(() => expect(getProductListsError(store.getState())).toBeTruthy());
    expect(drawnTitles()).toBeUndefined();

    outage.mend();
    // The first batch of a reload does not start silently, and that start clears the error left by
    // the failed read.
    await getGuestWishlist(store.dispatch);
    await waitFor(() => expect(drawnTitles()).toEqual([samples.polo.name]));
    expect(getProductListsError(store.getState())).toBeUndefined();
  });

  it('can be added to after its stored text was damaged', async () => {
    // Text cut off in the middle gives no array, so the list reads as empty and the next add
    // writes it anew.
    fakeDevice.storage.set(GuestWishlist.storageKey, '[{"id":');

    await wishAsGuest(A);

    expect(await idsOnDevice()).toEqual([A]);
  });
});

describe('the e-gift card', () => {
  // The listing and the product page use different ids for the same card. getWishedId brings both
  // to the one used on the page, which is why that one is expected below.
  const { id: listed, variantId: onItsPage } = samples.virtualGiftCard;

  it.each(['guest', 'member'])('is one wish of a %s, in the listing as on its page', async (shopper) => {
    if (shopper === 'member') await signInAndLoadLists();
    // A guest has no customer id, so the same call serves both shoppers: the list's id and the
    // customer come from the store.
    const add = async (id: string) =>
      addToProductList(store.dispatch, await requireWishlistId(store), id, getCustomerId(store.getState()));
    await add(listed);
    await add(onItsPage);

    expect(shownIds()).toEqual([onItsPage]);
    expect([listed, onItsPage].map((id) => getIsInWishlist(store.getState(), id))).toEqual([true, true]);
  });

  it('that was saved by the listing, or by both, still shows, and leaves with one press', async () => {
    // Written to the device directly, since addToProductList would have made one wish of the two
    // ids.
    const items = [listed, onItsPage].map((id) => ({ id, productId: id, type: 'product', quantity: 1 }));
    fakeDevice.storage.set(GuestWishlist.storageKey, JSON.stringify(items));
    await getGuestWishlist(store.dispatch);
    await waitFor(() => expect(drawnTitles()).toEqual(Array(2).fill(samples.virtualGiftCard.name)));

    await registerExternalActions({ store });
    // One call with one id has to remove both items, which the handler does by going through what
    // getWishlistItems finds for the product.
    await getExternalAction('removeFromProductList')?.(onItsPage);
    expect(shownIds()).toEqual([]);
    expect(await idsOnDevice()).toEqual([]);
  });
});

describe('the merge at sign-in', () => {
  it('makes one wish list and sends each item once, also when two loads overlap', async () => {
    await wishAsGuest(A, B);
    await signInMember(store);

    // The second load waits for its turn. By then the list exists at the shop and the device has
    // nothing left to hand over.
    await Promise.all([
      fetchProductLists(store.dispatch, memberId),
      fetchProductLists(store.dispatch, memberId),
    ]);

    // The pattern ends at the list path or its query, so the requests that add items are not
    // counted.
    expect(requestsTo(/POST .*\/product_lists(\?|$)/)).toHaveLength(1);
    expect(requestsTo(ADD_ITEM)).toHaveLength(2);
    expect(shownIds()?.toSorted()).toEqual([A, B]);
    expect(await idsOnDevice()).toEqual([]);
  });

  it('empties the device when the member has every item already, so that a removed one stays removed', async () => {
    await wishAsGuest(A);
    // The member's list has A before the merge, so nothing is left to send and both keys on the
    // device are cleared.
    await giveMemberAList('wish_list', A);
    await signInAndLoadLists();

    const itemId = getWishlistItem(store.getState(), A)?.id ?? '';
    await removeFromProductList(store.dispatch, await requireWishlistId(store), itemId, memberId);
    // Had A stayed on the device, this load would merge it again and bring back what was just
    // removed.
    await fetchProductLists(store.dispatch, memberId);

    expect(shownIds()).toEqual([]);
  });

  it('shows every item when an add fails, and sends the rest the next time, but none removed meanwhile', async () => {
    await wishAsGuest(A, B, C);
    // The first add passes and the second is dropped. That is no refusal, so the merge stops
    // there: A is at the shop, and B and C stay on the device for this member.
    sandbox().breakRequest(ADD_ITEM, 'drop', { skip: 1, times: 1 });

    await signInAndLoadLists();
    expect(shownIds()?.toSorted()).toEqual([A, B, C]);
    const itemId = getWishlistItem(store.getState(), B)?.id ?? '';
    // B has not reached the shop, so this takes it from the member's key on the device without a
    // delete request.
    await removeFromProductList(store.dispatch, await requireWishlistId(store), itemId, memberId);
    expect(shownIds()?.toSorted()).toEqual([A, C]);

    await fetchProductLists(store.dispatch, memberId);
    // A and the dropped B in the first load, then C alone in the second. A fourth request would
    // mean that B or A had been sent again.
    expect(requestsTo(ADD_ITEM)).toHaveLength(3);
    expect(shownIds()?.toSorted()).toEqual([A, C]);
    // An empty rest removes the key instead of storing an empty array.
    expect(fakeDevice.storage.has(`${GuestWishlist.storageKey}_${memberId}`)).toBe(false);
  });

  it('gives every item to the member who signed in with them, also when another does before it has ended', async () => {
    await wishAsGuest(A, B, C);
    await signInMember(store);
    // Lets the first add through and holds the second, so the member signs out in the middle of
    // the merge.
    const slow = sandbox().breakRequest(ADD_ITEM, 'stall', { skip: 1 });
    const merge = fetchProductLists(store.dispatch, memberId);
    await slow.reached;
    await logout(store.dispatch);
    slow.mend();
    await expect(merge).rejects.toThrow('signed out');

    const { customerId } = await signInMember(store, shopSamples.employee);
    await fetchProductLists(store.dispatch, customerId);
    // The wishes were moved from the guest's key to the first member's before anything was sent,
    // so the next member's merge finds none.
    expect(shownIds()).toEqual([]);

    await logout(store.dispatch);
    await signInAndLoadLists();
    // The first wish may come from the shop and the others from the device. The member sees the
    // three together again.
    expect(shownIds()?.toSorted()).toEqual([A, B, C]);
  });

  it('keeps a product that the shop has withdrawn, says so, and goes on with the others', async () => {
    await wishAsGuest(A, B);
    // The shop refuses A from here on. A refusal skips that item, where another failure would end
    // the sending.
    sandbox().shop.stock.withdraw(A);

    await signInAndLoadLists();

    await waitFor(() =>
      expect(getWishlistData(store.getState())?.items).toMatchObject([
        { productId: A, isWithdrawn: true },
        { productId: B, isWithdrawn: false },
      ]),
    );
    // A has left the guest's key although it is still kept, under the key of the member it is owed
    // to.
    expect(await idsOnDevice()).toEqual([]);
  });
});

describe("a member's wishlist", () => {
  // A conflict that counts as a concurrent change, which makes an add wait and be sent once more.
  const CONFLICT = { status: 409, body: { fault: { type: 'ConcurrentModificationException' } } };

  it('is read by the next change to it, when it could not be at the start', async () => {
    await giveMemberAList('wish_list', A);
    await signInMember(store);
    const change = async () => addToProductList(store.dispatch, await requireWishlistId(store), B, memberId);
    // The load uses up the first failure and the first change the second, so the second change can
    // read the list and add to it.
    sandbox().breakRequest(/GET .*\/product_lists/, { status: 500 }, { times: 2 });
    await expect(fetchProductLists(store.dispatch, memberId)).rejects.toThrow();

    await expect(change()).rejects.toThrow();
    await change();

    // B was added to a list that had been read with A on it, and a new item goes to the front.
    expect(shownIds()).toEqual([B, A]);
  });

  it('gives nothing to the next shopper, and takes nothing, when the member signs out while it is read', async () => {
    await giveMemberAList('wish_list');
    await signInMember(store);
    const lists = sandbox().breakRequest(/GET .*\/product_lists/, 'stall');
    // The add gets no customer id. If it went on after the sign-out, A would land in the guest's
    // list on the device, and the last expectation would show it.
    const heart = requireWishlistId(store).then((listId) => addToProductList(store.dispatch, listId, A));
    await lists.reached;

    // The shop's answer to the sign-out is lost as well, and the device must still go over to the
    // guest.
    sandbox().breakRequest(/DELETE .*\/customers\/auth/, 'drop');
    await logout(store.dispatch);
    await wishAsGuest(B);
    lists.mend();

    await expect(heart).rejects.toThrow('The member has signed out');
    expect(await idsOnDevice()).toEqual([B]);
  });

  it('keeps the items whose products cannot be read', async () => {
    // The guest and the member both have A, so the merge has nothing to add.
    await wishAsGuest(A);
    await giveMemberAList('wish_list', A);
    sandbox().breakRequest(/GET .*\/products\//, { status: 500 }, { times: Infinity });

    await signInAndLoadLists();

    expect(shownIds()).toEqual([A]);
    await waitFor(() => expect(drawnTitles()).toEqual([samples.polo.name]));
    // This one request is giveMemberAList's own; the merge sent none.
    expect(requestsTo(ADD_ITEM)).toHaveLength(1);
  });

  it('keeps the changes that are made while it is read again', async () => {
    await giveMemberAList('wish_list', A);
    await signInAndLoadLists();
    const listId = await requireWishlistId(store);
    // Holds the products back, not the lists, so the reload's turn in the queue can end while they
    // are still being read.
    const products = sandbox().breakRequest(/GET .*\/products\//, 'stall');
    const reload = fetchProductLists(store.dispatch, memberId);
    await products.reached;

    await removeFromProductList(
      store.dispatch,
      listId,
      getWishlistItem(store.getState(), A)?.id ?? '',
      memberId,
    );
    await addToProductList(store.dispatch, listId, B, memberId);
    products.mend();
    await reload;

    // The late products fill in product data and leave the items alone, so A does not return and B
    // is not lost.
    expect(shownIds()).toEqual([B]);
  });

  it('lets go of an item whose removal lost its answer, and keeps one whose removal never arrived', async () => {
    await giveMemberAList('wish_list', A);
    await signInAndLoadLists();
    const itemId = getWishlistItem(store.getState(), A)?.id ?? '';
    const remove = async () =>
      removeFromProductList(store.dispatch, await requireWishlistId(store), itemId, memberId);

    // The request does not arrive. Reading the list again still finds the item, so the removal
    // rejects and the item stays.
    sandbox().breakRequest(/DELETE .*\/items/, 'drop');
    await expect(remove()).rejects.toThrow();
    expect(shownIds()).toEqual([A]);

    // Here the shop has removed the item and just the answer is lost. The list read afterwards
    // lacks it, which counts as success.
    sandbox().breakRequest(/DELETE .*\/items/, 'lose-answer');
    await remove();

    expect(shownIds()).toEqual([]);
  });

  it('has an item whose add lost its answer', async () => {
    await signInAndLoadLists();
    const listId = await requireWishlistId(store);

    // The shop has taken A, and looking it up after the failure gives the item that the lost
    // answer would have brought.
    sandbox().breakRequest(ADD_ITEM, 'lose-answer');
    await addToProductList(store.dispatch, listId, A, memberId);
    // This time the look-up finds nothing, so the first error is passed on and B is not shown.
    sandbox().breakRequest(ADD_ITEM, 'drop');
    await expect(addToProductList(store.dispatch, listId, B, memberId)).rejects.toThrow();

    expect(shownIds()).toEqual([A]);
  });

  it('has a product once that is added on two screens at the same time', async () => {
    await signInAndLoadLists();
    const listId = await requireWishlistId(store);
    const add = () => addToProductList(store.dispatch, listId, A, memberId);
    // The second add asks the shop after the first has ended, finds A there and sends nothing.
    await Promise.all([add(), add()]);
    // Loads the list anew, so that a double at the shop would show even if the store had hidden
    // it.
    await fetchProductLists(store.dispatch, memberId);

    expect(shownIds()).toEqual([A]);
  });

  it.each([0, 1, 2])(
    'has a product once that was added in another tab before, after %i outages',
    async (times) => {
      await signInAndLoadLists();
      const listId = await requireWishlistId(store);
      // Sent past the store, as another tab would, so the store does not know of the item.
      await commerceDataSource.customAddItemToProductList(listId, { product_id: A, type: 'product' });
      // The pattern needs an id after the path, so it breaks the reading of one list and not the
      // request for the member's lists. That read is tried twice: one outage is made good, and two
      // reject the add before anything is sent.
      if (times > 0) sandbox().breakRequest(/GET .*\/product_lists\/\w/, { status: 500 }, { times });
      const adding = addToProductList(store.dispatch, listId, A, memberId);
      if (times < 2) await adding;
      else await expect(adding).rejects.toThrow('500');
      expect(shownIds()).toEqual(times < 2 ? [A] : []);

      await fetchProductLists(store.dispatch, memberId);
      // The item was at the shop throughout, so a load shows it once, also after the add that
      // failed.
      expect(shownIds()).toEqual([A]);
    },
  );

  it('repeats an add once after a concurrent change', async () => {
    await signInAndLoadLists();
    const listId = await requireWishlistId(store);

    // One conflict: the first request fails, and the repeat after the pause succeeds.
    sandbox().breakRequest(ADD_ITEM, CONFLICT, { times: 1 });
    await addToProductList(store.dispatch, listId, A, memberId);
    // Two conflicts use up the request and its one repeat, so the 409 reaches the caller.
    sandbox().breakRequest(ADD_ITEM, CONFLICT, { times: 2 });
    await expect(addToProductList(store.dispatch, listId, B, memberId)).rejects.toThrow(/409/);

    expect(shownIds()).toEqual([A]);
  });

  it('is the list that editorial content changes, whatever other list comes first', async () => {
    // Made before the wish list, so code that took the first list it was given could change the
    // wrong one.
    await giveMemberAList('custom_2');
    const wishListId = await giveMemberAList('wish_list', B);
    await signInMember(store);
    await registerExternalActions({ store });

    // Nothing has loaded the lists yet. The handler does so itself before it changes them.
    await getExternalAction('addToProductList')?.(A);
    await getExternalAction('removeFromProductList')?.(B);

    expect(shownIds()).toEqual([A]);
    // Asks the shop as well, since the store alone would not tell which list was changed.
    expect((await commerceDataSource.fetchProductList(memberId, wishListId ?? ''))?.items).toMatchObject([
      { productId: A },
    ]);
  });
});

describe('a list that takes several requests', () => {
  // The 60 ids are read in batches of 24, 24 and 12. The ids at 0, 24 and 48 open those batches,
  // so breaking a request that contains one of them breaks its whole batch.
  const ids = productsIn(sampleCategories.of120)
    .slice(0, 60)
    .map(({ id }) => id);
  const [first = '', second = '', third = ''] = [ids[0], ids[24], ids[48]];
  // The items that are drawn without a product, in list order. It gives undefined while the
  // selector has no list data.
  const lacking = () =>
    getWishlistData(store.getState())?.items.flatMap(({ productId, product }) =>
      product ? [] : [productId],
    );
  const storeOnDevice = () => {
    const items = ids.map((id) => ({ id, productId: id, type: 'product', quantity: 1, public: false }));
    fakeDevice.storage.set(GuestWishlist.storageKey, JSON.stringify(items));
  };

  it('is drawn as it comes, and what has yet to come is not taken for withdrawn', async () => {
    storeOnDevice();
    const slow = sandbox().breakRequest(second, 'stall');
    // Resolves although the second batch is stalled, because the load does not wait for the
    // products.
    await getGuestWishlist(store.dispatch);
    await slow.reached;

    // The first 24 are drawn, and the other 36 are still to come.
    expect(lacking()).toEqual(ids.slice(24));
    expect(getWishlistData(store.getState())?.items.some(({ isWithdrawn }) => isWithdrawn)).toBe(false);
    slow.mend();
    await waitFor(() => expect(lacking()).toEqual([]));
  });

  it.each([
    ['first', first, ids.slice(0, 24)],
    ['second', second, ids.slice(24, 48)],
    ['last', third, ids.slice(48)],
  ])('lacks only what the %s could not tell, and still knows of it at the end', async (_which, id, lost) => {
    // A failed batch is passed over and the following ones are still read, so exactly its own ids
    // stay without a product.
    storeOnDevice();
    const outage = sandbox().breakRequest(id, { status: 500 }, { times: Infinity });
    await getGuestWishlist(store.dispatch);
    await waitFor(() => expect(lacking()).toEqual(lost));
    // The batches after the first start silently, so their success does not take back the error of
    // an earlier one.
    await waitFor(() => expect(getProductListsError(store.getState())).toBeTruthy());

    outage.mend();
    await getGuestWishlist(store.dispatch);
    await waitFor(() => expect(lacking()).toEqual([]));
    expect(getProductListsError(store.getState())).toBeUndefined();
  });

  it('is read no further once its member has signed out', async () => {
    await signInMember(store);
    const slow = sandbox().breakRequest(second, 'stall');
    // Called directly, because a load records this rejection instead of passing it on.
    const reading = fetchListProducts(store.dispatch, ids);
    await slow.reached;
    await logout(store.dispatch);
    slow.mend();

    await expect(reading).rejects.toThrow('signed out');
    // The session is checked after a batch and before the next is asked for, so the third request
    // is not sent.
    expect(requestsTo(third)).toEqual([]);
  });
});

it('opens an item that is sold in fits as its set, with its choices made', async () => {
  const { id: setId, variantId } = samples.fitSet;
  await wishAsGuest(variantId);
  // The set is looked up in the background once the product has been read. An item opened before
  // that would lead to its own page.
  await waitFor(() => expect(getProductSetsCollection(store.getState())[variantId]).toBe(setId));
  const item = getWishlistItem(store.getState(), variantId);
  const open = jest.fn();

  // The check satisfies the type. Without an item nothing is opened, and the expectation below
  // fails.
  if (item) await goToProductListItemDetailsScreen({ open }, item, true, GUEST_WISH_LIST_ID);

  expect(open).toHaveBeenCalledWith(
    `/product/${setId}`,
    expect.objectContaining({
      preselectedTamselFit: item?.product?.c_tamselFits,
      preselectedVariantID: variantId,
      addToBagFromWishlistMode: { listId: GUEST_WISH_LIST_ID, listItemId: variantId },
      productFindingMethod: 'wishlist',
    }),
  );
});
