import { type ReactElement, useRef, useState } from 'react';
import { View } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { useReadsAhead } from '@/platform/accessibility/settings';
import { RefreshControl } from '@/platform/scroll/RefreshControl';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Block, dataKeyExtractor } from './Block';
import type { BlockListSettings } from './BlockList';
import { usePull } from './usePull';

/** A card and, for some shoppers, what is small or has nothing to show. */
const ON_FIRST_SCREEN = 4;

interface GrowingBlockListProps
  extends Pick<BlockListSettings, 'refreshControl' | 'isLoading' | 'renderInfo'> {
  blocks: InboxBlock[];
  defaults: object;
  renderFooterInfo?: () => ReactElement | null;
}

/**
 * A document's top-level blocks where they read from the shop and grow, as on For You. What has been drawn stays. The
 * next block follows when there is room for it and, once the shopper scrolls, when less than a screen is left.
 */
export function GrowingBlockList({
  blocks,
  defaults,
  renderInfo,
  renderFooterInfo,
  ...settings
}: GrowingBlockListProps) {
  const readsAhead = useReadsAhead();
  const pull = usePull(settings, blocks.length === 0);
  const [drawn, setDrawn] = useState(ON_FIRST_SCREEN);
  /** The end is where the last block ends, once that has its place. */
  const view = useRef({ offset: 0, height: 0, end: Infinity });

  function follow(change: Partial<typeof view.current>) {
    const { offset, height, end } = Object.assign(view.current, change);
    if (end - offset - height > (readsAhead || offset > 0 ? height : 0)) return;
    view.current.end = Infinity;
    setDrawn((count) => count + 1);
  }

  return (
    <ScrollView
      testID="engagement-list"
      onLayout={({ nativeEvent }) => follow({ height: nativeEvent.layout.height })}
      onScroll={({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y })}
      scrollEventThrottle={16}
      refreshControl={pull && <RefreshControl {...pull} />}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {renderInfo?.()}
      {blocks.slice(0, drawn).map((block, index) => (
        <Block key={dataKeyExtractor(block, index)} block={block} defaults={defaults} />
      ))}
      {drawn > blocks.length ? (
        renderFooterInfo?.()
      ) : (
        // A new one after each growth, which tells its place even if the last block has nothing to show.
        <View key={drawn} onLayout={({ nativeEvent }) => follow({ end: nativeEvent.layout.y })} />
      )}
    </ScrollView>
  );
}
