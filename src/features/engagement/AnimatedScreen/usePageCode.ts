/*
 * Returns code that is already loaded on the first render, and otherwise loads it in an effect and
 * renders again.
 */
import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import type { OverlayPage } from './pages';

/** The code of the overlay's page, which is fetched while the picture flies. */
export function usePageCode<Code>(
  page: OverlayPage<Code> | undefined,
  onFailure: () => void,
): Code | undefined {
  const [code, setCode] = useState(page?.code);
  const giveUp = useEffectEvent((error: unknown) => {
    logError(error);
    onFailure();
  });
  useEffect(() => {
    if (!page || code) return;
    // Cleared on unmount, so a late result neither sets state nor closes an overlay that has
    // already gone.
    let isOpen = true;
    page
      .load()
      .then((loaded) => isOpen && setCode(loaded))
      .catch((error) => isOpen && giveUp(error));
    return () => {
      isOpen = false;
    };
  }, [page, code]);
  return code;
}
