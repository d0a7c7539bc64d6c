/*
 * Draws a screen-wide modal bar with a title between a back and a close button, either in the
 * layout or floating over the content. `titleMode` decides whether there is a title and which of
 * the two animated styles it gets. The owner drives those styles; the bar keeps no state of its
 * own.
 */
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { AnimatedLimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { BackButton, CloseButton } from './topBarButtons';
import type { TitleMode } from './types';

type AnimatedStyle<Style> = Animated.WithAnimatedValue<StyleProp<Style>>;

export interface FullScreenModalTopBarProps {
  /** Called by both the back button and the close button. */
  closeButtonHandler?: () => unknown;
  /**
   * Enough by itself to show the back button, even with `hideLeftActions` true.
   * `hideLeftActions={false}` does the same; with neither, there is no back button.
   */
  showLeftActions?: boolean;
  hideLeftActions?: boolean;
  hideCloseBtn?: boolean;
  showBottomBorder?: boolean;
  /** Drawn only with a `titleMode`. */
  title?: string;
  titleMode?: TitleMode;
  /** Floats the bar over the content, below the status bar. */
  useOverlayLayout?: boolean;
  /**
   * Applied after the floating layout, so it can replace the transparent background there. The
   * colour set by `showBottomBorder` comes later still and wins.
   */
  animatedHeaderStyles?: AnimatedStyle<ViewStyle>;
  /** The title's style in "reveal" mode. */
  animatedTextStyles?: AnimatedStyle<TextStyle>;
  /**
   * The title's style in "persist" mode.
   */
  animatedPersistTextStyles?: AnimatedStyle<TextStyle>;
}

export function FullScreenModalTopBar({
  closeButtonHandler,
  title,
  titleMode,
  hideLeftActions = true,
  ...props
}: FullScreenModalTopBarProps) {
  // Used only as the floating bar's top padding, but read every time, since a hook must not be
  // called conditionally.
  const topBarHeight = useTopBarHeight();
  const titleStyle = titleMode === 'reveal' ? props.animatedTextStyles : props.animatedPersistTextStyles;

  // `!!title` turns an empty title into `false`, because React Native accepts a bare string only
  // inside a text element.
  return (
    <Animated.View
      style={[
        styles.bar,
        props.useOverlayLayout && [styles.floating, { paddingTop: topBarHeight }],
        props.animatedHeaderStyles,
        props.showBottomBorder && styles.bordered,
      ]}
    >
      <View style={styles.row}>
        {(props.showLeftActions || !hideLeftActions) && (
          <BackButton closeButtonHandler={closeButtonHandler} style={styles.back} />
        )}
        {!!title && titleMode && (
          <AnimatedLimitedText
            role="heading"
            maxFontSizeMultiplier={maxGrowth.bar}
            numberOfLines={1}
            style={[styles.title, titleStyle]}
          >
            {title}
          </AnimatedLimitedText>
        )}
        {!props.hideCloseBtn && <CloseButton closeButtonHandler={closeButtonHandler} style={styles.close} />}
      </View>
    </Animated.View>
  );
}

/**
 * The row is 1 lower than the bar's constant because the border adds that 1 back. The title's
 * margin of 55 clears both buttons, which end at 16 + 30 = 46 and 13 + 30 = 43. It takes no
 * touches itself.
 */
const styles = StyleSheet.create({
  bar: {
    width: SCREEN_WIDTH,
    borderBottomWidth: 1,
    borderBottomColor: palette.fullTransparent,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  floating: { position: 'absolute', top: 0, zIndex: 10, backgroundColor: palette.fullTransparent },
  bordered: { borderBottomColor: palette.separatorPrimary },
  row: { height: DEFAULT_CUSTOM_TOP_BAR_HEIGHT - 1, justifyContent: 'center' },
  title: {
    marginHorizontal: 55,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.base,
    lineHeight: 24,
    letterSpacing: 0.5,
    textAlign: 'center',
    color: palette.textPrimary,
    pointerEvents: 'none',
  },
  // Each icon is 20 from its edge.
  back: { position: 'absolute', left: 16 },
  close: { position: 'absolute', right: 13 },
});
