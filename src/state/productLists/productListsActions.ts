/*
 * Names the wishlist's actions and types what they carry from the code that dispatches them to the
 * reducer.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList, ProductListItem } from '@/commerce/records/productList';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';
import type { ProductListsState } from '@/state/types';

const types = actionTypeGenerator('PRODUCT_LISTS');

/**
 * In getProducts, null stands for a product that was asked for and not found, while an id with no
 * entry has not been answered yet.
 */
export const productListsActions = {
  getAllLists: types.async<ProductList[]>('GET_ALL_LISTS'),
  getProducts: types.async<Record<string, NormalizedProduct | null>>('GET_PRODUCTS'),
  addItemToList: types.async<{ listId: string; listItem: ProductListItem }>('ADD_ITEM_TO_LIST'),
  removeItemFromList: types.async<{ listId: string; listItemId: string }>('REMOVE_ITEM_FROM_LIST'),
  updateSetsCollection: types.value<never, Pick<ProductListsState, 'productSetsCollection'>>(
    'UPDATE_SETS_COLLECTION',
  ),
};
