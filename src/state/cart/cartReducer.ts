import uniqBy from 'lodash/uniqBy';
import { emptyNonTamselItems } from '@/commerce/cart/emptyNonTamselItems';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { persistentLoading, valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { AsyncActionTypes, HandlerEntry } from '@/state/async/types';
import type { CartState } from '@/state/types';
import { cartActions, paymentActions } from './cartActions';

/** The changes that leave the last basket in place when they fail. */
const basketChanges: AsyncActionTypes[] = [
  cartActions.add,
  cartActions.remove,
  cartActions.update,
  cartActions.calculate,
  cartActions.updateShippingAddress,
  cartActions.addShipping,
  cartActions.removeShippingMethod,
  paymentActions.add,
  paymentActions.update,
  paymentActions.remove,
];

const emptyCart: CartState = {
  errors: {},
  data: emptyAPIResult(),
  check: emptyAPIResult(),
  availablePayments: emptyAPIResult(),
  removedItems: { showMessage: false, items: [] },
  nonTamselItems: emptyNonTamselItems,
};

export const cartReducer = mapReducersArray<CartState>(
  [
    // The next shopper has nothing to do with the member's bag.
    on(accountActions.logout, () => emptyCart),
    ...basketChanges.map((types): HandlerEntry<CartState>[] => persistentAsyncReducer(types, 'data')),
    // What has been paid for must not be offered again while the next bag is on its way.
    on(cartActions.ordered, (state, { value }) =>
      state.data.value?.id === value ? { ...state, data: emptyAPIResult(), addressDraft: undefined } : state,
    ),
    asyncReducer(cartActions.get, 'data', { loading: persistentLoading('data') }),
    persistentAsyncReducer(cartActions.promo, 'data', {
      // A refused code is the promo form's to show: nothing is wrong with the basket.
      error: (state) => ({ ...state, data: { loading: false, value: state.data.value } }),
    }),
    persistentAsyncReducer(cartActions.check, 'check'),
    asyncReducer(cartActions.payments, 'availablePayments', {
      loading: persistentLoading('availablePayments'),
    }),
    on(cartActions.newRemovedItem, (state, { value }) => ({
      ...state,
      removedItems: { showMessage: true, items: uniqBy([...state.removedItems.items, value], 'productId') },
    })),
    on(cartActions.showRemovedItem, (state, { value }) => ({
      ...state,
      removedItems: { showMessage: value.length > 0, items: value },
    })),
    [cartActions.addNonTamselItems, valueReducer('nonTamselItems')],
    on(cartActions.removeNonTamselItems, (state) => ({ ...state, nonTamselItems: emptyNonTamselItems })),
    [cartActions.setAddressDraft, valueReducer('addressDraft')],
    [cartActions.editText, valueReducer('editedText')],
    on(cartActions.setError, (state, { value }) => ({ ...state, errors: { ...state.errors, ...value } })),
  ],
  emptyCart,
);
