/*
 * Wraps blocks in a pressable card frame and adds the click report for cards that come from a
 * feed.
 */
import { memo, type PropsWithChildren, useCallback, useContext } from 'react';
import { feedClickAnalyticsEvent } from '@/analytics/events/engagement';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { storyPath } from '@/foundation/destinations/stories';
import { type CardFields, CardFrame } from './CardFrame';

interface CardProps extends CardFields, PropsWithChildren {
  plainCard?: boolean;
  inbox?: string;
  feedRefinementOption?: string;
  /** Put into the record by the screen that prepared it. */
  handlePressCard?: () => void;
}

export const Card = memo(function Card({ children, ...card }: CardProps) {
  const { id = '', name, handlePressCard } = card;
  const { discoverPath } = useContext(EngagementContext);
  // Either sign is enough: a refinement option or the inbox "feed".
  const isFeedItem = Boolean(card.feedRefinementOption) || card.inbox === 'feed';

  // The frame calls this for a press on the card, and shares it with the buttons inside, so both
  // count as feed clicks. It is memoized because the frame's context value is rebuilt whenever it
  // changes.
  const handleAnalytics = useCallback(() => {
    if (isFeedItem) feedClickAnalyticsEvent(id, name, storyPath(id, discoverPath));
  }, [isFeedItem, id, name, discoverPath]);

  return (
    <CardFrame
      card={card}
      kind="contentCard"
      isPlain={card.plainCard}
      onPress={typeof handlePressCard === 'function' ? handlePressCard : undefined}
      handleAnalytics={handleAnalytics}
    >
      {children}
    </CardFrame>
  );
});
