/*
 * Builds Redux stores that also take functions as actions, and prepares the state they start from.
 * `StoreManager` keeps the settings and does the two steps apart: `updatedInitialState` runs the
 * data hooks, and `getStateStore` makes a store without running them. A caller who wants the
 * hooks' data in the store has to pass the first result to the second.
 */
import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type ReducersMapObject,
  type Store,
  type StoreEnhancer,
  type UnknownAction,
} from 'redux';
import { type ThunkDispatch, thunk } from 'redux-thunk';

export type ThunkStore<State> = Store<State> & { dispatch: ThunkDispatch<State, undefined, UnknownAction> };

interface StateData<State> {
  initialState: Partial<State>;
  variables: Record<string, unknown>;
}

type DataHook<State> = (
  data: StateData<State>,
  context?: unknown,
) => Promise<{ initialState: Partial<State> }>;

export interface StoreSettings<State> {
  reducers: ReducersMapObject<State>;
  initialState?: Partial<State>;
  cachedData?: DataHook<State>;
  uncachedData?: DataHook<State>;
}

declare global {
  var __REDUX_DEVTOOLS_EXTENSION_COMPOSE__:
    | (<Ext extends object>(enhancer: StoreEnhancer<Ext>) => StoreEnhancer<Ext>)
    | undefined;
}

/** A store whose actions pass `before`, in order, and may then be functions. */
export function createThunkStore<State>(
  reducer: Reducer<State, UnknownAction, Partial<State>>,
  initialState: Partial<State> | undefined,
  before: Middleware[] = [],
): ThunkStore<State> {
  // `thunk` comes last, so the middleware in `before` sees function actions too, before they are
  // run.
  const middleware = applyMiddleware<ThunkDispatch<State, undefined, UnknownAction>, State>(...before, thunk);
  // Without the browser extension, `compose` of one enhancer gives back that enhancer.
  const enhancer = globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__?.(middleware) ?? compose(middleware);
  return createStore(reducer, initialState, enhancer);
}

export function configureStore<State>(
  initialState: Partial<State> | undefined,
  reducers: ReducersMapObject<State>,
): ThunkStore<State> {
  // The cast allows a partial initial state: a slice that is missing from it starts from its
  // reducer's default.
  const reducer = combineReducers(reducers) as Reducer<State, UnknownAction, Partial<State>>;
  return createThunkStore(reducer, initialState);
}

export class StoreManager<State> {
  constructor(private readonly settings: StoreSettings<State>) {}

  async updatedInitialState(useUncached?: boolean, context?: unknown): Promise<Partial<State>> {
    const { cachedData, uncachedData } = this.settings;
    let initialState: Partial<State> = this.settings.initialState ?? {};
    // Only an explicit `false` skips the uncached hook; leaving the argument out runs it.
    for (const hook of [cachedData, useUncached === false ? undefined : uncachedData]) {
      // What a hook returns replaces the state and is not merged into it, so a hook must hand on
      // the slices it wants to keep. The hooks run one after the other because the second starts
      // from the first one's result.
      if (hook) ({ initialState } = await hook({ initialState, variables: {} }, context));
    }
    return initialState;
  }

  async getStateStore(state = this.settings.initialState): Promise<ThunkStore<State>> {
    return configureStore(state, this.settings.reducers);
  }
}
