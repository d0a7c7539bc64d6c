/*
 * Stacks a top bar and the screen's content in a container, with a loader around both and a
 * spinner beside them. The content goes into a scroll view unless `scroll` is false, and into a
 * keyboard frame where the platform or the layout calls for one. The height from `useTopBarHeight`
 * ties the parts together: it pads a floating bar, tells the scroll view how much of its top is
 * covered, and sets the keyboard offset. The caller's scroll and keyboard props are spread after
 * the defaults and so override them.
 */
import { type ReactNode, type Ref, useMemo } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { HeaderComponent } from '@/features/shell/TopBar/HeaderComponent';
import type { HeaderComponentProps } from '@/features/shell/TopBar/types';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { FormScrollView } from '@/foundation/forms/FormScrollView';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { BottomTabIndicator } from '@/foundation/navigation/BottomTabIndicator';
import { palette } from '@/foundation/theme/palette';
import { isIos } from '@/foundation/utils/os';
import { KeyboardFrame } from '@/platform/keyboard/KeyboardFrame';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { GlobalLoader } from './GlobalLoader';
import { OpeningSpinner } from './OpeningSpinner';

export interface ScreenWrapperProps {
  children?: ReactNode;
  componentId?: string;
  screenTitle?: string;
  headerComponentProps?: HeaderComponentProps;
  hideCustomTopBar?: boolean;
  /** The top bar floats over the content, which runs under it. */
  fullScreen?: boolean;
  /**
   * When false, the container is a plain View, and the caller has to keep its content clear of the
   * system's bars.
   */
  needInSafeArea?: boolean;
  scroll?: boolean;
  /**
   * Has no effect when `scroll` is false, as no scroll view is drawn then.
   */
  scrollViewProps?: ScrollViewProps & { ref?: Ref<ScrollView> };
  /**
   * Used only where there is a keyboard frame: on iOS, or when the content neither scrolls nor
   * runs under the bar.
   */
  keyboardAvoidingViewProps?: KeyboardAvoidingViewProps;
  style?: StyleProp<ViewStyle>;
  skipLoader?: boolean;
}

/** The frame that every screen draws in. */
export function ScreenWrapper({
  children,
  componentId,
  screenTitle,
  headerComponentProps,
  hideCustomTopBar = false,
  fullScreen = false,
  needInSafeArea = true,
  scroll = true,
  scrollViewProps,
  keyboardAvoidingViewProps,
  style,
  skipLoader = false,
}: ScreenWrapperProps) {
  const topBarHeight = useTopBarHeight();
  const Container = needInSafeArea ? SafeAreaView : View;
  // Taken out by itself so that the memo below depends on these styles alone. The props object
  // around them may be a new one at each render.
  const ownBarStyles = headerComponentProps?.containerStyles;
  // HeaderComponent is memoised, and an array built anew at each render would defeat that. The
  // caller's styles come last, so they win over the floating ones.
  const barStyles = useMemo(
    () => [fullScreen && [styles.floatingBar, { paddingTop: topBarHeight }], ownBarStyles],
    [fullScreen, topBarHeight, ownBarStyles],
  );

  // Under a floating bar the covered part is the status bar's height plus the bar's, and iOS is
  // kept from adding an inset of its own on top of that.
  const content = scroll ? (
    <FormScrollView
      coveredTop={fullScreen ? topBarHeight + TOP_BAR_HEIGHT : 0}
      bounces={!fullScreen}
      contentInsetAdjustmentBehavior={fullScreen ? 'never' : 'automatic'}
      scrollEventThrottle={16}
      {...scrollViewProps}
    >
      {children}
    </FormScrollView>
  ) : (
    children
  );

  // What is pinned to the content's edges must not cover the bar. On Android the frame is good for nothing else.
  const isBesideBar = !scroll && !fullScreen;

  // The frame knows where it stands in its parent. The loader's begins below the status bar, the screen's at the top.
  const parentTop = needInSafeArea && !skipLoader ? topBarHeight : 0;

  // `containerStyles` has to follow the spread, which carries the caller's raw value. The other
  // way round, a full-screen bar would lose its floating styles. The tab indicator is a sibling of
  // the container, so the container's insets and `style` do not touch it.
  return (
    <>
      <Container style={[styles.screen, style]}>
        <GlobalLoader skipLoader={skipLoader}>
          {hideCustomTopBar ? null : (
            <HeaderComponent title={screenTitle} {...headerComponentProps} containerStyles={barStyles} />
          )}
          {isIos || isBesideBar ? (
            <KeyboardFrame
              style={styles.fill}
              keyboardVerticalOffset={parentTop}
              {...keyboardAvoidingViewProps}
            >
              {content}
            </KeyboardFrame>
          ) : (
            content
          )}
        </GlobalLoader>
        <OpeningSpinner />
      </Container>
      {featureEnabled(Features.SHOP_TAB) ? <BottomTabIndicator componentId={componentId} /> : null}
    </>
  );
}

/**
 * The floating bar comes before the content in the tree and needs its `zIndex` to be drawn over
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  fill: { flex: 1 },
  floatingBar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: 'transparent' },
});
