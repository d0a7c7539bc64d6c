import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { getDeviceTopBarHeight } from '@/foundation/utils/deviceBarHeights';
import { PortableStateContainer } from '@/foundation/utils/PortableStateContainer';

const lastKnownHeight = new PortableStateContainer(0);

/** The height of the status bar area above a floating top bar. */
export function useTopBarHeight(): number {
  const [height, setHeight] = useState(lastKnownHeight.value);

  useEffect(() => {
    getDeviceTopBarHeight().then((measured) => {
      lastKnownHeight.value = measured;
      if (measured !== height) setHeight(measured);
    }, logError);
  }, [height]);

  return height;
}
