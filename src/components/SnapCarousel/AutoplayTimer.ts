import { useEffect } from 'react';
import { useMayMoveOn } from '@/platform/accessibility/useMayMoveOn';
import type { Autoplay } from './types';

interface Props extends Omit<Autoplay, 'autoplay'> {
  snapToNext: () => void;
}

/**
 * Calls `snapToNext` at every interval, the first of which begins after the delay. It is a component, so that a
 * screen's going out of view redraws this and not the slides.
 */
export function AutoplayTimer({ autoplayDelay = 1000, autoplayInterval = 3000, snapToNext }: Props) {
  const isPlaying = useMayMoveOn() && autoplayInterval > 0;

  useEffect(() => {
    if (!isPlaying) return;
    const play = () => {
      timer = setTimeout(play, autoplayInterval);
      snapToNext();
    };
    let timer = setTimeout(play, (autoplayDelay || 0) + autoplayInterval);
    return () => clearTimeout(timer);
  }, [isPlaying, autoplayDelay, autoplayInterval, snapToNext]);

  return null;
}
