/*
 * Draws a bar of fixed height that holds an optional back button, a centred title and a close
 * button. The buttons are placed absolutely, so the title keeps its place whichever of them is
 * shown. Both run the same handler. The caller's styles come after the built-in ones and override
 * them, with the animated ones last.
 */
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { AnimatedLimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { BackButton, CloseButton } from './topBarButtons';
import type { TitleMode } from './types';

// The room between each button's edge and its icon.
const BACK_INSET = 4;
/**
 * Half of what the button's width of 30 leaves beside an icon of 16: (30 - 16) / 2 = 7. The back
 * icon is 22 wide, which gives 4. Both insets must follow any change of these sizes in
 * `topBarButtons`.
 */
const CLOSE_INSET = 7;

export interface CustomModalTopBarProps {
  /** Called by both the back button and the close button. */
  closeButtonHandler?: () => unknown;
  /**
   * True by default: the back button has to be asked for with `false`, while the close button
   * shows unless it is hidden.
   */
  hideLeftActions?: boolean;
  hideRightActions?: boolean;
  /**
   * Also places the two buttons, as absolute children ignore the row's padding. The default of 20
   * puts the back button at 16 and the close button at 13, with both icons 20 from the edge.
   */
  paddingHorizontal?: number;
  /**
   * Changes only the colour. The border is 1 wide either way, so switching it does not move the
   * content.
   */
  showBottomBorder?: boolean;
  /** Drawn only with a `titleMode`. */
  title?: string;
  titleMode?: TitleMode;
  containerStyles?: StyleProp<ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  animatedStyles?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** The title's style in "reveal" mode. */
  animatedTextStyles?: Animated.WithAnimatedValue<StyleProp<TextStyle>>;
}

/** The top bar of the payment and sign-in modals. */
export function CustomModalTopBar({
  closeButtonHandler,
  hideLeftActions = true,
  paddingHorizontal = 20,
  title,
  titleMode,
  ...props
}: CustomModalTopBarProps) {
  return (
    <Animated.View
      style={[
        styles.bar,
        props.showBottomBorder && styles.bordered,
        props.containerStyles,
        props.animatedStyles,
      ]}
    >
      <View style={[styles.row, { paddingHorizontal }, props.contentStyles]}>
        {hideLeftActions ? null : (
          <BackButton
            closeButtonHandler={closeButtonHandler}
            style={[styles.button, { left: paddingHorizontal - BACK_INSET }]}
          />
        )}
        {title && titleMode ? (
          <AnimatedLimitedText
            role="heading"
            maxFontSizeMultiplier={maxGrowth.bar}
            numberOfLines={1}
            style={[styles.title, props.titleStyles, titleMode === 'reveal' && props.animatedTextStyles]}
          >
            {title}
          </AnimatedLimitedText>
        ) : null}
        {props.hideRightActions ? null : (
          <CloseButton
            closeButtonHandler={closeButtonHandler}
            style={[styles.button, { right: paddingHorizontal - CLOSE_INSET }]}
          />
        )}
      </View>
    </Animated.View>
  );
}

/**
 * The title's margin keeps long text off the buttons: with a padding of 20 it starts at 75, and
 * the back button ends at 46.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: DEFAULT_CUSTOM_TOP_BAR_HEIGHT,
    borderBottomWidth: 1,
    borderBottomColor: palette.fullTransparent,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  bordered: { borderBottomColor: palette.separatorPrimary },
  row: { flex: 1, justifyContent: 'center' },
  button: { position: 'absolute' },
  title: {
    marginHorizontal: 55,
    fontFamily,
    fontSize: textSize.base,
    lineHeight: 18,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
  },
});
