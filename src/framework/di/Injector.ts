import type { InjectionToken } from './InjectionToken';

const values = new Map<InjectionToken<unknown>, unknown>();

function get<T>(token: InjectionToken<T>): T | undefined {
  return values.get(token) as T | undefined;
}

/** The process-wide registry through which code outside screens reaches the store and the navigator. */
export const Injector = {
  provide<T>({ provide, useValue }: { provide: InjectionToken<T>; useValue: T }): void {
    values.set(provide, useValue);
  },

  get,

  require<T>(token: InjectionToken<T>): NonNullable<T> {
    const value = get(token);
    if (value === undefined || value === null) throw new Error(`Nothing is provided for ${token.name}`);
    return value;
  },
};
