/*
 * Draws the same sheet in a browser as a dialog, where dismissing it cancels the session, and the
 * resulting "closed" phase is what calls `close`.
 */
import { showDialog } from '@/platform/simulator/dialogs';
import { SystemDialog } from '@/platform/simulator/SystemDialog';
import { PaymentSheet } from './PaymentSheet';
import type { PresentSheet } from './types';
import { whenClosed } from './whenClosed';

export const presentSheet: PresentSheet = (session) =>
  showDialog((close) => {
    void whenClosed(session).then(close);
    return (
      <SystemDialog label="Apple Pay" placement="bottom" onDismiss={session.cancel}>
        <PaymentSheet session={session} />
      </SystemDialog>
    );
  });
