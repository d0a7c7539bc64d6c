import { useContext, useRef, useState } from 'react';
import type { ComponentNode } from '@/platform/navigation/model/tree';
import { Navigation } from '@/platform/navigation/Navigation';
import type { OwnScreen } from '@/platform/navigation/OwnScreenContext';
import { OwnerContext } from './appearance';

/** A screen lives as long as its owner, unless it has brought in the next one itself. */
export function useLife({ key, id, options }: ComponentNode) {
  const owner = useContext(OwnerContext);
  const flows = useRef(0);
  const [lived, setLived] = useState({ owner, life: 0 });
  if (lived.owner !== owner) setLived({ owner, life: flows.current > 0 ? lived.life : lived.life + 1 });

  const [ownScreen] = useState<OwnScreen>(() => {
    const count = (change: 1 | -1) => {
      flows.current += change;
      // A sheet that the flow closes while a finger drags it would stay on an iPhone as a picture that answers to nothing.
      if (options.modalPresentationStyle === 'pageSheet')
        Navigation.mergeOptions(id, { modal: { isHeld: flows.current > 0 } });
    };
    return {
      close: () => Navigation.close(key),
      keep(flow) {
        count(1);
        return flow.finally(() => count(-1));
      },
    };
  });
  return { life: lived.life, ownScreen };
}
