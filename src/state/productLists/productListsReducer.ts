import keyBy from 'lodash/keyBy';
import pickBy from 'lodash/pickBy';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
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
      success: (state, { listId, listItem }) =>
        withItems(state, listId, (items) =>
          items.some(({ id }) => id === listItem.id) ? items : [listItem, ...items],
        ),
    }),
    persistentAsyncReducer(productListsActions.removeItemFromList, 'data', {
      success: (state, { listId, listItemId }) =>
        withItems(state, listId, (items) => items.filter(({ id }) => id !== listItemId)),
    }),
    on(accountActions.logout, ({ data, productSetsCollection }) => ({
      data: successAPIResult(pickBy(data.value, ({ id }) => id === GUEST_WISH_LIST_ID)),
      productSetsCollection,
    })),
    on(productListsActions.updateSetsCollection, (state, { productSetsCollection }) => ({
      ...state,
      productSetsCollection: { ...state.productSetsCollection, ...productSetsCollection },
    })),
  ],
  { data: emptyAPIResult(), productSetsCollection: {} },
);

const { addItemToList, removeItemFromList } = productListsActions;

export const productListsReducer = layChangesOver(reduceLists, productListsActions.getAllLists, [
  addItemToList.done,
  removeItemFromList.done,
]);
