import type { Context } from 'react';

/** The key under which one value of type `T` is published through the `Injector`. */
export class InjectionToken<T> {
  /** Never set: it only ties the token to its value's type. */
  readonly valueType?: T;

  constructor(readonly name: string) {}
}

/** The token of a component context whose value is of type `T`. */
export const contextToken = <T>(name: string) => new InjectionToken<Context<T>>(name);
