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

  return function openJoinNowModal(openModalDtAction?: DynatraceAction): void {
    import('./modals/JoinNowModal')
      .then(({ JoinNowFullScreenModal, JoinNowPageSheetModal }) =>
        showModal(usePageSheet ? JoinNowPageSheetModal : JoinNowFullScreenModal, {
          ...options,
          openModalDtAction,
        }),
      )
      .then(onResult)
      .catch(logError);
  };
}
