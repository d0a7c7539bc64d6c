import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { getDeviceBottomBarHeight } from '@/foundation/utils/deviceBarHeights';
import { Navigation } from '@/platform/navigation/Navigation';

const measure = async (fromNavigation: boolean): Promise<number> =>
  fromNavigation ? Navigation.constants().bottomTabsHeight : getDeviceBottomBarHeight();

/** The height of the home indicator's area, or with `fromNavigation` of the tab bar. 0 until it is known. */
export function useBottomBarHeight(fromNavigation = false): number {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    measure(fromNavigation).then(setHeight, logError);
  }, [fromNavigation]);

  return height;
}
