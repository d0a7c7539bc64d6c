import { type ReactNode, useContext } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { lettering } from '@/screens/Wardrobe/wardrobeLook';
import { WardrobeDetailPageAnimationContext } from './WardrobeDetailPageAnimationContext';

/** The room after the last page, as a share of a page. Scrolling into it leaves the piece. */
export const EXIT_SHARE = 0.3;
/** What the fullest page needs. On a shorter phone the pages shrink to fit. */
const NEEDED_HEIGHT = 600;

export interface Page {
  title: string;
  subtitle?: string;
  component: ReactNode;
}

/** A column of pages as high as the view, each growing and brightening as it comes into place. */
export function Pagination({ pages }: { pages: Page[] }) {
  const scroll = useContext(WardrobeDetailPageAnimationContext);
  if (!scroll) return null;
  const { similarStyleGrowRef, heightOfHorizontalScroll, pageHeight } = scroll;
  const fit = Math.min(1, pageHeight / NEEDED_HEIGHT);

  function motionOf(index: number) {
    const inputRange = [-1, 0, 1].map((step) => heightOfHorizontalScroll + (index + step) * pageHeight);
    const follow = (outputRange: number[]) =>
      similarStyleGrowRef.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return {
      // The first page shows under the piece, to say that there is more.
      opacity: follow([index === 0 ? 1 : 0.1, 1, 0.1]),
      transform: [{ scale: follow([0.8 * fit, fit, 0.8 * fit]) }],
    };
  }

  return (
    <View style={{ paddingBottom: pageHeight * EXIT_SHARE }}>
      {pages.map(({ title, subtitle, component }, index) => (
        <View key={title} role="region" aria-label={title} style={{ height: pageHeight }}>
          <Animated.View style={[styles.page, motionOf(index)]}>
            <View style={styles.titles}>
              <Text role="heading" style={lettering.title}>
                {title}
              </Text>
              {subtitle ? <Text style={lettering.text}>{subtitle}</Text> : null}
            </View>
            {component}
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', left: 0, right: 0, transformOrigin: 'top' },
  titles: { gap: 4, marginHorizontal: 20, marginTop: 15, marginBottom: 20 },
});
