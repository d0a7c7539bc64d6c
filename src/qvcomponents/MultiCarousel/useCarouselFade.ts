import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

export interface FadeOptions<Item> {
  /** Decides whether a changed item at the current page fades in: it does when this calls `runAnimation`. */
  itemUpdated?: (
    previousItem: Item | undefined,
    nextItem: Item | undefined,
    currentIndex: number,
    runAnimation: () => void,
  ) => void;
  /** In place of `itemUpdated`: the item fades in when this answers true. */
  itemsAreEqual?: (previousItem: Item | undefined, nextItem: Item | undefined) => boolean;
}

/** The carousel's opacity. It fades only for callers that ask to hear of changed items. */
export function useCarouselFade<Item>(
  data: readonly Item[] | undefined,
  page: number,
  { itemUpdated, itemsAreEqual }: FadeOptions<Item>,
) {
  const [fadesIn] = useState(Boolean(itemUpdated || itemsAreEqual));
  const opacity = useAnimatedValue(fadesIn ? 0 : 1);
  const previousData = useRef(data);

  useEffect(() => {
    if (fadesIn)
      Animated.timing(opacity, {
        toValue: 1,
        easing: Easing.in(Easing.cubic),
        useNativeDriver: true,
      }).start();
    return () => opacity.stopAnimation();
  }, [fadesIn, opacity]);

  const compare = useEffectEvent((before: typeof data, after: typeof data) => {
    const [previous, next] = [before?.[page], after?.[page]];
    if (previous === next) return;
    const runAnimation = () => {
      opacity.setValue(0);
      Animated.timing(opacity, { toValue: 1, useNativeDriver: true }).start();
    };
    if (!itemsAreEqual) itemUpdated?.(previous, next, page, runAnimation);
    else if (itemsAreEqual(previous, next)) runAnimation();
  });

  useEffect(() => {
    compare(previousData.current, data);
    previousData.current = data;
  }, [data]);

  return opacity;
}
