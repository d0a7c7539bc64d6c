import type { AuthModalOptions, AuthModalResult } from './types';
import { useOpenAuthModal } from './useOpenAuthModal';

/** Gives the opener of the sign-in modal. `onResult` is not called when the shopper gives up. */
export const useOpenSignInModal = (
  options: AuthModalOptions,
  onResult?: (result: AuthModalResult) => void,
  usePageSheet = false,
) =>
  useOpenAuthModal({
    async load() {
      const { SignInFullScreenModal, SignInPageSheetModal } = await import('./modals/SignInModal');
      return usePageSheet ? SignInPageSheetModal : SignInFullScreenModal;
    },
    options,
    success: { successSignIn: true },
    onSuccess: onResult,
  });
