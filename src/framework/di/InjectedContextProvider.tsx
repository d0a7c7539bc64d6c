/*
 * Looks up a context by its token and supplies `value` to the children through it; if nothing is
 * provided under the token, the children render bare.
 */
import type { Context, ReactNode } from 'react';
import type { InjectionToken } from './InjectionToken';
import { useDependency } from './useDependency';

interface InjectedContextProviderProps<T> {
  token: InjectionToken<Context<T>>;
  value: T;
  children?: ReactNode;
}

export function InjectedContextProvider<T>({ token, value, children }: InjectedContextProviderProps<T>) {
  const Injected = useDependency(token);
  return Injected ? <Injected value={value}>{children}</Injected> : children;
}
