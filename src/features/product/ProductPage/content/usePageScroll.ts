/*
 * Works out scroll positions for a page whose content begins `heroHeight` below the top of the
 * scroll view. The caller attaches `frame` to that scroll view.
 */
import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';

const GAP_ABOVE_OPTIONS = 15;
const GAP_ABOVE_NOTIFY_BOX = 50;

/** Brings parts of the content, which starts below the hero, up to the top bar. */
export function usePageScroll(heroHeight: number) {
  const frame = useRef<ScrollView>(null);
  // Stays 0 until the box is laid out; being a ref, it changes without a redraw.
  const notifyBoxTop = useRef(0);
  const barHeight = useTopBarHeight() + DEFAULT_CUSTOM_TOP_BAR_HEIGHT;

  // With a hero of 600, a bar of 100 and a section at 300, `scrollToSection` goes to 600 + 285 -
  // 100 = 785.
  const reveal = (contentY: number) =>
    frame.current?.scrollTo({ x: 0, y: heroHeight + contentY - barHeight, animated: true });

  return {
    frame,
    barHeight,
    scrollToSection: (contentY: number) => reveal(contentY - GAP_ABOVE_OPTIONS),
    scrollToOptions: () => reveal(-GAP_ABOVE_OPTIONS),
    scrollToNotifyBox: () => reveal(notifyBoxTop.current - GAP_ABOVE_NOTIFY_BOX),
    // `layout.y` is relative to the parent, so the box must be a direct child of the content.
    setNotifyBoxOnLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      notifyBoxTop.current = nativeEvent.layout.y;
    },
  };
}
