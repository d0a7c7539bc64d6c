export interface AsyncActionTypes {
  start: string;
  done: string;
  fail: string;
}

/** Makes the action types of one slice, all of which begin with its prefix. */
export function actionTypeGenerator(prefix: string) {
  const value = (name: string) => `${prefix}_${name}`;
  return {
    value,
    async: (name: string): AsyncActionTypes => ({
      start: value(`${name}_START`),
      done: value(`${name}_DONE`),
      fail: value(`${name}_FAIL`),
    }),
  };
}
