import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ProductIndexRefinement } from '@/commerce/records/listing';
import { getCollapseOffset } from '@/features/shell/TopBar/useTitleOpacity';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';
import { ScrollDrivenView } from '@/platform/scroll/ScrollDrivenView';
import { QUICK_FILTERS_HEIGHT, QuickFilters } from '@/screens/ProductIndex/filters/bars/QuickFilters';
import {
  REFINE_BAR_CONTAINER_HEIGHT,
  RefineActionBar,
} from '@/screens/ProductIndex/filters/bars/RefineActionBar';
import { HERO_OVERLAP } from './EngagementHero';

interface HeaderProps {
  quickFilterData?: ProductIndexRefinement;
  deviceTopBarHeight: number;
}

export const getHeaderHeight = (quickFilterData?: ProductIndexRefinement) =>
  REFINE_BAR_CONTAINER_HEIGHT + (quickFilterData ? QUICK_FILTERS_HEIGHT : 0);

function Bars({ quickFilterData }: HeaderProps) {
  return (
    <>
      {quickFilterData ? <QuickFilters filterData={quickFilterData} /> : null}
      <RefineActionBar />
    </>
  );
}

/** The quick filters and the filter button, under the floating top bar. */
export const Header = memo(function Header(props: HeaderProps) {
  return (
    <View style={[styles.header, { paddingTop: props.deviceTopBarHeight + TOP_BAR_HEIGHT }]}>
      <Bars {...props} />
    </View>
  );
});

/**
 * The header of a listing with a hero. It floats over the list, which keeps room for it, and follows the hero up
 * until it meets the top bar. The list's own sticky rows would mount a second copy of the controls.
 */
export function HeaderHero({
  scrollY,
  heroHeight,
  ...props
}: HeaderProps & { scrollY: Animated.Value; heroHeight: number }) {
  const topBarBottom = props.deviceTopBarHeight + TOP_BAR_HEIGHT;
  const travel = Math.max(0, heroHeight - HERO_OVERLAP - topBarBottom);
  const collapseOffset = getCollapseOffset(heroHeight, props.deviceTopBarHeight);

  const translateY = scrollY.interpolate({
    inputRange: [0, travel],
    outputRange: [travel, 0],
    extrapolateRight: 'clamp',
  });
  const opacity = scrollY.interpolate({
    inputRange: [collapseOffset, collapseOffset + 1],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <>
      <Animated.View
        style={[styles.header, styles.floating, styles.backdrop, { height: topBarBottom, opacity }]}
      />
      <ScrollDrivenView
        scrollY={scrollY}
        style={[styles.header, styles.floating, { top: topBarBottom, transform: [{ translateY }] }]}
      >
        <Bars {...props} />
      </ScrollDrivenView>
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: palette.systemBackgroundHeader },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  backdrop: { pointerEvents: 'none' },
});
