/**
 * @brand tamsel
 */
import { waitFor } from '@testing-library/react-native';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { login } from '@/state/account/login';
import { fetchStartData } from '@/state/launch/fetchStartData';
import { GuestWishlist } from '@/state/productLists/GuestWishlist';
import { getCartItems, getRemovedItems } from '@/state/selectors/cart';
import { getIsInWishlist } from '@/state/selectors/wishlist';
import { DAY, expireTokenIn } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { checkBag, forgetRemovedItems, tellOfRemovedItems } from './checkBag';
import { removeCartItem } from './removeCartItem';
import { updateCartItem } from './updateCartItem';

/**
 * The sandbox's check takes out the dress and leaves the polo, which the expectations below rest
 * on.
 */
const { dress, polo, sale } = samples;
const CHECK = 'isBasketCall=true';

/**
 * Reads the guest's list and not the store, so what goes to a member's wishlist does not show up
 * here.
 */
const wishes = async () => (await GuestWishlist.load()).items.map(({ productId }) => productId);
const told = (store: AppStore) => getRemovedItems(store.getState()).map(({ productId }) => productId);

/**
 * Changes the shop's basket behind the app's back: the store and the client go on holding the line
 * until they read the bag again.
 */
function removeElsewhere({ variantId }: { variantId: string }) {
  const { shop } = sandbox();
  const basket = shop.baskets.get(shop.readBasket()?.id ?? '');
  if (basket) basket.lines = basket.lines.filter((line) => line.variantId !== variantId);
}

// One lost answer is made good by the next try, which finds the dress in the note of the one
// before. Three use up MAX_TRIES, so checkBag rejects, and the note alone has to tell.
test.each([
  ['its answer is lost', () => sandbox().breakRequest(CHECK, 'lose-answer')],
  ['every answer is lost', () => sandbox().breakRequest(CHECK, 'lose-answer', { times: 3 })],
  ['the product cannot be read after it', () => sandbox().breakRequest('/products/', { status: 500 })],
])('what a check takes out is told, and on the guest’s wishlist, when %s', async (_, breakIt) => {
  const store = await fillBag([polo, dress]);
  breakIt();
  await checkBag(store).catch(doNothing);

  // A failed check rejects before the telling that follows it has ended, hence the wait.
  await waitFor(async () => expect(await wishes()).toEqual([dress.variantId]));
  expect(told(store)).toEqual([dress.variantId]);
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [polo.variantId]: 1 });
});

test('what a check took out is told after the app was quit, until the shopper has seen it', async () => {
  const check = sandbox().breakRequest(CHECK, 'lose-answer', { times: Infinity });
  void checkBag(await fillBag([polo, dress])).catch(jest.fn());
  await check.reached;
  await waitFor(() => expect(sandbox().shop.readBasket()?.lines).toHaveLength(1));
  check.mend();

  // The first start only shows the dress, so the second must be told of it again. Once that one
  // has forgotten it, the note goes from the device.
  for (const isSeen of [false, true]) {
    const store = createTestStore();
    await fetchStartData(store.dispatch, store);
    await waitFor(() => expect(told(store)).toEqual([dress.variantId]));
    expect(await wishes()).toEqual([dress.variantId]);
    if (isSeen) forgetRemovedItems(store, getRemovedItems(store.getState()));
  }
  // forgetRemovedItems returns before its turn with the basket has come, so the stored note
  // vanishes later.
  await waitFor(() => expect(fakeDevice.storage.has(AsyncStorageKeys.CheckedItems)).toBe(false));
  expect(await checkBag(createTestStore())).toBe(false);
});

// The held bag still lists the polo when the check begins. Its answer names the dress alone, and
// just the noted lines that the answer names are kept.
test('what another device removes just before a check was not taken out by it', async () => {
  const store = await fillBag([polo, dress]);
  removeElsewhere(polo);
  await checkBag(store);

  expect(told(store)).toEqual([dress.variantId]);
  expect(await wishes()).toEqual([dress.variantId]);
});

// With the answer lost, the bag read next lacks both lines. A member's noted lines are unsure, so
// they are told only if the wishlist has them: the dress is there, the polo is not.
test('what another device removes while a check’s answer is lost was not taken out by it', async () => {
  sandbox().shop.dropProductLists();
  const store = createTestStore();
  await signInMember(store);
  await fillBag([polo, dress], store);
  sandbox().breakRequest(CHECK, 'lose-answer');
  // Holds up the read that follows the lost answer, so that the polo is gone by the time it is
  // answered.
  const read = sandbox().breakRequest(/GET .*\/baskets/, 'stall');
  const checking = checkBag(store);
  await read.reached;
  removeElsewhere(polo);
  read.mend();
  await checking;

  expect(told(store)).toEqual([dress.variantId]);
});

// A check notes the lines before it asks, and without a read of the bag that note cannot be
// settled. Removing a line, or setting its quantity to 0, must therefore not leave it to be told
// by the next check.
test('what the shopper removes after a check that nobody can tell of was not taken out by it', async () => {
  const store = await fillBag([polo, dress, sale]);
  const outage = sandbox().breakRequest(/baskets/, 'drop', { times: Infinity });
  await checkBag(store).catch(doNothing);
  // The bag has stopped asking.
  await sleep(500);
  outage.mend();
  // Skips the dress in the middle, which stays for the second check to take out.
  const [first, , last] = getCartItems(store.getState());
  await removeCartItem(store.dispatch, first?.itemId ?? '');
  await updateCartItem(store.dispatch, last?.itemId ?? '', { quantity: 0 });
  await checkBag(store);

  expect(told(store)).toEqual([dress.variantId]);
  expect(await wishes()).toEqual([dress.variantId]);
});

test('a guest who signs in before anybody can tell what a check took out has it on the member’s wishlist', async () => {
  const store = await fillBag([polo, dress]);
  // This is not mended, unlike the reads below, so what went can be learnt from the note and the
  // bag but not from an answer.
  sandbox().breakRequest(CHECK, 'lose-answer', { times: Infinity });
  const outage = sandbox().breakRequest(/GET .*baskets/, 'drop', { times: Infinity });
  await checkBag(store).catch(doNothing);
  await sleep(500);
  outage.mend();
  // The note was made for a guest, so its lines are not unsure: findOnWishlist adds the missing
  // dress to the member's list itself.
  await login(store.dispatch, shopSamples.member, { skipAdditionalData: true, waitForCart: true });
  await tellOfRemovedItems(store);

  expect(told(store)).toEqual([dress.variantId]);
  expect(getIsInWishlist(store.getState(), dress.variantId)).toBe(true);
  expect(await wishes()).toEqual([]);
});

test('a guest whose token has lapsed since the app was quit amid a check is told what it took out', async () => {
  const check = sandbox().breakRequest(CHECK, 'lose-answer', { times: Infinity });
  void checkBag(await fillBag([polo, dress])).catch(jest.fn());
  await check.reached;
  await waitFor(() => expect(sandbox().shop.readBasket()?.lines).toHaveLength(1));
  // A negative time puts the end of the token 30 days back. The note lies in the device's storage
  // and has to outlast it.
  await expireTokenIn(-30 * DAY);

  const store = createTestStore();
  await fetchStartData(store.dispatch, store);
  await waitFor(() => expect(told(store)).toEqual([dress.variantId]));
  expect(await wishes()).toEqual([dress.variantId]);
});
