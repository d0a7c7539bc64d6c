import type { Dispatch } from 'redux';
import type { AppStore } from '@/framework/app/types';
import type { AppState } from './types';

/** The state of the store that an action is given the `dispatch` of. */
export const stateOf = (dispatch: Dispatch): AppState =>
  (dispatch as AppStore['dispatch'])((_dispatch, getState) => getState());
