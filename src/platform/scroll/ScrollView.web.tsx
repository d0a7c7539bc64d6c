/*
 * Wraps React Native's scroll view and hands its DOM node to `scrollLikeAPhone` until it unmounts.
 * Handlers are looked up through `latestProps` when they are needed, so a new one counts without
 * the listeners being set up again.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView as BaseScrollView, type ScrollViewProps } from 'react-native';
import { useLatest } from '@/platform/utils/useLatest';
import { scrollLikeAPhone } from './browser/scrollLikeAPhone';
import type { Covers } from './types';

type Props = ScrollViewProps & Covers & { ref?: Ref<BaseScrollView | null> };

export function ScrollView({ ref, ...props }: Props) {
  const view = useRef<BaseScrollView>(null);
  // Keeps the caller's `pagingEnabled`, by which a drag still snaps, although the view drawn below
  // is given false.
  const latestProps = useLatest(props);
  useImperativeHandle<BaseScrollView | null, BaseScrollView | null>(ref, () => view.current, []);

  useLayoutEffect(() => {
    const node: unknown = view.current?.getScrollableNode();
    if (!(node instanceof HTMLElement)) return;
    const { contentOffset } = latestProps.current;
    // Done in a layout effect, before the browser paints, so the start of the content does not
    // flash up first.
    if (contentOffset?.x || contentOffset?.y) node.scroll(contentOffset.x, contentOffset.y);

    const mounted = new AbortController();
    scrollLikeAPhone(node, () => latestProps.current, mounted.signal);
    return () => mounted.abort();
  }, [latestProps]);

  // The browser's own paging would fight the mouse, and its scroll bars take room that a phone's do not.
  return (
    <BaseScrollView
      {...props}
      ref={view}
      pagingEnabled={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
    />
  );
}
