import { useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { useLatest } from '@/platform/utils/useLatest';

/** Long enough for the screen to have slid in. */
const HINT_DELAY_MS = 600;

/** Gives the item id of the line that shows how to swipe: the first line ever seen on this device. */
export function useSwipeHint(firstItemId: string | undefined): string | undefined {
  const [hintItemId, setHintItemId] = useState<string>();
  const first = useLatest(firstItemId);

  async function hintOnce() {
    if (await getStorageValue(AsyncStorageKeys.HideFirstSwipeAnimation)) return;
    setHintItemId(first.current);
    await setStorageValue(AsyncStorageKeys.HideFirstSwipeAnimation, true);
  }
  useWhileInView(!hintItemId, () => {
    const timer = setTimeout(() => hintOnce().catch(logError), HINT_DELAY_MS);
    return () => clearTimeout(timer);
  });

  return hintItemId;
}
