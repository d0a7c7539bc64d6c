import type { ActionType, AsyncActionTypes } from './types';

/**
 * Makes the action types of one slice, all of which begin with its prefix. An action carries its
 * `Value` as `value`; the few that carry other fields name their whole `Payload`.
 */
export function actionTypeGenerator(prefix: string) {
  return {
    value: <Value = undefined, Payload = { value: Value }>(name: string): ActionType<Payload> =>
      `${prefix}_${name}`,

    async: <Value = undefined, Payload = { value: Value }>(name: string): AsyncActionTypes<Payload> => ({
      start: `${prefix}_${name}_START`,
      done: `${prefix}_${name}_DONE`,
      fail: `${prefix}_${name}_FAIL`,
    }),
  };
}
