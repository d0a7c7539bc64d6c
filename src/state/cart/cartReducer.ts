import type { Reducer } from 'redux';
import { isSameLine } from '@/commerce/cart/isSameLine';
import { describeBag, withOwnChange } from '@/commerce/orders/knownBag';
import { isEqual } from '@/foundation/utils/isEqual';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { persistentLoading, resetAsyncReducer, successReducer, valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { AsyncActionTypes, Handler, HandlerEntry } from '@/state/async/types';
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
  paymentActions.add,
  paymentActions.update,
  paymentActions.remove,
];

const keepChanged: Handler<CartState> = (state, action) => {
  const next = successReducer('data')(state, action);
  const before = state.data.value;
  const after = next.data.value;
  if (!action.about || !state.known || !before || !after) return next;
  return { ...next, known: withOwnChange(state.known, action.about, before, after) };
};

const emptyCart: CartState = {
  errors: {},
  typed: {},
  data: emptyAPIResult(),
  check: emptyAPIResult(),
  availablePayments: emptyAPIResult(),
  removedItems: [],
};

const reduce = mapReducersArray<CartState>(
  [
    // The next shopper has nothing to do with the member's bag.
    on(accountActions.logout, () => emptyCart),
    ...basketChanges.map((types): HandlerEntry<CartState>[] =>
      persistentAsyncReducer(types, 'data', { success: keepChanged }),
    ),
    // What has been paid for must not be offered again while the next bag is on its way.
    on(cartActions.ordered, (state, { value }) =>
      state.data.value?.id === value
        ? { ...state, data: emptyAPIResult(), known: undefined, addressDraft: undefined }
        : state,
    ),
    asyncReducer(cartActions.get, 'data', { loading: persistentLoading('data') }),
    persistentAsyncReducer(cartActions.promo, 'data', {
      success: keepChanged,
      // A refused code is the promo form's to show: nothing is wrong with the basket.
      error: (state) => ({ ...state, data: { loading: false, value: state.data.value } }),
    }),
    persistentAsyncReducer(cartActions.check, 'check', {
      success: (state, { value }) => ({
        ...state,
        data: successAPIResult(value),
        check: successAPIResult(value),
      }),
      // Nobody can say more of these lines for now, and they must not be checked without end.
      error: (state, { error }) => ({ ...state, check: { loading: false, error, value: state.data.value } }),
    }),
    [cartActions.forgetCheck, resetAsyncReducer('check')],
    persistentAsyncReducer(cartActions.payments, 'availablePayments'),
    [cartActions.showRemovedItem, valueReducer('removedItems')],
    [cartActions.setAddressDraft, valueReducer('addressDraft')],
    [cartActions.editText, valueReducer('editedText')],
    on(cartActions.seen, (state) => ({
      ...state,
      known: state.data.value && describeBag(state.data.value),
    })),
    on(cartActions.keepTyped, (state, { value }) => ({ ...state, typed: { ...state.typed, ...value } })),
    on(cartActions.setError, (state, { value }) => ({ ...state, errors: { ...state.errors, ...value } })),
  ],
  emptyCart,
);

function keepSame<Item>(
  items: Item[],
  earlierItems: Item[],
  idOf: (item: Item) => string,
  isSame: (item: Item, earlier: Item) => boolean,
): Item[] {
  const earlierById = new Map(earlierItems.map((item) => [idOf(item), item]));
  return items.map((item) => {
    const earlier = earlierById.get(idOf(item));
    return earlier && isSame(item, earlier) ? earlier : item;
  });
}

/**
 * Each answer brings the whole basket. A line or product that is the same as before stays the same object, so that a change
 * draws anew only what it is about.
 */
export const cartReducer: Reducer<CartState> = (state, action) => {
  const next = reduce(state, action);
  const before = state?.data.value;
  const after = next.data.value;
  if (!before || !after || before === after) return next;

  const items = keepSame(after.items, before.items, ({ itemId }) => itemId, isSameLine);
  const productDetails =
    after.productDetails &&
    keepSame(after.productDetails, before.productDetails ?? [], ({ id }) => id, isEqual);
  return { ...next, data: { ...next.data, value: { ...after, items, productDetails } } };
};
