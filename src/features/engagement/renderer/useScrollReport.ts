import { useCallback, useEffect } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { eventEmitter } from '@/foundation/navigation/scrollOffsets';
import { useRoutePath } from '@/framework/navigator/routeHooks';

/** Gives the scroll handler that publishes this screen's offset, which starts at 0. Videos follow it. */
export function useScrollReport(isEnabled = true) {
  const routePath = useRoutePath();
  const path = isEnabled ? routePath : undefined;

  useEffect(() => {
    if (path) eventEmitter.next({ path, offset: 0 });
  }, [path]);

  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (path) eventEmitter.next({ path, offset: nativeEvent.contentOffset.y });
    },
    [path],
  );
}
