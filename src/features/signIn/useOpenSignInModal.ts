import { logError } from '@/foundation/errors/logError';
import { useModals } from '@/framework/modals/useModals';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { AuthModalOptions, AuthModalResult } from './types';

/** Gives the opener of the sign-in modal. `onResult` is not called when the shopper closes it. */
export function useOpenSignInModal(
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) {
  const { showModal } = useModals();

  return function openSignInModal(openModalDtAction?: DynatraceAction): void {
    import('./modals/SignInModal')
      .then(({ SignInFullScreenModal, SignInPageSheetModal }) =>
        showModal(usePageSheet ? SignInPageSheetModal : SignInFullScreenModal, {
          ...options,
          openModalDtAction,
        }),
      )
      .then(onResult)
      .catch(logError);
  };
}
