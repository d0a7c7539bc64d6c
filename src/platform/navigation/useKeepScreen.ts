import { createContext, useContext } from 'react';

type KeepScreen = <Result>(flow: Promise<Result>) => Promise<Result>;

export const KeepScreenContext = createContext<KeepScreen>((flow) => flow);

/** Gives what a flow goes through that may bring in the next owner: the caller's own screen then stays as it is. */
export const useKeepScreen = (): KeepScreen => useContext(KeepScreenContext);
