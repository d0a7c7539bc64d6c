import { createContext } from 'react';

/** Whether a list's cells draw their lesser parts. Those of the first cells wait until the rest of them is shown. */
export const CellDetailsContext = createContext(true);
