import { pendingAction } from '@/foundation/pending/pendingAction';

const showChangeAppIconModal = async () => pendingAction('appIcons')();

/** Gives a function that shows the icon chooser, and settles when that has closed. */
export const useChangeAppIconModal = (): (() => Promise<unknown>) => showChangeAppIconModal;
