import type { Dispatch } from 'redux';
import { setSigningInProgress } from '@/state/global/setters';

const SIGNING_IN_LINGERS_MS = 1200;

/** Keeps the signing-in flag up during the steps, and until the screens behind them have settled. */
export async function whileSigningIn(dispatch: Dispatch, steps: () => Promise<void>): Promise<void> {
  setSigningInProgress(dispatch, true);
  try {
    await steps();
  } finally {
    setTimeout(() => setSigningInProgress(dispatch, false), SIGNING_IN_LINGERS_MS);
  }
}
