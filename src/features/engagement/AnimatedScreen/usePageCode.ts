import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/foundation/errors/logError';

/** The code of the overlay's page, which is fetched while the picture flies. */
export function usePageCode<Code>(
  load: (() => Promise<Code>) | undefined,
  onFailure: () => void,
): Code | undefined {
  const [code, setCode] = useState<Code>();
  const giveUp = useEffectEvent((error: unknown) => {
    logError(error);
    onFailure();
  });
  useEffect(() => {
    let isOpen = true;
    load?.()
      .then((loaded) => isOpen && setCode(loaded))
      .catch((error) => isOpen && giveUp(error));
    return () => {
      isOpen = false;
    };
  }, [load]);
  return code;
}
