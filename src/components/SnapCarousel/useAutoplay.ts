/*
 * Moves a carousel on with a chain of timeouts, which is cleared and begun afresh, delay included,
 * when playing resumes or a timing or `snapToNext` changes.
 */
import { useEffect } from 'react';
import { useIsInView } from '@/platform/navigation/InViewContext';
import type { Autoplay } from './types';

/** Calls `snapToNext` at every interval, the first of which begins after the delay. */
export function useAutoplay(
  { autoplay, autoplayDelay = 1000, autoplayInterval = 3000 }: Autoplay,
  canMove: boolean,
  snapToNext: () => void,
): void {
  const isPlaying = useIsInView() && canMove && autoplay && autoplayInterval > 0;

  useEffect(() => {
    if (!isPlaying) return;
    const play = () => {
      // Set before the move, so that a cleanup which `snapToNext` brings about clears this timeout
      // too.
      timer = setTimeout(play, autoplayInterval);
      snapToNext();
    };
    // With the defaults the first move comes after 1000 + 3000 = 4000 ms.
    let timer = setTimeout(play, (autoplayDelay || 0) + autoplayInterval);
    return () => clearTimeout(timer);
  }, [isPlaying, autoplayDelay, autoplayInterval, snapToNext]);
}
