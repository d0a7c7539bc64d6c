/*
 * Draws an engagement document in one of three ways: plain views inside a screen that scrolls by
 * itself, a list that grows as the shopper reads, or a list that tells which block is in view.
 * Settings that the component doesn't use itself go on to the provider, from which the blocks read
 * them. In the last layout a block coming into view sets the current category and the background
 * picture; a carousel's note of its slide decides whose picture that is.
 */
import { memo, type ReactElement, useCallback, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { feedImpressionAnalyticsEvent } from '@/analytics/events/engagement';
import type { EngagementJSON, InboxBlock } from '@/commerce/records/engagement';
import { BackButton } from './BackButton';
import { recordsOf, renderBlocks } from './Block';
import { BlockList, type BlockListSettings } from './BlockList';
import type { EngagementSettings } from './EngagementContext';
import { EngagementProvider } from './EngagementProvider';
import { GrowingBlockList } from './GrowingBlockList';

export interface EngagementScreenProps extends EngagementSettings, BlockListSettings {
  json: EngagementJSON | undefined;
  /** Scrolls freely, does not track what is in view, and may end with a footer. */
  isForYou?: boolean;
  renderFooterInfo?: () => ReactElement | null;
  /** The screen scrolls by itself, so the blocks go in plain views. */
  noScrollView?: boolean;
  backButton?: boolean;
  /** The story's id and name, for the blocks that have none of their own. */
  id?: string;
  name?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Travels with the other settings to the provider, which hands it to the action handler instead
   * of the blocks.
   */
  fromOnboarding?: boolean;
}

/** Draws one engagement document. */
export const EngagementComp = memo(function EngagementComp({
  json,
  noScrollView,
  backButton,
  id,
  name,
  containerStyle,
  isForYou,
  isTamselFeed,
  refreshControl,
  isLoading,
  renderInfo,
  renderFooterInfo,
  ...settings
}: EngagementScreenProps) {
  // Keyed on the array alone, so a new document object around the same `private_blocks` keeps the
  // same list.
  const blocks = useMemo(() => recordsOf(json?.private_blocks), [json?.private_blocks]);
  // `noScrollView` wins over `isForYou`: with both set, the blocks go in plain views and neither
  // list is mounted.
  const hasOwnList = !noScrollView && !isForYou;
  // Matches anywhere and in either case, so "Summer Quiz" is passed on whole, while "Summer Looks"
  // gives an empty string.
  const quizName = json?.name && /quiz/i.test(json.name) ? json.name : '';
  const defaults = useMemo(() => ({ quizName, id, name }), [quizName, id, name]);

  const [currentCategory, setCurrentCategory] = useState<string>();
  // Changed in place and never replaced, so noting a slide causes no render. The number is read
  // when the block next comes into view.
  const [shownSlides] = useState(() => new Map<string, number>());
  const setBackgroundIndice = useCallback(
    (blockId: string, index: number) => void shownSlides.set(blockId, index),
    [shownSlides],
  );

  const onBlockVisible = (block: InboxBlock) => {
    // Without an id there is nothing to report or to look up, so the category and background stay
    // as they were.
    if (!block.id) return;
    // The feed only reports the impression. It leaves before the category and the background are
    // touched.
    if (isTamselFeed) return feedImpressionAnalyticsEvent({ id: block.id, name: block.name });

    setCurrentCategory(block.id);
    // `??` lets a noted 0 count: with `backgroundIndice` 2 and a carousel swiped back to its first
    // slide, this takes `items[0]`, not `items[2]`.
    const slide = block.items?.[shownSlides.get(block.id) ?? block.backgroundIndice ?? 0];
    // A `CardCarousel` with a picture of its own keeps it whichever slide shows. Otherwise the
    // slide's picture is used, and if it has none the background is left alone.
    const owner = block.private_type === 'CardCarousel' && block.backgroundImage ? block : slide;
    if (owner?.backgroundImage) settings.setBackgroundImage?.(owner.backgroundImage, owner);
  };

  return (
    <EngagementProvider
      {...settings}
      reportsScroll={hasOwnList || settings.useScrollEventController}
      currentCategory={currentCategory}
      setBackgroundIndice={setBackgroundIndice}
    >
      <View style={[noScrollView ? styles.plain : styles.list, containerStyle, json?.containerStyle]}>
        {noScrollView && renderBlocks(blocks, { defaults })}
        {!noScrollView && isForYou && (
          <GrowingBlockList
            {...{ blocks, defaults, refreshControl, isLoading, renderInfo, renderFooterInfo }}
          />
        )}
        {hasOwnList && (
          <BlockList
            {...{ blocks, defaults, onBlockVisible, isTamselFeed, refreshControl, isLoading, renderInfo }}
          />
        )}
        {noScrollView && blocks.length === 0 && !json?.hideEmpty ? (
          <Text style={[styles.empty, json?.empty?.textStyle]}>
            {json?.empty?.message || 'No content found.'}
          </Text>
        ) : null}
        {backButton ? <BackButton style={json?.backArrow} /> : null}
      </View>
    </EngagementProvider>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  plain: { flexGrow: 1 },
  empty: { padding: 20, textAlign: 'center' },
});
