import { useContext } from 'react';
import { OwnScreenContext } from './OwnScreenContext';

/**
 * Gives what closes the caller's own screen or modal, wherever it lies by then. Once it has gone nothing else closes, so
 * a flow may call it after any wait.
 */
export const useCloseScreen = () => useContext(OwnScreenContext).close;
