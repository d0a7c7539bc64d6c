import keyBy from 'lodash/keyBy';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { layChangesOver } from '@/state/async/layChangesOver';
import { mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { ProductListsState } from '@/state/types';
import { productListsActions } from './productListsActions';

const withLists = (state: ProductListsState, lists: ProductList[]): ProductListsState => ({
  ...state,
  data: { ...state.data, loading: false, value: { ...state.data.value, ...keyBy(lists, 'id') } },
});

function withItems(
  state: ProductListsState,
  listId: string,
  change: (items: ProductListItem[]) => ProductListItem[],
): ProductListsState {
  if (!listId) return state;
  const list = state.data.value?.[listId] ?? {
    id: listId,
    name: '',
    description: '',
    public: false,
    items: [],
  };
  return withLists(state, [{ ...list, items: change(list.items) }]);
}

const noLists: ProductListsState = { data: emptyAPIResult(), productSetsCollection: {} };

const reduceLists = mapReducersArray<ProductListsState>(
  [
    persistentAsyncReducer(productListsActions.getAllLists, 'data', {
      success: (state, { value }) => withLists(state, value),
    }),
    persistentAsyncReducer(productListsActions.getGuestWishlist, 'data', {
      success: (state, { value }) => withLists(state, [value]),
    }),
    persistentAsyncReducer(productListsActions.addItemToList, 'data', {
      // A guest item's id is its product's, so a product that is added twice stays one entry.
      success: (state, { value: { listId, listItem } }) =>
        withItems(state, listId, (items) =>
          !listItem || items.some(({ id }) => id === listItem.id) ? items : [listItem, ...items],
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

const { addItemToList, removeItemFromList } = productListsActions;

export const productListsReducer = layChangesOver(reduceLists, productListsActions.getAllLists, [
  addItemToList.done,
  removeItemFromList.done,
]);
