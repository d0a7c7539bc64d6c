import { createContext } from 'react';

export interface OwnScreen {
  close: () => Promise<void>;
  keep: <Result>(flow: Promise<Result>) => Promise<Result>;
}

/** What the caller's own screen or modal can be asked for, wherever it lies. */
export const OwnScreenContext = createContext<OwnScreen>({
  close: async () => undefined,
  keep: (flow) => flow,
});
