import { useContext } from 'react';
import { OwnScreenContext } from './OwnScreenContext';

/** Gives what a flow goes through that may bring in the next owner: the caller's own screen then stays as it is. */
export const useKeepScreen = () => useContext(OwnScreenContext).keep;
