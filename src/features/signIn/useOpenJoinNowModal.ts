import type { AuthModalOptions, AuthModalResult } from './types';
import { useOpenAuthModal } from './useOpenAuthModal';

/** Gives the opener of the create-account modal. `onResult` is not called when the shopper gives up. */
export const useOpenJoinNowModal = (
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) =>
  useOpenAuthModal({
    async load() {
      const { JoinNowFullScreenModal, JoinNowPageSheetModal } = await import('./modals/JoinNowModal');
      return usePageSheet ? JoinNowPageSheetModal : JoinNowFullScreenModal;
    },
    options,
    success: { successCreateAccount: true },
    onSuccess: onResult,
  });
