import { HOME_PATH } from '@/foundation/navigation/homePath';
import { sleep } from '@/foundation/utils/sleep';
import type { VorerozivoroModalProps, VorerozivoroModalResult } from './types';

/** How long a screen under the modal is given to come or go. */
const TRANSITION_MS = 1000;

/** Does the navigating that is the modal's own, and gives what its opener is told. */
export async function leaveQuizModal(
  { navigator, fromStyleQuizScreen, fromFilterModal }: Partial<VorerozivoroModalProps>,
  skipped: boolean,
): Promise<VorerozivoroModalResult> {
  const redirectRoutePath = `/${HOME_PATH}`;

  if (navigator && (fromStyleQuizScreen || skipped)) {
    if (fromStyleQuizScreen) {
      await navigator.pop();
      await sleep(TRANSITION_MS);
    }
    await Promise.all([navigator.open(redirectRoutePath), sleep(TRANSITION_MS)]);
    return {};
  }
  if (fromFilterModal) return {};
  return skipped ? { redirectRoutePath } : { path: redirectRoutePath, redirectRoutePath };
}
