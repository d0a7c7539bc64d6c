import differenceBy from 'lodash/differenceBy';
import isPlainObject from 'lodash/isPlainObject';
import uniqBy from 'lodash/uniqBy';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import { pickUpShipment, pullStoreFromCart } from '@/commerce/cart/pickup';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { deleteStorageValue, getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { doNothing } from '@/foundation/utils/noop';
import { parseJson } from '@/foundation/utils/parseJson';
import type { AppStore } from '@/framework/app/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { addToProductList } from '@/state/productLists/addToProductList';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getRemovedItems } from '@/state/selectors/cart';
import type { RemovedItem } from '@/state/types';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket, takeTurn } from './changeBasket';

const MAX_TRIES = 3;

// What a check takes out is told by what the bag held before, as its answer can be lost. The device keeps that note, in
// turn with the basket, since the app can be quit before the shopper has seen what has gone.

interface Note {
  basketId: string;
  items: RemovedItem[];
}

const isNote = (stored: unknown): stored is Note => isPlainObject(stored);

async function readNote({ id }: NormalizedCart): Promise<RemovedItem[]> {
  const note = parseJson(await getStorageValue(AsyncStorageKeys.CheckedItems));
  return isNote(note) && note.basketId === id ? note.items : [];
}

async function writeNote({ id }: NormalizedCart, items: RemovedItem[]): Promise<void> {
  if (items.length > 0) await setStorageValue(AsyncStorageKeys.CheckedItems, { basketId: id, items });
  else await deleteStorageValue(AsyncStorageKeys.CheckedItems);
}

function toNote(line: CartItem): RemovedItem {
  const image = getCartVariantImage(line);
  return {
    itemId: line.itemId,
    productId: line.productId,
    imageUrl: typeof image === 'object' && 'uri' in image ? image.uri : undefined,
    isDesign: Boolean(line.c_cyoProductId || line.c_fluidRecipeId || line.c_unmadeRecipeId),
  };
}

/** Leaves in the note only what has gone from the bag. */
async function settle(cart: NormalizedCart): Promise<RemovedItem[]> {
  const gone = differenceBy(await readNote(cart), cart.items, 'itemId');
  await writeNote(cart, gone);
  return gone;
}

async function check(basket: CommerceDataSource): Promise<NormalizedCart> {
  const held = await currentBasket(basket);
  const lines = removeGiftWrapItems(held.items).map(toNote);
  await writeNote(held, uniqBy([...(await readNote(held)), ...lines], 'itemId'));
  const storeId = pullStoreFromCart(held);
  if (storeId) await basket.setShipment(pickUpShipment(storeId)).catch(logError);
  const checking = basket.checkNonShoppableItems(held.id);
  await settle(await checking.catch(() => basket.fetchCart()));
  return checking;
}

/** The backend puts a member's products on their wishlist. A guest's is on the device, out of its reach. */
async function showOnWishlist({ dispatch, getState }: AppStore, items: RemovedItem[]): Promise<void> {
  if (!featureEnabled(Features.WISHLIST)) return;
  const customerId = getCustomerId(getState());
  if (customerId) return fetchProductLists(dispatch, customerId);
  for (const { productId, isDesign } of items)
    if (!isDesign) await addToProductList(dispatch, GUEST_WISH_LIST_ID, productId);
}

/** Has the bag tell what checks took out, also before the app was quit. Gives whether there is any of that. */
export async function tellOfRemovedItems(store: AppStore): Promise<boolean> {
  if (!(await getStorageValue(AsyncStorageKeys.CheckedItems))) return false;
  const items = await takeTurn(async (basket) => settle(await currentBasket(basket)));
  if (items.length === 0) return false;
  store.dispatch({ type: cartActions.showRemovedItem, value: items });
  await showOnWishlist(store, items).catch(logError);
  return true;
}

/** The shopper has seen them. */
export function forgetRemovedItems({ dispatch, getState }: AppStore, seen: RemovedItem[]): void {
  dispatch({
    type: cartActions.showRemovedItem,
    value: differenceBy(getRemovedItems(getState()), seen, 'itemId'),
  });
  takeTurn(async (basket) => {
    const cart = await currentBasket(basket);
    await writeNote(cart, differenceBy(await readNote(cart), seen, 'itemId'));
  }).catch(recordFailure);
}

const insist = <Result>(task: () => Promise<Result>, tries = MAX_TRIES): Promise<Result> =>
  task().catch((error) => {
    if (tries === 1) throw error;
    return insist(task, tries - 1);
  });

/**
 * Has the backend take out the lines that this app cannot sell, without showing the bag as loading. Gives whether the
 * bag has any to tell of.
 */
export async function checkBag(store: AppStore): Promise<boolean> {
  const checking = changeBasket(store.dispatch, (basket) => insist(() => check(basket)), {
    types: cartActions.check,
  });
  const telling = checking.catch(doNothing).then(() => tellOfRemovedItems(store));
  const [isBagDue] = await Promise.all([telling, checking]);
  return isBagDue;
}
