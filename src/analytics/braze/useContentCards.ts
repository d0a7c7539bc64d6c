import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Braze } from '@/platform/vendors/braze/braze';
import { BrazeHelper, type InboxContentCard } from './BrazeHelper';

/** The SDK may not have its cards yet when the screen is first drawn. */
const SECOND_LOOK_DELAY = 1500;

const queryKey = ['contentCards'];

/** The inbox's cards, read again when the screen comes into view, and as the SDK tells of new ones. */
export function useContentCards() {
  const isInView = useIsInView();
  const client = useQueryClient();
  const { data, refetch } = useQuery({
    queryKey,
    queryFn: () => BrazeHelper.getContentCards(undefined, client.getQueryData<InboxContentCard[]>(queryKey)),
  });

  useEffect(() => {
    const readAgain = () => void refetch();
    if (isInView) readAgain();
    const timer = setTimeout(readAgain, SECOND_LOOK_DELAY);
    return () => clearTimeout(timer);
  }, [isInView, refetch]);

  // The update has the cards with it. To ask for them could bring on the next one.
  useEffect(
    () =>
      Braze.onContentCardsUpdated(async ({ cards = [] }) => {
        client.setQueryData(queryKey, await BrazeHelper.getContentCards(cards));
      }),
    [client],
  );

  return data;
}
