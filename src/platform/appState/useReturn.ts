import { useEffect, useEffectEvent } from 'react';
import { appState } from './appState';

/** Calls back whenever the shopper, having left the app, is there again. */
export function useReturn(onReturn: () => void): void {
  const follow = useEffectEvent(onReturn);

  useEffect(() => {
    let hasLeft = appState.current() === 'background';
    return appState.onChange((status) => {
      if (status === 'active' && hasLeft) follow();
      if (status !== 'inactive') hasLeft = status === 'background';
    });
  }, []);
}
