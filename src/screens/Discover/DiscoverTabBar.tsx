/*
 * Draws the scene titles as a row of tabs that can scroll sideways, with the current one at full
 * opacity. The parent owns the selection: a press reports the scene through `onSelect`, and the
 * new `current` comes back down and starts the fades.
 */
import { useEffect, useRef } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  type ScrollView as Scroller,
  StyleSheet,
} from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { SCENE_KEYS, SCENE_TITLES, type SceneKey } from './scenes';

const DIMMED = 0.5;
const FADE_MS = 800;

interface TitleProps {
  title: string;
  isCurrent: boolean;
  onPress: (event: GestureResponderEvent) => void;
}

function Title({ title, isCurrent, onPress }: TitleProps) {
  // The current title starts dimmed too, so it fades in when the bar first appears.
  const opacity = useAnimatedValue(DIMMED);

  useEffect(() => {
    const fade = timeTo(opacity, isCurrent ? 1 : DIMMED, FADE_MS);
    fade.start();
    // Stops a running fade before the next one starts, and when the title is unmounted.
    return () => fade.stop();
  }, [opacity, isCurrent]);

  return (
    <Pressable role="tab" aria-label={title} aria-selected={isCurrent} onPress={onPress}>
      <Animated.Text style={[styles.title, { opacity }]}>{title}</Animated.Text>
    </Pressable>
  );
}

export function DiscoverTabBar({
  current,
  onSelect,
}: {
  current: SceneKey;
  onSelect: (scene: SceneKey) => void;
}) {
  const bar = useRef<Scroller>(null);

  // The side of the screen that was pressed decides the scroll, since `pageX` is measured on the
  // page and not within the scrolled row. On a screen 400 wide, a press at 120 scrolls to the
  // start and one at 200 or more to the end. Without an event the position counts as 0, which
  // means the start.
  const select = (scene: SceneKey, event?: GestureResponderEvent) => {
    onSelect(scene);
    // The titles are a little wider than a small phone.
    if ((event?.nativeEvent.pageX ?? 0) < SCREEN_WIDTH / 2) bar.current?.scrollTo({ x: 0 });
    else bar.current?.scrollToEnd();
  };

  return (
    <ScrollView
      ref={bar}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.titles}
    >
      {SCENE_KEYS.map((scene) => (
        <Title
          key={scene}
          title={SCENE_TITLES[scene]}
          isCurrent={scene === current}
          onPress={(event) => select(scene, event)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A scroll view grows and shrinks by default. Zero for both keeps the bar at the height of its
 * titles, and leaves the rest to the pager.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, minHeight: 40, marginBottom: 16 },
  titles: { gap: 24, paddingHorizontal: 20 },
  title: fontStyle('large', { color: palette.textButtonLabelPrimary }),
});
