import { useCallback, useRef } from 'react';
import { useSight } from '@/features/engagement/renderer/useSight';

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
  const wasInSight = useRef(false);
  const follow = useCallback(
    (isInSight: boolean) => {
      if (!isInSight) setPaused(true);
      else if (autoPlay && !wasInSight.current) setPaused(false);
      wasInSight.current = isInSight;
    },
    [autoPlay, setPaused],
  );
  const { ref: frame, onLayout: handleContainerLayout } = useSight(follow, isScrollControlled);
  return { frame, handleContainerLayout };
}
