/*
 * Holds the lists by id, the products by id and the map from product to set as three parts that
 * change separately. Items are not joined with their products here, so a failed product read
 * leaves the items as they were. Signing out puts back the empty state.
 */
import { keyBy } from 'es-toolkit/array/keyBy';
import type { ProductListItem } from '@/commerce/records/productList';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { ProductListsState } from '@/state/types';
import { productListsActions } from './productListsActions';

function withItems(
  state: ProductListsState,
  id: string,
  change: (items: ProductListItem[]) => ProductListItem[],
): ProductListsState {
  const lists = state.data.value;
  // A change can arrive for a list that the state does not hold. It then starts from an empty list
  // with this id, so the added item is not lost.
  const list = lists?.[id] ?? { id, name: '', description: '', public: false, items: [] };
  return {
    ...state,
    data: successAPIResult({ ...lists, [id]: { ...list, items: change(list.items) } }),
  };
}

const noLists: ProductListsState = {
  data: emptyAPIResult(),
  products: emptyAPIResult(),
  productSetsCollection: {},
};

export const productListsReducer = mapReducersArray<ProductListsState>(
  [
    persistentAsyncReducer(productListsActions.getAllLists, 'data', {
      // The answer replaces the lists held before: lists with the ids 'a' and 'b' become a record
      // with the keys a and b, and a list that is no longer in the answer is gone.
      success: (state, { value }) => ({ ...state, data: successAPIResult(keyBy(value, ({ id }) => id)) }),
    }),
    persistentAsyncReducer(productListsActions.getProducts, 'products', {
      // A single wish's product says nothing of the others, which may still be missing.
      success: (state, { value }) => ({
        ...state,
        products: { ...state.products, loading: false, value: { ...state.products.value, ...value } },
      }),
      // Products that were read before the failure stay beside the error.
      error: (state, { error }) => ({
        ...state,
        products: { value: {}, ...state.products, loading: false, error },
      }),
    }),
    persistentAsyncReducer(productListsActions.addItemToList, 'data', {
      // Newest first. An item that the list holds under the same id stays where it is, as when an
      // add gives back the item it found.
      success: (state, { value: { listId, listItem } }) =>
        withItems(state, listId, (items) =>
          items.some(({ id }) => id === listItem.id) ? items : [listItem, ...items],
        ),
    }),
    persistentAsyncReducer(productListsActions.removeItemFromList, 'data', {
      success: (state, { value: { listId, listItemId } }) =>
        withItems(state, listId, (items) => items.filter(({ id }) => id !== listItemId)),
    }),
    on(accountActions.logout, () => noLists),
    on(productListsActions.updateSetsCollection, (state, { productSetsCollection }) => ({
      ...state,
      productSetsCollection: { ...state.productSetsCollection, ...productSetsCollection },
    })),
  ],
  noLists,
);
