import type { Navigator } from './types';

function refuse(): never {
  throw new Error('There is no navigator here: the router has not been registered');
}

/** The navigator of a component that is drawn outside the app. */
export const dummyHistory: Navigator = {
  location: { pathname: '', search: '', hash: '', state: {} },
  stacks: [],
  listen: refuse,
  observeLoading: refuse,
  open: refuse,
  openOver: refuse,
  openWhenReady: refuse,
  pop: refuse,
  push: refuse,
  registerResolver: refuse,
};
