/*
 * Looks up a registered component by name, at once or after a promise, and hands back whichever of
 * component or failure there is. While a load is pending both are undefined; `retry` starts the
 * lookup over.
 */
import { useCallback, useEffect, useState } from 'react';
import { type RegisteredComponent, resolveComponent } from '@/platform/navigation/model/registry';

interface Load {
  Component?: RegisteredComponent;
  pending?: Promise<RegisteredComponent>;
  failure?: { error: unknown };
}

function startLoad(name: string): Load {
  const result = resolveComponent(name);
  return result instanceof Promise ? { pending: result } : { Component: result };
}

export function useRegisteredComponent(name: string) {
  const [{ Component, pending, failure }, setLoad] = useState(() => startLoad(name));

  useEffect(() => {
    let isCurrent = true;
    pending?.then(
      (loaded) => isCurrent && setLoad({ Component: loaded }),
      (error: unknown) => isCurrent && setLoad({ failure: { error } }),
    );
    // A promise replaced by a retry, or left behind by an unmount, may still settle; its result
    // must not overwrite newer state.
    return () => {
      isCurrent = false;
    };
  }, [pending]);

  const retry = useCallback(() => setLoad(startLoad(name)), [name]);
  return { Component, failure, retry };
}
