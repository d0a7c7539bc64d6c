import { createContext } from 'react';

/** The component id of the caller's own screen. */
export const ScreenIdContext = createContext('');
