import { memo, type ReactElement, useCallback, useState } from 'react';
import { type FlatListProps, type ListRenderItem, View, type ViewToken } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useReadsAhead } from '@/platform/accessibility/settings';
import { FlatList } from '@/platform/scroll/FlatList';
import { stopAtNextOffset } from '@/platform/scroll/stopAtNextOffset';
import { useLatest } from '@/platform/utils/useLatest';
import { Block, dataKeyExtractor } from './Block';
import { useScrollReport } from './useScrollReport';

/** All of the block shows or, on a phone too small for that, it fills the list. */
const FULLY_VISIBLE = { viewAreaCoveragePercentThreshold: 99 };

export interface BlockListSettings {
  /** Scrolls freely and does not track what is in view. */
  isForYou?: boolean;
  /** Scrolls freely, and reports the cards that come into view. */
  isTamselFeed?: boolean;
  /** Called by a pull to refresh, which is not offered without it. */
  refreshControl?: () => unknown;
  isLoading?: boolean;
  renderInfo?: () => ReactElement | null;
  renderFooterInfo?: () => ReactElement | null;
  useScrollEventController?: boolean;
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
  const { isForYou, isTamselFeed, useScrollEventController, refreshControl } = settings;
  const report = useScrollReport(useScrollEventController ?? false);
  const readsAhead = useReadsAhead();
  const [hasScrolled, setHasScrolled] = useState(false);
  const onScroll: typeof report = (event) => {
    if (event.nativeEvent.contentOffset.y > 0) setHasScrolled(true);
    report?.(event);
  };

  // By row and not by position, so that a reload or a refinement keeps each height with its block.
  const [heights, setHeights] = useState<ReadonlyMap<string, number>>(new Map());
  const [isEndNear, setIsEndNear] = useState(false);
  const snaps = !isForYou && !isTamselFeed;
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

  const pull = useOneAtATime();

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
      // For You is a dozen cards that read from the shop and grow: what has been drawn stays, and once the shopper scrolls
      // the next card follows when less than a screen is left.
      disableVirtualization={isForYou}
      onEndReachedThreshold={hasScrolled || readsAhead ? 1 : 0}
      onEndReached={() => setIsEndNear(true)}
      ListHeaderComponent={settings.renderInfo?.()}
      ListFooterComponent={isEndNear ? settings.renderFooterInfo?.() : null}
      onRefresh={refreshControl && (() => void pull.runAlone(async () => refreshControl()))}
      // A reload by age leaves the list where it is.
      refreshing={refreshControl && (pull.isRunning || (blocks.length === 0 && Boolean(settings.isLoading)))}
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
