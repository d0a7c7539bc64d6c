import { compact } from 'es-toolkit/array/compact';
import { differenceBy } from 'es-toolkit/array/differenceBy';
import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { Dispatch } from 'redux';
import { getCartVariantImage } from '@/commerce/cart/getCartVariantImage';
import { keepGiftBoxes } from '@/commerce/cart/keepGiftBoxes';
import { kindOf } from '@/commerce/cart/lineKinds';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { keepCheckedItems, readCheckedItems } from '@/commerce/storage/checkedItems';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { doNothing } from '@/foundation/utils/noop';
import { parseJson } from '@/foundation/utils/parseJson';
import type { AppStore } from '@/framework/app/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { addToProductList } from '@/state/productLists/addToProductList';
import { fetchProductLists, requireWishlistId } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getRemovedItems } from '@/state/selectors/cart';
import { getIsInWishlist } from '@/state/selectors/wishlist';
import type { RemovedItem } from '@/state/types';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket, takeTurn } from './changeBasket';
import { keepPickUps } from './pickUps';

const MAX_TRIES = 3;

// What a check has taken out is told by its answer and, as that can be lost, by what the bag held before. The device keeps a
// note of it, in turn with the basket, since the app can be quit before the shopper has seen what has gone.

const idOf = ({ productId, c_cyoProductId, c_fluidRecipeId, c_unmadeRecipeId }: CartItem) =>
  compact([productId, c_cyoProductId, c_fluidRecipeId, c_unmadeRecipeId]).join(' ');

function toNote(line: CartItem): RemovedItem {
  const image = getCartVariantImage(line);
  return {
    id: idOf(line),
    productId: line.productId,
    imageUrl: typeof image === 'object' && 'uri' in image ? image.uri : undefined,
    isDesign: kindOf(line) === 'design',
  };
}

/** Leaves in the note only what has gone from the bag. */
async function settle({ id, items }: NormalizedCart, noted?: RemovedItem[]): Promise<RemovedItem[]> {
  const held = items.map(idOf);
  const gone = (noted ?? (await readCheckedItems(id))).filter((item) => !held.includes(item.id));
  await keepCheckedItems(id, gone);
  return gone;
}

/** The products that a check's answer says it has taken out. */
const takenOut = ({ nonTamselItems, c_wgProductsToWishList, c_removedCYOUnmadeProducts }: NormalizedCart) =>
  [nonTamselItems, parseJson(c_wgProductsToWishList), parseJson(c_removedCYOUnmadeProducts)].flatMap(
    (named): unknown => Reflect.get(Object(named), 'productIDs') ?? named,
  );

async function check(basket: CommerceDataSource, isMember: boolean): Promise<NormalizedCart> {
  const held = await currentBasket(basket);
  const earlier = await readCheckedItems(held.id);
  const lines = removeGiftWrapItems(held.items).map(toNote);
  const note = (items: RemovedItem[]) => uniqBy([...earlier, ...items], ({ id }) => id);
  await keepCheckedItems(held.id, note(lines.map((line) => ({ ...line, isUnsure: isMember }))));
  await insist(async () => keepGiftBoxes(basket, await keepPickUps(basket, held))).catch(logError);
  try {
    const cart = await basket.checkNonShoppableItems(held.id);
    const ids = takenOut(cart);
    await settle(cart, note(lines.filter(({ productId }) => ids.includes(productId))));
    return cart;
  } catch (error) {
    await settle(await basket.fetchCart());
    throw error;
  }
}

/**
 * Sees to it that what a check took out is on the wishlist, as the backend does for a member alone. What is not there and may
 * have been taken out on another device was.
 */
async function findOnWishlist(store: AppStore, items: RemovedItem[]): Promise<RemovedItem[]> {
  if (items.length === 0 || !featureEnabled(Features.WISHLIST)) return items;
  const { dispatch, getState } = store;
  const customerId = getCustomerId(getState());
  const isThere = ({ productId, isDesign }: RemovedItem) =>
    isDesign || getIsInWishlist(getState(), productId);

  if (customerId) await fetchProductLists(dispatch, customerId);
  const listId = await requireWishlistId(store);
  for (const item of items)
    if (!item.isUnsure && !isThere(item))
      await addToProductList(dispatch, listId, item.productId, customerId);
  return items.filter(isThere);
}

/** Has the bag tell what checks took out, also before the app was quit. Gives whether there is any of that. */
export async function tellOfRemovedItems(store: AppStore): Promise<boolean> {
  if (!(await getStorageValue(AsyncStorageKeys.CheckedItems))) return false;
  const items = await takeTurn(async (basket) => {
    const cart = await currentBasket(basket);
    const gone = await settle(cart);
    return settle(cart, (await findOnWishlist(store, gone).catch(logError)) ?? gone);
  });
  if (items.length > 0) store.dispatch({ type: cartActions.showRemovedItem, value: items });
  return items.length > 0;
}

/** The shopper has seen them. */
export function forgetRemovedItems({ dispatch, getState }: AppStore, seen: RemovedItem[]): void {
  dispatch({
    type: cartActions.showRemovedItem,
    value: differenceBy(getRemovedItems(getState()), seen, ({ id }) => id),
  });
  takeTurn(async (basket) => {
    const { id } = await currentBasket(basket);
    await keepCheckedItems(
      id,
      differenceBy(await readCheckedItems(id), seen, ({ id }) => id),
    );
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
  const checking = changeBasket(
    store.dispatch,
    (basket) => insist(() => check(basket, Boolean(getCustomerId(store.getState())))),
    { types: cartActions.check },
  );
  const telling = checking.catch(doNothing).then(() => tellOfRemovedItems(store));
  const [isBagDue] = await Promise.all([telling, checking]);
  return isBagDue;
}

/** Has the bag's lines checked again. */
export function forgetCheck(dispatch: Dispatch): void {
  dispatch({ type: cartActions.forgetCheck });
}
