import { logError } from '@/foundation/errors/logError';
import type { ModalDefinition } from '@/framework/modals/makeModal';
import { useModals } from '@/framework/modals/useModals';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { useAppStore } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import type { AuthModalOptions, AuthModalResult } from './types';

interface AuthModal {
  load: () => Promise<ModalDefinition<AuthModalResult, AuthModalOptions>>;
  options: AuthModalOptions;
  success: AuthModalResult;
  onSuccess?: (result: AuthModalResult) => void;
}

/** Gives the opener of a modal that signs somebody in. One that is closed sooner has still succeeded if it did so. */
export function useOpenAuthModal({ load, options, success, onSuccess }: AuthModal) {
  const { showModal } = useModals();
  const { getState } = useAppStore();

  async function open(openModalDtAction?: DynatraceAction) {
    const result = await showModal(load(), { ...options, openModalDtAction });
    if (result || getIsLoggedIn(getState())) onSuccess?.(success);
  }

  return (action?: DynatraceAction): void => void open(action).catch(logError);
}
