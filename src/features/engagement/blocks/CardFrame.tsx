/*
 * Gives a card its press handling and shares the same abilities with the blocks inside through
 * CardContext. The card's actions and story decide whether it leads anywhere, and that together
 * with the surrounding slide decides whether it can be pressed. A press reports the touch, runs
 * the callbacks of the specific card, and then opens the story or hands the action on.
 */
import { type ReactNode, useContext, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import type { EngagementAction, EngagementJSON } from '@/commerce/records/engagement';
import { useOpenStory } from '@/features/engagement/actions/useOpenStory';
import {
  CardContext,
  type CardContextValue,
  EngagementContext,
} from '@/features/engagement/renderer/EngagementContext';
import { keys, string } from '@/foundation/i18n/i18n';
import { Touchable } from './Touchable';

export interface CardFields {
  id?: string;
  name?: string;
  actions?: EngagementAction;
  story?: EngagementJSON;
  containerStyle?: ViewStyle;
}

interface CardFrameProps {
  card: CardFields;
  /** Names the card to screen readers and to the performance monitor. */
  kind: 'contentCard' | 'imageContentCard' | 'videoContentCard';
  /** Only the blocks inside can be pressed. */
  isPlain?: boolean;
  onPress?: () => void;
  handleAnalytics?: () => void;
  children: ReactNode;
}

/** Actions without a type do, as editors leave it empty for a story. */
export const asksForStory = (actions?: EngagementAction): boolean =>
  (actions && (actions.type ?? 'story')) === 'story';

/** What all cards share: a press opens the story or runs the action, and the blocks inside can do the same. */
export function CardFrame({ card, kind, isPlain, onPress, handleAnalytics, children }: CardFrameProps) {
  const { id, name, actions, story } = card;
  const { handleAction } = useContext(EngagementContext);
  const { isInSlide } = useContext(CardContext);
  const openStory = useOpenStory();
  const label = string(keys.accessibilityLabels[kind]);
  // A story alone is not enough, as the card's actions have to ask for it. With a story, empty
  // actions {} count as asking, while absent actions do not.
  const leadsSomewhere = Boolean(actions?.type || (story && asksForStory(actions)));
  // Outside a slide, a card that leads nowhere still takes presses, so its callbacks and reports
  // run. Inside a slide it stays unpressable, which leaves the press to the slide.
  const isPressable = !isPlain && (leadsSomewhere || !isInSlide);

  // Memoized because a new object here would render each block that reads the context again.
  const context = useMemo<CardContextValue>(
    () => ({
      isCard: true,
      isInSlide,
      isPressable,
      story,
      cardActions: actions,
      // A story with html opens as a web page; any other is handed over as it is, so the story
      // screen gets its content along with the id.
      handleStoryAction: (json) =>
        json.html
          ? handleAction({ type: 'blog-url', value: json.html.link })
          : void openStory(id, { json, name }),
      handleAnalytics,
    }),
    [id, name, isInSlide, isPressable, story, actions, openStory, handleAction, handleAnalytics],
  );

  // The callbacks run before anything opens. A story that is asked for goes ahead of the action,
  // so a card with both opens only one of them.
  const onCardPress = () => {
    reportTouch(name ? string(keys.dtCustomActions[kind], { name }) : label);
    onPress?.();
    handleAnalytics?.();
    if (story && asksForStory(actions)) context.handleStoryAction?.(story);
    else if (actions?.type) handleAction(actions);
  };

  return (
    <CardContext value={context}>
      <Touchable
        onPress={isPressable ? onCardPress : undefined}
        label={label}
        hint={name}
        activeOpacity={0.9}
        style={card.containerStyle}
      >
        {children}
      </Touchable>
    </CardContext>
  );
}
