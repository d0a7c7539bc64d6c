import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { AuthModalOptions, AuthModalResult } from './types';

/** Gives the opener of the create-account modal. `onResult` is not called when the shopper closes it. */
export function useOpenJoinNowModal(
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) {
  const { showModal } = useModals();

  async function open(openModalDtAction?: DynatraceAction) {
    const { JoinNowFullScreenModal, JoinNowPageSheetModal } = await import('./modals/JoinNowModal');
    const modal = usePageSheet ? JoinNowPageSheetModal : JoinNowFullScreenModal;
    const result = await showModal(modal, { ...options, openModalDtAction });
    if (result) onResult?.(result);
  }

  return (action?: DynatraceAction): void => void open(action).catch(logError);
}
