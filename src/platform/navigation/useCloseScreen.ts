import { createContext, useCallback, useContext } from 'react';
import { Navigation } from './Navigation';

/** The key of the screen or modal that the caller stands on. */
export const ScreenKeyContext = createContext<string | undefined>(undefined);

/**
 * Closes the caller's own screen (or modal), wherever it lies by then. Once it has gone nothing else closes, so a flow
 * may call this after any wait.
 */
export function useCloseScreen(): () => Promise<void> {
  const key = useContext(ScreenKeyContext);
  return useCallback(async () => {
    if (key) await Navigation.close(key);
  }, [key]);
}
