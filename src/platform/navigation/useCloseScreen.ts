import { createContext, useContext } from 'react';

export const CloseScreenContext = createContext<() => Promise<void>>(async () => undefined);

/**
 * Gives what closes the caller's own screen or modal, wherever it lies by then. Once it has gone nothing else closes, so
 * a flow may call it after any wait.
 */
export const useCloseScreen = (): (() => Promise<void>) => useContext(CloseScreenContext);
