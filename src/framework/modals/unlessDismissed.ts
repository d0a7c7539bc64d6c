import { ModalDismissedError } from './showModal';

/** Leaving an outside service's page with the back key is cancelling, not a failure: it gives no result. */
export async function unlessDismissed<Result>(modal: Promise<Result>): Promise<Result | undefined> {
  try {
    return await modal;
  } catch (error) {
    if (error instanceof ModalDismissedError) return undefined;
    throw error;
  }
}
