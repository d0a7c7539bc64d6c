import { useDeferredValue, useEffect, useState } from 'react';
import { Image, type ImageProps } from '@/platform/image/Image';

const PICTURES_PER_FRAME = 4;
const waiting = new Set<() => void>();
let isScheduled = false;

function schedule() {
  isScheduled = true;
  requestAnimationFrame(() => {
    isScheduled = false;
    for (const ask of [...waiting].slice(0, PICTURES_PER_FRAME)) {
      waiting.delete(ask);
      ask();
    }
    if (waiting.size > 0) schedule();
  });
}

/** Calls `ask` in one of the next frames, unless the function it returns is called before. */
function waitForTurn(ask: () => void) {
  waiting.add(ask);
  if (!isScheduled) schedule();
  return () => {
    waiting.delete(ask);
  };
}

/**
 * A lesser picture of a list's cell. It is asked for once the rest is drawn, so the main pictures load first, and
 * not at all when a fling hands the cell on before that. After a fling many are due, and take turns.
 */
export function DeferredImage({ source, ...props }: Omit<ImageProps, 'source'> & { source: string }) {
  const dueSource = useDeferredValue(source, '');
  const [askedFor, setAskedFor] = useState('');
  useEffect(() => (dueSource ? waitForTurn(() => setAskedFor(dueSource)) : undefined), [dueSource]);
  return <Image {...props} source={askedFor === source ? source : undefined} recyclingKey={source} />;
}
