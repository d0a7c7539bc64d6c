/*
 * Hands components their navigator, injected or from the context.
 */
import { type PropsWithChildren, useContext } from 'react';
import { InjectedContextProvider } from '@/framework/di/InjectedContextProvider';
import { useDependency } from '@/framework/di/useDependency';
import { NAVIGATOR_CONTEXT_TOKEN, NAVIGATOR_TOKEN, NavigatorContext } from './tokens';
import type { Navigator } from './types';

export function useNavigator(): Navigator {
  const provided = useContext(NavigatorContext);
  // The injected navigator wins; the context's counts only when injection yields null or
  // undefined. The context is read beforehand because a hook behind `??` would run conditionally.
  return useDependency(NAVIGATOR_TOKEN) ?? provided;
}

export function NavigatorProvider({ value, children }: PropsWithChildren<{ value: Navigator }>) {
  return (
    <InjectedContextProvider token={NAVIGATOR_CONTEXT_TOKEN} value={value}>
      {children}
    </InjectedContextProvider>
  );
}
