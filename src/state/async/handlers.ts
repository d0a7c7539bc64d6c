/*
 * Supplies the state changes for requests that start, succeed or fail, which `mapReducers.ts`
 * pairs with action types. They copy the slice instead of changing it, and take the value, error
 * or id from the action.
 */
import {
  clearErrorResult,
  emptyAPIResult,
  errorAPIResult,
  isSuccessAction,
  loadingAPIResult,
  successAPIResult,
} from './apiResult';
import type { StoreAction, WithResult, WithResults } from './types';

// Each factory takes the name of a slice's field and gives a handler that changes only that field.
// The "persistent" and the "mapped" ones keep the field's value; the others drop it.

export const loadingReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State): State => ({ ...state, [key]: loadingAPIResult() });

/**
 * Takes `{ loading: false, value: 3, error }` to `{ loading: true, value: 3 }`, so a screen can go
 * on showing the 3 during a reload. A field that is not set yet counts as empty.
 */
export const persistentLoading =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State): State => ({
    ...state,
    [key]: { ...clearErrorResult(state[key] ?? {}), loading: true },
  });

/**
 * An action whose value is undefined gives back the same state object; null is stored like any
 * other value.
 */
export const successReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State, action: StoreAction): State =>
    isSuccessAction(action) ? { ...state, [key]: successAPIResult(action.value) } : state;

export const errorReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State, { error }: StoreAction): State =>
    error === undefined ? state : { ...state, [key]: errorAPIResult(error) };

/**
 * Unlike `errorReducer`, this also ends the loading when the action carries no error.
 */
export const persistentError =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State, { error }: StoreAction): State => ({
    ...state,
    [key]: { ...state[key], loading: false, error },
  });

/**
 * Stores the bare value, without the loading and error fields around it; an undefined value
 * overwrites the old one.
 */
export const valueReducer =
  <Key extends string>(key: Key) =>
  <State extends Partial<Record<Key, unknown>>>(state: State, { value }: StoreAction): State => ({
    ...state,
    [key]: value,
  });

export const resetAsyncReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResult<Key>>(state: State): State => ({ ...state, [key]: emptyAPIResult() });

/**
 * Only the entry for the action's id is replaced. The others keep their identity, and an id seen
 * for the first time gets a new entry.
 */
export const mappedLoadingReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResults<Key>>(state: State, { id = '' }: StoreAction): State => ({
    ...state,
    [key]: { ...state[key], [id]: { ...clearErrorResult(state[key][id] ?? {}), loading: true } },
  });

/**
 * The new result replaces the whole entry, so an error from an earlier attempt for this id goes
 * with it.
 */
export const mappedSuccessReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResults<Key>>(state: State, action: StoreAction): State =>
    isSuccessAction(action)
      ? { ...state, [key]: { ...state[key], [action.id ?? '']: successAPIResult(action.value) } }
      : state;

/**
 * The entry's old value stays beside the error.
 */
export const mappedErrorReducer =
  <Key extends string>(key: Key) =>
  <State extends WithResults<Key>>(state: State, { id = '', error }: StoreAction): State => ({
    ...state,
    [key]: { ...state[key], [id]: { ...state[key][id], loading: false, error } },
  });
