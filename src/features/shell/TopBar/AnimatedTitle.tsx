/*
 * Draws a top-bar title whose opacity follows the scrolling of a page elsewhere in the tree. Only
 * the page's `path` is passed in: `useTitleOpacity` looks up the offset under it and answers with
 * an animated value, so scrolling fades the title without rendering it again.
 */
import { memo } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useTitleOpacity } from './useTitleOpacity';

interface AnimatedTitleProps {
  title?: string;
  /** The route path whose scroll offset drives the title. */
  path?: string;
  /**
   * A scroll distance, not a size: the offset past the hero is divided by it. Left out, the
   * default of `useTitleOpacity` applies.
   */
  height?: number;
  /**
   * At 0 there is no hero to pass, and the title comes in after the first few points of scrolling.
   */
  heroHeight?: number;
  titleTextStyle?: StyleProp<TextStyle>;
  titleWrapStyle?: StyleProp<ViewStyle>;
}

/** A top-bar title that fades in once its page has scrolled past the hero. */
export const AnimatedTitle = memo(function AnimatedTitle({
  title,
  path,
  height,
  heroHeight = 0,
  titleTextStyle,
  titleWrapStyle,
}: AnimatedTitleProps) {
  // Stays above the early return, since hooks must run in the same order at every render, with a
  // title or without.
  const opacity = useTitleOpacity(path, heroHeight, height);

  if (!title) return null;
  // The animated opacity is last in the list, so `titleTextStyle` cannot override it.
  return (
    <View style={[styles.wrap, titleWrapStyle]}>
      <Animated.Text role="heading" style={[styles.title, titleTextStyle, { opacity }]}>
        {title}
      </Animated.Text>
    </View>
  );
});

const styles = StyleSheet.create({
  wrap: {
    width: '100%',
    maxWidth: 200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    fontFamily,
    fontSize: textSize.label,
    lineHeight: 14,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
    ...getBrandObject<TextStyle>({ vevozadurodu: { flexGrow: 1, flexShrink: 0 }, tamsel: {} }),
  },
});
