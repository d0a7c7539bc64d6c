import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { followRequest } from '@/foundation/utils/followRequest';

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
  useEffect(() => load && followRequest(load(), setCode, (error) => giveUp(error)), [load]);
  return code;
}
