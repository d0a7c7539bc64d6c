import { createContext, useContext } from 'react';

/** Provided by every screen. A part of a screen that hides its own pages provides it again. */
export const InViewContext = createContext(true);

/** False while the caller's screen is covered or on another tab, when its timers and videos should rest. */
export const useIsInView = (): boolean => useContext(InViewContext);
