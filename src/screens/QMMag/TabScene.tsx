/*
 * Shows one scene's stories from the store as an animated list. Scrolling moves the shared scrollY
 * natively and reports the raw offset to the parent, while the parent moves the list by passing a
 * new start. The first position comes from contentOffset, later ones from the effect.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  type FlatList as List,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { StoryItem } from '@/commerce/records/engagement';
import { ReadState } from '@/components/ReadState/ReadState';
import { DiscoverGhost } from '@/features/engagement/carousels/composer/DiscoverGhost';
import { NoContent } from '@/features/engagement/NoContent';
import { Block, dataKeyExtractor } from '@/features/engagement/renderer/Block';
import { useStories } from '@/features/engagement/useStories';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { FlatList } from '@/platform/scroll/FlatList';
import { useAppSelectorInView } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';
import type { SceneKey } from './magazineLayout';

/**
 * Created once, outside the component: a new component type on each render would remount the list
 * and lose its position.
 */
const AnimatedList = Animated.createAnimatedComponent(FlatList<StoryItem>);

const renderItem: ListRenderItem<StoryItem> = ({ item }) => <Block block={item} />;

/**
 * useStories is called here and not in TabScene, so the read state is followed only while a list
 * has no items to show.
 */
const Empty = () => (
  <ReadState read={useStories()} ghost={<DiscoverGhost />}>
    {() => <NoContent marginTop={40} />}
  </ReadState>
);

interface TabSceneProps {
  scene: SceneKey;
  /** Set anew each time the scene is chosen. */
  start?: { offset: number };
  scrollY: Animated.Value;
  onOffset: (scene: SceneKey, offset: number) => void;
}

export function TabScene({ scene, start, scrollY, onOffset }: TabSceneProps) {
  // The selector keeps its identity until the scene changes.
  const messages = useAppSelectorInView(useCallback((state: AppState) => getDiscover(state)[scene], [scene]));
  const items = useMemo(() => transformCoreStories(messages), [messages]);
  const list = useRef<List<StoryItem>>(null);
  // Held in state so that the prop never changes after the first render; a later start goes
  // through scrollToOffset alone.
  const [contentOffset] = useState({ x: 0, y: start?.offset ?? 0 });

  // Depends on the start object and not on its number, so choosing a scene again at an equal
  // offset still scrolls.
  useEffect(() => {
    if (start) list.current?.scrollToOffset({ offset: start.offset, animated: false });
  }, [start]);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        // The offset may be negative during an overscroll; syncScrollOffset raises it to 0 when a
        // tab is chosen.
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          onOffset(scene, nativeEvent.contentOffset.y),
      }),
    [scene, scrollY, onOffset],
  );

  // The top padding of 150 equals the header's 95 plus the tab bar's minimum of 55, so the first
  // story starts below both.
  return (
    <AnimatedList
      ref={list}
      testID="magazine-list"
      data={items}
      keyExtractor={dataKeyExtractor}
      renderItem={renderItem}
      ListEmptyComponent={Empty}
      initialNumToRender={3}
      windowSize={5}
      contentOffset={contentOffset}
      onScroll={onScroll}
      scrollEventThrottle={16}
      scrollToOverflowEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

// Even a short list can scroll the logo away.
const styles = StyleSheet.create({ content: { paddingTop: 150, minHeight: SCREEN_HEIGHT } });
