import { useContext, useEffect, useState } from 'react';
import { getCoreID } from '@/analytics/hits/getCoreID';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { useReportScreenView } from './useReportScreenView';

/** The number of the slide shown, counted from 1, and its setter, which takes the slide's index. */
export function useCurrentItem(totalItems: number) {
  const [index, setIndex] = useState(0);
  return [Math.max(1, Math.min(index + 1, totalItems)), setIndex] as const;
}

/** The current slide of a carousel that the page's background can follow, and the reports of a move. */
export function useCurrentSlide(id: string | undefined, items: readonly CarouselItem[]) {
  const [currentItem, setIndex] = useCurrentItem(items.length);
  const { currentCategory, setBackgroundIndice, setBackgroundImage } = useContext(EngagementContext);
  const reportScreenView = useReportScreenView();

  // So that the page knows which slide's background to take when the carousel comes into view.
  useEffect(() => {
    if (id) setBackgroundIndice?.(id, currentItem - 1);
  }, [id, currentItem, setBackgroundIndice]);

  function reportView(index: number) {
    const item = items[index];
    if (item) reportScreenView(getCoreID({ ...item, id: item.id ?? '' }), 'carousel item');
  }

  /** Only the carousel in view has a say. */
  function showBackground(index: number) {
    const item = items[index];
    if (id && id === currentCategory && item?.backgroundImage)
      setBackgroundImage?.(item.backgroundImage, item);
  }

  return { currentItem, setIndex, reportView, showBackground };
}
