import { useState } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';

interface PendingAction {
  text: string;
  /** The sheet closes when this resolves. When it rejects, the sheet stays and says so. */
  run: () => Promise<unknown>;
}

/** Drives a `ConfirmCtaModal`: `ask` opens it for an action. */
export function useConfirmation() {
  // The action outlasts the sheet's showing, so that its text stays while the sheet slides away.
  const [pending, setPending] = useState<PendingAction>();
  const [shown, setShown] = useState<PendingAction>();
  const [failed, setFailed] = useState<PendingAction>();

  function ask(action: PendingAction) {
    setPending(action);
    setShown(action);
  }

  async function onConfirmPromise() {
    setFailed(undefined);
    try {
      await shown?.run();
      // The shopper may have closed this sheet and opened another by now.
      setShown((current) => (current === shown ? undefined : current));
    } catch (error) {
      recordFailure(error);
      setFailed(shown);
    }
  }

  const sheet = {
    isVisible: Boolean(shown),
    confirmCtaText: pending?.text,
    hasFailed: failed !== undefined && failed === pending,
    onConfirmPromise,
    onCloseModal: () => setShown(undefined),
  };
  return { ask, sheet };
}
