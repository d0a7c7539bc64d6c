import { createContext, useCallback, useContext, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { doNothing } from '@/foundation/utils/noop';

const TOP_MARGIN = 24;

/** Scrolls the checkout to a view: "Place Order" is a screenful away from what it can find wrong. */
export const RevealContext = createContext<(view: View | null) => void>(doNothing);

/** For the screen: the references of its scroll view and of that view's content, and the context's value. */
export function useRevealingScroll() {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  const reveal = useCallback((view: View | null) => {
    if (!content.current) return;
    view?.measureLayout(content.current, (_x, y) => scrollView.current?.scrollTo({ y: y - TOP_MARGIN }));
  }, []);

  return { scrollView, content, reveal };
}

/** A reference for a view, and the function that scrolls to it. */
export function useReveal() {
  const reveal = useContext(RevealContext);
  const view = useRef<View>(null);
  return [view, useCallback(() => reveal(view.current), [reveal])] as const;
}
