import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Braze } from '@/platform/vendors/braze/braze';
import { BrazeHelper } from './BrazeHelper';

/** The SDK may not have its cards yet when the screen is first drawn. */
const SECOND_LOOK_DELAY = 1500;

/** The inbox's cards, read again when the screen comes into view and when the SDK has new ones. */
export function useContentCards() {
  const isInView = useIsInView();
  const { data, refetch } = useQuery({
    queryKey: ['contentCards'],
    queryFn: () => BrazeHelper.getContentCards(),
  });

  useEffect(() => {
    const readAgain = () => void refetch();
    if (isInView) readAgain();
    const timer = setTimeout(readAgain, SECOND_LOOK_DELAY);
    const unsubscribe = Braze.onContentCardsUpdated(readAgain);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [isInView, refetch]);

  return data;
}
