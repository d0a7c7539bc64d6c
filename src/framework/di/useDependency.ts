import { type Context, createContext, useContext, useMemo } from 'react';
import type { InjectionToken } from './InjectionToken';
import { Injector } from './Injector';

const EmptyContext = createContext(undefined);

export function useDependency<T>(token: InjectionToken<T>): T | undefined {
  return useMemo(() => Injector.get(token), [token]);
}

/** The current value of the context that is registered under the token, if there is one. */
export function useDependencyContext<T>(token: InjectionToken<Context<T>>): T | undefined {
  const context = useDependency(token) ?? EmptyContext;
  return useContext(context as Context<T | undefined>);
}
