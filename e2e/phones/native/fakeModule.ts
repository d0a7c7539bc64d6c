import type { NativeModule } from './types';

// Code looks for these to learn what kind of thing it holds.
const PROBED = ['then', '__esModule', 'queueAndExecuteBatchedOperations'];

export const answers =
  <T>(value: T) =>
  async () =>
    value;

export const withConstants = (constants: object, members?: NativeModule): NativeModule => ({
  getConstants: () => constants,
  ...members,
});

function doNothing(name: string) {
  if (name === 'getConstants') return () => ({});
  return name.endsWith('Async') ? answers(null) : () => undefined;
}

/** Gives a fake every function that it does not spell out. */
export const completed = <Module extends object>(module: Module): Module =>
  new Proxy(module, {
    get: (target, name) =>
      name in target || typeof name !== 'string' || PROBED.includes(name)
        ? Reflect.get(target, name)
        : doNothing(name),
  });
