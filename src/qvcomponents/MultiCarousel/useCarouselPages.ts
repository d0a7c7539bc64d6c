/*
 * Derives the current page from scroll offsets and hands back a controller that scrolls the list.
 * The controller sets no page itself: it scrolls, the list's events reach onScroll, and only there
 * does a move become a new page and a report to the caller. The list must therefore receive all of
 * listProps.
 */
import { useMemo, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { os } from '@/platform/device/device';
import { clampPage, type Paging, pageAt, pagesDragged } from './paging';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Move = (options?: { animated?: boolean }) => Promise<void>;

export interface CarouselController {
  goTo: (index: number, options?: { animated?: boolean }) => Promise<void>;
  goToNext: Move;
  goToPrev: Move;
  /** Snaps back to the current page. */
  goToOrigin: Move;
}

export interface SlideChange {
  currentIndex: number;
  nextIndex: number;
}

/** The current page, which follows from the list's scrolling, and the ways to move it. */
export function useCarouselPages(paging: Paging, onSlideChange?: (change: SlideChange) => void) {
  const { pageWidth, pageCount } = paging;
  const list = useRef<ScrollView>(null);
  const dragStart = useRef<number>(undefined);
  // Several scroll events can arrive before the next drawing.
  const reportedPage = useRef(0);
  const [scrolledPage, setScrolledPage] = useState(0);
  const page = clampPage(scrolledPage, pageCount);
  // Setting state while drawing makes React start again at once with the clamped page: on page 4
  // when only 3 pages remain, it becomes page 2. The clamped value clamps to itself, so this ends.
  if (page !== scrolledPage) setScrolledPage(page);

  const controller = useMemo((): CarouselController => {
    const goTo: CarouselController['goTo'] = async (index, options) => {
      list.current?.scrollTo({ x: index * pageWidth, animated: options?.animated ?? true });
    };
    const moveBy =
      (pages: number): Move =>
      (options) =>
        goTo(clampPage(page + pages, pageCount), options);
    return { goTo, goToNext: moveBy(1), goToPrev: moveBy(-1), goToOrigin: moveBy(0) };
  }, [page, pageWidth, pageCount]);

  const onScroll = ({ nativeEvent: { contentOffset, contentSize } }: ScrollEvent) => {
    // Clamped because the page count may have shrunk since the last event.
    const currentIndex = clampPage(reportedPage.current, pageCount);
    const nextIndex = pageAt(contentOffset.x, contentSize.width, paging);
    reportedPage.current = nextIndex;
    if (nextIndex === currentIndex) return;
    onSlideChange?.({ currentIndex, nextIndex });
    setScrolledPage(nextIndex);
  };

  const onScrollBeginDrag = ({ nativeEvent }: ScrollEvent) => {
    dragStart.current = nativeEvent.contentOffset.x;
  };

  const onScrollEndDrag = ({ nativeEvent: { contentOffset, contentSize, velocity } }: ScrollEvent) => {
    if (dragStart.current === undefined || !velocity) return;
    // Counted from where the drag began: past half way, the current page has moved on already.
    const from = pageAt(dragStart.current, contentSize.width, paging);
    // With pages 300 wide, a drag from 300 to 400 released at rest starts on page 1 and moves 100,
    // more than the 80 needed, so the list goes to page 2 at 600.
    void controller.goTo(
      clampPage(from + pagesDragged(contentOffset.x - dragStart.current, velocity.x), pageCount),
    );
  };

  const dragProps = os === 'android' ? { onScrollBeginDrag, onScrollEndDrag } : undefined;
  return { page, controller, listProps: { ref: list, onScroll, ...dragProps } };
}
