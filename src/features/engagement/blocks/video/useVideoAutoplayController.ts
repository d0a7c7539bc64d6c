import { useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { replaySubject } from '@/foundation/navigation/scrollOffsets';
import { isIos } from '@/foundation/utils/os';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { distinctUntilChanged, map } from '@/platform/utils/rx';

/** A video stops while this much of it is still showing under the top edge. */
const BOTTOM_ALLOWANCE = isIos ? 200 : 150;
const ENTRY_SHARE = 0.3;

/** `top` is the video's distance from the top of the window. */
export function isVideoInView(top: number, height: number, viewportHeight: number): boolean {
  const hasEntered = top < viewportHeight - ENTRY_SHARE * Math.min(viewportHeight, height);
  return hasEntered && top + height > BOTTOM_ALLOWANCE;
}

interface Options {
  isScrollControlled: boolean;
  autoPlay: boolean;
  setPaused: (paused: boolean) => void;
}

/**
 * Stops a video that is scrolled out of view, and starts an automatic one as it comes in. So one that the
 * shopper has stopped stays stopped until it has left the view and come back.
 */
export function useVideoAutoplayController({ isScrollControlled, autoPlay, setPaused }: Options) {
  const frame = useRef<View>(null);
  const wasInView = useRef(false);
  const routePath = useRoutePath() ?? '';
  const viewportHeight = SCREEN_HEIGHT - useBottomBarHeight(true);
  const isWatched = useIsInView() && isScrollControlled;

  // Measured each time, since blocks above it grow as they load.
  const handleContainerLayout = useCallback(() => {
    if (!isWatched) return;
    frame.current?.measureInWindow((_x, top, _width, height) => {
      const isInView = isVideoInView(top, height, viewportHeight);
      if (!isInView) setPaused(true);
      else if (autoPlay && !wasInView.current) setPaused(false);
      wasInView.current = isInView;
    });
  }, [isWatched, autoPlay, viewportHeight, setPaused]);

  useEffect(() => {
    const offsets = replaySubject.pipe(
      map((all) => all.get(routePath)),
      distinctUntilChanged(),
    );
    const subscription = offsets.subscribe(handleContainerLayout);
    return () => subscription.unsubscribe();
  }, [routePath, handleContainerLayout]);

  return { frame, handleContainerLayout };
}
