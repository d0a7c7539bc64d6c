import { useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { replaySubject } from '@/foundation/navigation/scrollOffsets';
import { isIos } from '@/foundation/utils/os';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { distinctUntilChanged, map } from '@/platform/utils/rx';

/** What moves stops while this much of it is still showing under the top edge. */
const BOTTOM_ALLOWANCE = isIos ? 200 : 150;
const ENTRY_SHARE = 0.3;

/** `top` is the distance from the top of the window. */
export function isInSight(top: number, height: number, viewportHeight: number): boolean {
  const hasEntered = top < viewportHeight - ENTRY_SHARE * Math.min(viewportHeight, height);
  return hasEntered && top + height > BOTTOM_ALLOWANCE;
}

/**
 * For what rests while it is scrolled out of sight, on a page that reports its scrolling: tells with each step whether the frame
 * is in sight. `onSight` stays the same.
 */
export function useSight(onSight: (isSeen: boolean) => void, isEnabled: boolean) {
  const frame = useRef<View>(null);
  const routePath = useRoutePath() ?? '';
  const viewportHeight = SCREEN_HEIGHT - useBottomBarHeight(true);
  const isWatched = useIsInView() && isEnabled;

  // Measured each time, since blocks above it grow as they load.
  const look = useCallback(() => {
    if (!isWatched) return;
    frame.current?.measureInWindow((_x, top, _width, height) =>
      onSight(isInSight(top, height, viewportHeight)),
    );
  }, [isWatched, viewportHeight, onSight]);

  useEffect(() => {
    const offsets = replaySubject.pipe(
      map((all) => all.get(routePath)),
      distinctUntilChanged(),
    );
    const subscription = offsets.subscribe(look);
    return () => subscription.unsubscribe();
  }, [routePath, look]);

  return { ref: frame, onLayout: look };
}
