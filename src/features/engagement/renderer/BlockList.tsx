import { memo, type ReactElement, useCallback, useState } from 'react';
import { type FlatListProps, type ListRenderItem, View, type ViewToken } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { FlatList } from '@/platform/scroll/FlatList';
import { stopAtNextOffset } from '@/platform/scroll/stopAtNextOffset';
import { useLatest } from '@/platform/utils/useLatest';
import { Block, dataKeyExtractor } from './Block';
import { usePull } from './usePull';
import { useScrollReport } from './useScrollReport';

/** All of the block shows or, on a phone too small for that, it fills the list. */
const FULLY_VISIBLE = { viewAreaCoveragePercentThreshold: 99 };

export interface BlockListSettings {
  /** Scrolls freely, and reports the cards that come into view. */
  isTamselFeed?: boolean;
  /** Called by a pull to refresh, which is not offered without it. */
  refreshControl?: () => unknown;
  isLoading?: boolean;
  renderInfo?: () => ReactElement | null;
}

interface BlockListProps extends BlockListSettings {
  blocks: InboxBlock[];
  defaults: object;
  onBlockVisible: (block: InboxBlock) => void;
}

interface RowProps {
  block: InboxBlock;
  defaults: object;
  onHeight?: (rowKey: string, height: number) => void;
  rowKey: string;
}

const Row = memo(function Row({ block, defaults, rowKey, onHeight }: RowProps) {
  const content = <Block block={block} defaults={defaults} />;
  if (!onHeight) return content;
  return <View onLayout={({ nativeEvent }) => onHeight(rowKey, nativeEvent.layout.height)}>{content}</View>;
});

/** Comes to rest at the top of a block, one block for each swipe. */
function snapping(heights: number[]): Partial<FlatListProps<InboxBlock>> {
  const snapToOffsets = [0];
  for (const height of heights) snapToOffsets.push((snapToOffsets.at(-1) ?? 0) + height);
  return { snapToOffsets, snapToAlignment: 'start', ...stopAtNextOffset('fast') };
}

/** A document's top-level blocks as a list, of which only those near the view are mounted. */
export function BlockList({ blocks, defaults, onBlockVisible, ...settings }: BlockListProps) {
  const { isTamselFeed } = settings;
  const onScroll = useScrollReport();

  // By row and not by position, so that a reload or a refinement keeps each height with its block.
  const [heights, setHeights] = useState<ReadonlyMap<string, number>>(new Map());
  const snaps = !isTamselFeed;
  const rowHeights = blocks.flatMap((block, index) => heights.get(dataKeyExtractor(block, index)) ?? []);

  const onHeight = useCallback((rowKey: string, height: number) => {
    setHeights((known) => (known.get(rowKey) === height ? known : new Map(known).set(rowKey, height)));
  }, []);

  const renderItem: ListRenderItem<InboxBlock> = useCallback(
    ({ item, index }) => (
      <Row
        block={item}
        defaults={defaults}
        rowKey={dataKeyExtractor(item, index)}
        onHeight={snaps ? onHeight : undefined}
      />
    ),
    [defaults, snaps, onHeight],
  );

  // A list takes no second handler.
  const latestOnBlockVisible = useLatest(onBlockVisible);
  const onViewableItemsChanged = useCallback(
    ({ changed }: { changed: ViewToken<InboxBlock>[] }) => {
      const shown = changed.find(({ isViewable }) => isViewable);
      if (shown) latestOnBlockVisible.current(shown.item);
    },
    [latestOnBlockVisible],
  );

  return (
    <FlatList
      testID="engagement-list"
      data={blocks}
      keyExtractor={dataKeyExtractor}
      renderItem={renderItem}
      initialNumToRender={2}
      // A block is about a screenful, and drawing several at once holds up the scrolling.
      maxToRenderPerBatch={1}
      windowSize={5}
      ListHeaderComponent={settings.renderInfo?.()}
      {...usePull(settings, blocks.length === 0)}
      viewabilityConfig={FULLY_VISIBLE}
      onViewableItemsChanged={onViewableItemsChanged}
      onScroll={onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...(snaps && snapping(rowHeights))}
    />
  );
}
