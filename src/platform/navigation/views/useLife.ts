import { useContext, useRef, useState } from 'react';
import { Navigation } from '@/platform/navigation/Navigation';
import type { OwnScreen } from '@/platform/navigation/OwnScreenContext';
import { OwnerContext } from './appearance';

/** A screen lives as long as its owner, unless it has brought in the next one itself. */
export function useLife(key: string) {
  const owner = useContext(OwnerContext);
  const flows = useRef(0);
  const [lived, setLived] = useState({ owner, life: 0 });
  if (lived.owner !== owner) setLived({ owner, life: flows.current > 0 ? lived.life : lived.life + 1 });

  const [ownScreen] = useState<OwnScreen>(() => ({
    close: () => Navigation.close(key),
    keep(flow) {
      flows.current += 1;
      return flow.finally(() => {
        flows.current -= 1;
      });
    },
  }));
  return { life: lived.life, ownScreen };
}
