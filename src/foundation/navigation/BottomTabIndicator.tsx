/*
 * Draws the bar and moves its slider as the selected tab changes. The tab's index is eased into an
 * animated position, which is then scaled by the width of one tab; that width follows from the
 * measured bar.
 */
import { memo, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { TAB_INDICATOR_ANIM_DELAY, tabs } from '@/foundation/navigation/tabs';
import { palette } from '@/foundation/theme/palette';
import { useIsWithoutBottomTabs, useSelectedTabIndex } from '@/platform/navigation/hooks';

interface BottomTabIndicatorProps {
  componentId?: string;
}

/** The thin bar along a screen's bottom edge, whose slider marks the selected tab. */
export const BottomTabIndicator = memo(function BottomTabIndicator({ componentId }: BottomTabIndicatorProps) {
  const selectedTab = useSelectedTabIndex();
  const withoutTabs = useIsWithoutBottomTabs(componentId);
  // The screen's width serves until the first layout, rounded like the measurement so that an
  // equal width causes no second drawing.
  const [barWidth, setBarWidth] = useState(Math.round(SCREEN_WIDTH));
  const position = useEasedValue(selectedTab, { duration: TAB_INDICATOR_ANIM_DELAY, easing: Easing.ease });

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (withoutTabs) return null;

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Whole, as a phone measures with another precision, and would draw every screen again.
    const measured = Math.round(layout.width);
    if (measured !== barWidth) setBarWidth(measured);
  }

  const width = barWidth / tabs.length;
  // The range goes on past 1, so one step describes all tabs: with a width of 80, index 3 lies at
  // 240.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <View testID="bottom-tab-indicator" style={styles.bar} onLayout={measure}>
      <Animated.View style={[styles.slider, { width, transform: [{ translateX }] }]} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 2,
    zIndex: 10,
    backgroundColor: palette.dividerPrimary,
  },
  slider: { height: 2, backgroundColor: palette.buttonPrimary },
});
