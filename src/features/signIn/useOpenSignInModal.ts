import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { AuthModalOptions, AuthModalResult } from './types';

/**
 * Gives the opener of the sign-in modal. `onResult` is not called when the shopper closes it.
 * The opener settles with the modal, so that a button refuses the second tap of a double one.
 */
export function useOpenSignInModal(
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) {
  const { showModal } = useModals();

  return async function openSignInModal(openModalDtAction?: DynatraceAction): Promise<void> {
    try {
      const { SignInFullScreenModal, SignInPageSheetModal } = await import('./modals/SignInModal');
      const modal = usePageSheet ? SignInPageSheetModal : SignInFullScreenModal;
      onResult?.(await showModal(modal, { ...options, openModalDtAction }));
    } catch (error) {
      logError(error);
    }
  };
}
