/*
 * Lays out the wardrobe: filters on top, then one scroll view with the pieces and the sections
 * under them. The measured heights of the page and of the block of pieces go to useMainScroll,
 * which supplies the scroll view's props, and through a context to the detail pages. The selection
 * comes from the parent and is cleared here by a filter change or by scrolling past the end.
 */
import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { DetailPageBelowScroll } from './detail/DetailPageBelowScroll';
import { WardrobeDetailPageAnimationContext } from './detail/WardrobeDetailPageAnimationContext';
import { Filters } from './Filters';
import { SomethingMissing } from './landing/SomethingMissing';
import { WardrobeScroll } from './landing/WardrobeScroll';
import { YourDreamWardrobeCarousel } from './landing/YourDreamWardrobeCarousel';
import { Rising } from './Rising';
import { useMainScroll } from './useMainScroll';
import type { useSelectedItem, useWardrobeItems } from './useWardrobe';
import { TRANSITION_DISTANCE, TRANSITION_MS } from './wardrobeLook';

/**
 * Made once at module level: a component type created during a render would be new each time and
 * remount the whole scroll.
 */
const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

type Props = ReturnType<typeof useWardrobeItems> & ReturnType<typeof useSelectedItem>;

/** The sections under the pieces. They wait for the pieces to settle, and for a chosen one's suggestions. */
function BelowTheScroll({ selectedItem, wardrobeItems, hasFailed }: Props) {
  // Without pieces the sections get extra room above them. The carousel is told there are items
  // after a failed load too, so a failure is not presented as an empty wardrobe.
  const hasItems = wardrobeItems.length > 0;
  return (
    <Rising
      key={selectedItem?.id}
      delay={2 * TRANSITION_MS}
      duration={TRANSITION_MS}
      distance={TRANSITION_DISTANCE}
      style={!hasItems && styles.underNotice}
    >
      {selectedItem ? (
        <DetailPageBelowScroll selectedItem={selectedItem} />
      ) : (
        <>
          <YourDreamWardrobeCarousel hasItems={hasItems || hasFailed} />
          <SomethingMissing />
        </>
      )}
    </Rising>
  );
}

/** One scroll for both states: it runs freely on the landing page, and page by page under a chosen piece. */
export function MainPage(props: Props) {
  const { selectedItem } = props;
  // Zero until the first layout reports the real height, so code that uses it must cope with 0.
  const [heightOfHorizontalScroll, setBlockHeight] = useState(0);
  const [pageHeight, setPageHeight] = useState(SCREEN_HEIGHT);
  const { similarStyleGrowRef, scrollProps } = useMainScroll({
    selectedItem,
    heightOfHorizontalScroll,
    pageHeight,
    onPastTheEnd: props.clearSelection,
  });
  // Kept the same object until a measure changes, so that unrelated renders of this page do not
  // re-render the context's consumers.
  const geometry = useMemo(
    () => ({ similarStyleGrowRef, heightOfHorizontalScroll, pageHeight }),
    [similarStyleGrowRef, heightOfHorizontalScroll, pageHeight],
  );

  return (
    <Rising duration={1000} distance={98} style={styles.fill}>
      <Filters
        {...props}
        shouldShow={!selectedItem}
        setSelectedFilter={(label) => {
          // This handler comes after the spread props and so replaces the plain setter. It clears
          // the selection first, so a chosen piece does not outlive the filter it was chosen
          // under.
          props.clearSelection();
          props.setSelectedFilter(label);
        }}
      />
      <AnimatedScrollView
        {...scrollProps}
        testID="wardrobe-scroll"
        // A browser reports a hidden screen as having no height.
        onLayout={({ nativeEvent }) => setPageHeight(nativeEvent.layout.height || pageHeight)}
        style={styles.fill}
      >
        <View onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height)}>
          <WardrobeScroll {...props} />
        </View>
        <WardrobeDetailPageAnimationContext value={geometry}>
          <BelowTheScroll {...props} />
        </WardrobeDetailPageAnimationContext>
      </AnimatedScrollView>
    </Rising>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, underNotice: { marginTop: 40 } });
