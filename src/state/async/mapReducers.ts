import type { Reducer } from 'redux';
import {
  errorReducer,
  loadingReducer,
  mappedErrorReducer,
  mappedLoadingReducer,
  mappedSuccessReducer,
  persistentError,
  persistentLoading,
  successReducer,
} from './handlers';
import type { ActionType, AsyncActionTypes, Handler, HandlerEntry, WithResult, WithResults } from './types';

interface Overrides<State, Done> {
  loading?: Handler<State>;
  success?: Handler<State, Done>;
  error?: Handler<State>;
}

/** Pairs an action type with a handler of its payload. */
export function on<State, Payload>(
  type: ActionType<Payload>,
  handler: Handler<State, NoInfer<Payload>>,
): HandlerEntry<State> {
  // The handler is only ever called with actions of this type.
  return [type, handler as Handler<State>];
}

/** The three handlers of an operation whose result is kept in `key`. Its start and its failure drop the old value. */
export function asyncReducer<Key extends string, State extends WithResult<Key>, Done>(
  types: AsyncActionTypes<Done>,
  key: Key,
  overrides: Overrides<State, NoInfer<Done>> = {},
): HandlerEntry<State>[] {
  return [
    [types.start, overrides.loading ?? loadingReducer(key)],
    on<State, Done>(types.done, overrides.success ?? successReducer(key)),
    [types.fail, overrides.error ?? errorReducer(key)],
  ];
}

/** As `asyncReducer`, but the old value stays while the operation runs and after it has failed. */
export function persistentAsyncReducer<Key extends string, State extends WithResult<Key>, Done>(
  types: AsyncActionTypes<Done>,
  key: Key,
  overrides: Overrides<State, NoInfer<Done>> = {},
): HandlerEntry<State>[] {
  return asyncReducer<Key, State, Done>(types, key, {
    loading: persistentLoading(key),
    error: persistentError(key),
    ...overrides,
  });
}

/** As `persistentAsyncReducer`, for a field that holds one result for each id. */
export function mappedAsyncReducer<Key extends string, State extends WithResults<Key>, Done>(
  types: AsyncActionTypes<Done>,
  key: Key,
  overrides: Overrides<State, NoInfer<Done>> = {},
): HandlerEntry<State>[] {
  return [
    [types.start, overrides.loading ?? mappedLoadingReducer(key)],
    on<State, Done>(types.done, overrides.success ?? mappedSuccessReducer(key)),
    [types.fail, overrides.error ?? mappedErrorReducer(key)],
  ];
}

function mapReducers<State>(table: ReadonlyMap<string, Handler<State>>, initialState: State): Reducer<State> {
  return (state = initialState, action) => table.get(action.type)?.(state, action) ?? state;
}

const isEntry = <State>(member: HandlerEntry<State> | HandlerEntry<State>[]): member is HandlerEntry<State> =>
  typeof member[0] === 'string';

/** Builds a slice's reducer. Of two handlers for one type, the later wins. */
export function mapReducersArray<State>(
  entries: (HandlerEntry<State> | HandlerEntry<State>[])[],
  initialState: State,
): Reducer<State> {
  return mapReducers(
    new Map(entries.flatMap((member) => (isEntry(member) ? [member] : member))),
    initialState,
  );
}
