import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { AuthModalOptions, AuthModalResult } from './types';

/**
 * Gives the opener of the create-account modal. `onResult` is not called when the shopper closes it.
 * The opener settles with the modal, so that a button refuses the second tap of a double one.
 */
export function useOpenJoinNowModal(
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) {
  const { showModal } = useModals();

  return async function openJoinNowModal(openModalDtAction?: DynatraceAction): Promise<void> {
    try {
      const { JoinNowFullScreenModal, JoinNowPageSheetModal } = await import('./modals/JoinNowModal');
      const modal = usePageSheet ? JoinNowPageSheetModal : JoinNowFullScreenModal;
      onResult?.(await showModal(modal, { ...options, openModalDtAction }));
    } catch (error) {
      logError(error);
    }
  };
}
