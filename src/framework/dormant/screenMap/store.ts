/*
 * Builds the app's Redux store and adds one slice to it, which records whether the developer
 * menu's note is hidden. Dispatching the result of `setGlobalData` changes that slice, and
 * `isDevMenuHidden` reads it.
 */
import { combineReducers, type Middleware, type ReducersMapObject, type UnknownAction } from 'redux';
import { createThunkStore } from '@/framework/store/StoreManager';
import type { State } from './types';

interface GlobalData {
  devMenuHidden?: boolean;
}

const GlobalDataActionType = 'UPDATE_GLOBAL';

export const setGlobalData = (data: GlobalData) => ({ type: GlobalDataActionType, data });

const globalDataReducer = (
  state: GlobalData = {},
  action: UnknownAction & { data?: GlobalData },
): GlobalData => (action.type === GlobalDataActionType ? { ...state, ...action.data } : state);

function setupReducers(reducers: ReducersMapObject) {
  // Checked before combining, because the spread below would silently replace the app's own
  // `global` reducer.
  if ('global' in reducers) throw new Error('Reducer clashes with KELDANE reducer on key [global]');
  return combineReducers<ReducersMapObject>({ ...reducers, global: globalDataReducer });
}

/** The app's slices, and the framework's own under `global`. */
export const configureStore = (
  state: State = {},
  reducers: ReducersMapObject = {},
  middleware: Middleware[] = [],
) => createThunkStore<State>(setupReducers(reducers), state, middleware);

/**
 * `Object` turns a missing slice into an empty object, since `Reflect.get` throws on undefined.
 */
export const isDevMenuHidden = (state?: State): boolean =>
  Reflect.get(Object(state?.global), 'devMenuHidden') === true;
