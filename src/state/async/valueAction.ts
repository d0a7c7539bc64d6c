import type { Dispatch } from 'redux';
import type { ActionType } from './types';

/** Makes the action function that puts one value in the store. It takes effect at once and cannot fail. */
export const valueAction =
  <Value>(type: ActionType<{ value: Value }>) =>
  (dispatch: Dispatch, value: Value): void => {
    dispatch({ type, value });
  };
