/*
 * Lays out one row: the back button on the left, the title in the middle, search and bag on the
 * right. Both sides are positioned absolutely, so hiding either does not shift the title, which
 * keeps clear of them by its own padding. The title's text comes from the props or, for the bag,
 * from the store, to which Title subscribes rather than the whole bar. A press on the back button
 * is checked for a double tap, then reported, and then goes to the screen's handler or closes the
 * screen.
 */
import { memo } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Image,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { backButtonClickAnalyticsEvent } from '@/analytics/events/navigation';
import { SearchButton } from '@/features/search/SearchButton';
import { DEFAULT_CUSTOM_TOP_BAR_HEIGHT, HIT_SLOP, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily, fontFamilyDisplay } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { isSecondTap } from '@/platform/press/isSecondTap';
import { joinLastWords } from '@/platform/text/joinLastWords';
import { AnimatedLimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { tightLine } from '@/platform/text/tightLine';
import { useAppSelector } from '@/state/hooks';
import { getCartItemsCount } from '@/state/selectors/cart';
import type { AppState } from '@/state/types';
import { BagButton } from './BagButton';
import type { HeaderComponentProps } from './types';

/**
 * The border is there at all times, transparent unless asked for, so switching it on moves
 * nothing. The row is lower by the same 1 point, which keeps the bar's full height at
 * DEFAULT_CUSTOM_TOP_BAR_HEIGHT.
 */
const BORDER_WIDTH = 1;
/**
 * Also taken off the title's padding below, since the row already provides this much.
 */
const SIDE_PADDING = 20;
/** What the search and the bag take up, with a gap. A centred title leaves as much on both sides. */
export const ACTIONS_ROOM = 96;

/**
 * `isCartScreen` wins over a `title` given with it.
 */
const getBarTitle = (state: AppState, { title, isCartScreen }: HeaderComponentProps) =>
  isCartScreen ? string(keys.screenTitles.cart, { count: getCartItemsCount(state) }) : title;

function Title(props: HeaderComponentProps) {
  const { displayTitle, titleStyles, animatedTextStyles } = props;
  // The selector gives the finished string, so a change in the store renders the title again only
  // when its text differs.
  const text = useAppSelector((state) => getBarTitle(state, props));
  if (!text) return null;

  // Later styles win: the base, the room for the buttons, the typeface, the caller's styles, then
  // the animated ones. A still title is held to two lines, a fading one has no limit.
  return (
    <AnimatedLimitedText
      // React cannot change an opacity that the native driver has set, so a title that no longer fades is another one.
      key={animatedTextStyles ? 'fading' : 'still'}
      role="heading"
      maxFontSizeMultiplier={maxGrowth.bar}
      numberOfLines={animatedTextStyles ? undefined : 2}
      style={[
        styles.title,
        !props.hideRightActions && styles.besideActions,
        displayTitle ? styles.serif : styles.upperCase,
        titleStyles,
        animatedTextStyles,
      ]}
    >
      {joinLastWords(text)}
    </AnimatedLimitedText>
  );
}

/** The top bar that a screen draws itself: back, title, search and bag. */
export const HeaderComponent = memo(function HeaderComponent(props: HeaderComponentProps) {
  // With a `customTitle` the Title component is not drawn at all, so the props for text and title
  // styles have no effect.
  const {
    customTitle,
    inverseTopBar,
    isOverPicture,
    backButtonHandler,
    paddingHorizontal = SIDE_PADDING,
  } = props;
  const closeScreen = useCloseScreen();
  const routePath = useRoutePath();

  const goBack = (press: GestureResponderEvent) => {
    // Of a double tap, the second lands on the screen below, whose own back button is at the same place.
    if (isSecondTap(press)) return;
    // The path was read while this screen rendered, so the report names the screen being left. It
    // is empty where there is no route path.
    backButtonClickAnalyticsEvent(routePath ?? '');
    // A screen that passes a handler has to do the closing itself, if it wants any.
    if (backButtonHandler) backButtonHandler();
    else void closeScreen();
  };

  // The screen's styles come last. This is how ScreenWrapper makes the bar float.
  const barStyle = [styles.bar, props.showBottomBorder && styles.ruled, props.containerStyles];
  // Absolute children ignore the row's padding, so each side is given the same distance again as
  // `left` or `right`.
  const row = (
    <View style={[styles.row, { paddingHorizontal }, props.contentStyles]}>
      {props.hideBackButton ? null : (
        <Pressable
          role="button"
          aria-label={string(keys.accessibility.backBtnLabel)}
          hitSlop={HIT_SLOP}
          onPress={goBack}
          style={[styles.side, styles.back, { left: paddingHorizontal }, isOverPicture && styles.backGround]}
        >
          <Image
            source={inverseTopBar ? assetsImages.arrowLight : assetsImages.arrowBackIcon}
            resizeMode="contain"
            style={styles.arrow}
          />
        </Pressable>
      )}
      {customTitle ? customTitle() : <Title {...props} />}
      {props.hideRightActions ? null : (
        <View
          style={[
            styles.side,
            styles.actions,
            { right: paddingHorizontal },
            isOverPicture && styles.actionsGround,
          ]}
        >
          <SearchButton inverse={inverseTopBar} />
          <BagButton inverse={inverseTopBar} />
        </View>
      )}
    </View>
  );
  // Animated values need an Animated.View. A bar that gains or loses `animatedStyles` while on
  // screen is mounted anew, because its element type changes.
  return props.animatedStyles ? (
    <Animated.View style={[barStyle, props.animatedStyles]}>{row}</Animated.View>
  ) : (
    <View style={barStyle}>{row}</View>
  );
});

/**
 * The `99` appended to the colour is its alpha in hex, 153 of 255 or 60 %. This works only while
 * the palette colour is written as six hex digits.
 */
const ground: ViewStyle = {
  top: 7,
  bottom: 2,
  borderRadius: 20,
  backgroundColor: `${palette.systemBackgroundPrimary}99`,
};

/**
 * The grounds widen by a negative margin and give the same amount back as padding, 9 on the left
 * and 12 on the right, so the icons do not move sideways. Vertically, 2 below plus a padding of 5
 * equals the 7 above, which keeps them centred. Beside the actions the title's padding is 96 - 20
 * = 76, which with the row's default 20 makes the 96 of ACTIONS_ROOM.
 */
const styles = StyleSheet.create({
  bar: {
    width: SCREEN_WIDTH,
    borderBottomWidth: BORDER_WIDTH,
    borderBottomColor: 'transparent',
    backgroundColor: palette.systemBackgroundPrimary,
  },
  ruled: { borderBottomColor: palette.separatorPrimary },
  row: {
    width: '100%',
    height: DEFAULT_CUSTOM_TOP_BAR_HEIGHT - BORDER_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  side: { position: 'absolute', top: 0, bottom: 0, zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { width: 48 },
  arrow: { width: 22, height: 22 },
  actions: { gap: 11 },
  // The buttons stay in their places.
  backGround: { ...ground, width: 40, marginLeft: -9, paddingLeft: 9, paddingBottom: 5 },
  actionsGround: { ...ground, marginRight: -12, paddingRight: 12, paddingBottom: 5 },
  title: {
    paddingHorizontal: 55,
    fontSize: textSize.base,
    letterSpacing: 0.5,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  besideActions: { paddingHorizontal: ACTIONS_ROOM - SIDE_PADDING },
  // At full size a long word would break in two on the narrowest phones.
  upperCase: {
    fontFamily,
    fontSize: SCREEN_WIDTH < 360 ? 12 : 14,
    lineHeight: 16,
    textTransform: 'uppercase',
    ...tightLine(4),
  },
  serif: { fontFamily: fontFamilyDisplay, lineHeight: 24 },
});
