import type { Reducer, UnknownAction } from 'redux';
import type { ActionType, AsyncActionTypes } from './types';

/** A slice that can be changed while it is read again. */
export interface ChangesMeanwhile {
  /** What has been changed since the reload began. */
  changesMeanwhile?: UnknownAction[];
}

/**
 * A reload may answer with what was there before the latest changes. So those that are reported while it runs are made
 * to its answer too.
 */
export function layChangesOver<State extends ChangesMeanwhile>(
  reduce: Reducer<State>,
  reload: AsyncActionTypes,
  changes: ActionType[],
): Reducer<State> {
  return (state, action) => {
    const next = reduce(state, action);
    const { changesMeanwhile } = next;
    if (action.type === reload.start) return { ...next, changesMeanwhile: [] };
    if (!changesMeanwhile) return next;

    if (action.type === reload.done)
      return { ...changesMeanwhile.reduce<State>(reduce, next), changesMeanwhile: undefined };
    if (action.type === reload.fail) return { ...next, changesMeanwhile: undefined };
    if (changes.includes(action.type)) return { ...next, changesMeanwhile: [...changesMeanwhile, action] };
    return next;
  };
}
