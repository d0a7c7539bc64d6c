import { useRef } from 'react';
import type { LayoutRectangle, ScrollView, ScrollViewProps } from 'react-native';

/** Scrolls a view just far enough to show a part of its content, whose top has the last word. */
export function useRevealScroll(coveredHeight: number) {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const viewHeight = useRef(0);
  const followed = useRef({ y: 0, height: 0, wasScrolledAway: false });

  const reveal = ({ y, height }: LayoutRectangle) => {
    // A part goes on growing for a moment, and must not pull back a shopper who has scrolled away from it.
    const last = followed.current;
    const wasScrolledAway = last.wasScrolledAway && last.y === y && last.height <= height;
    followed.current = { y, height, wasScrolledAway };
    if (wasScrolledAway) return;

    const target = Math.min(y, y + height + coveredHeight - viewHeight.current);
    if (target > offset.current) ref.current?.scrollTo({ y: target, animated: false });
  };

  const handlers = {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => {
      if (nativeEvent.contentOffset.y < offset.current) followed.current.wasScrolledAway = true;
      offset.current = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }) => {
      viewHeight.current = nativeEvent.layout.height;
    },
  } satisfies ScrollViewProps;

  return { reveal, scrollProps: { ref, ...handlers } };
}
