import type { ComponentType } from 'react';
import type { ImageSourcePropType, TextStyle } from 'react-native';

/** What every registered component receives beside the props it was shown with. */
export interface NavigationComponentProps {
  componentId: string;
}

/** Gives a registered component, at once or when its code has loaded. Called on first show. */
export type ComponentProvider<P> = () => ComponentType<P> | Promise<ComponentType<P>>;

export type ModalPresentationStyle = 'fullScreen' | 'pageSheet' | 'overCurrentContext';

export interface TopBarComponent {
  name: string;
  id?: string;
  passProps?: object;
  alignment?: 'center' | 'fill';
  width?: number;
}

export interface TopBarButton {
  id: string;
  icon?: ImageSourcePropType;
  text?: string;
  accessibilityLabel?: string;
  /** Drawn in place of icon and text; it handles its own presses. */
  component?: TopBarComponent;
}

export interface TopBarText {
  text?: string;
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  alignment?: 'center' | 'fill';
}

export interface TopBarOptions {
  visible?: boolean;
  height?: number;
  /** The content runs under the bar. */
  drawBehind?: boolean;
  elevation?: number;
  noBorder?: boolean;
  background?: { color?: string; translucent?: boolean; blur?: boolean };
  scrollEdgeAppearance?: { active?: boolean; noBorder?: boolean; background?: { color?: string } };
  title?: TopBarText & { component?: TopBarComponent };
  subtitle?: TopBarText;
  backButton?: {
    id?: string;
    visible?: boolean;
    icon?: ImageSourcePropType;
    color?: string;
    showTitle?: boolean;
    accessibilityLabel?: string;
    /** With false, a press is only reported. */
    popStackOnPress?: boolean;
  };
  leftButtons?: TopBarButton[];
  rightButtons?: TopBarButton[];
}

export interface StatusBarOptions {
  /** The colour of the clock and the icons. */
  style?: 'light' | 'dark';
  /** Android only: the colour behind the system's bars. Without it the icons stay dark there. */
  backgroundColor?: string;
  visible?: boolean;
}

/** One tab's item, read from the options of the tab's first screen. */
export interface BottomTabOptions {
  text?: string;
  accessibilityLabel?: string;
  icon?: ImageSourcePropType;
  selectedIcon?: ImageSourcePropType;
  iconWidth?: number;
  iconHeight?: number;
  iconInsets?: { top: number; right: number; bottom: number; left: number };
  selectedIconColor?: string;
  disableIconTint?: boolean;
  disableSelectedIconTint?: boolean;
  /** The empty text removes the badge. */
  badge?: string;
  badgeColor?: string;
  animateBadge?: boolean;
}

/** The tab bar, read from the options of the screen on top of the selected tab. */
interface BottomTabsOptions {
  visible?: boolean;
  drawBehind?: boolean;
  translucent?: boolean;
  backgroundColor?: string;
  titleDisplayMode?: 'alwaysShow' | 'alwaysHide';
  preferLargeIcons?: boolean;
}

export interface AnimatedProperty {
  from?: number;
  to?: number;
  duration?: number;
  interpolation?: { type: 'linear' | 'accelerate' | 'decelerate'; factor?: number };
}

export interface ViewAnimation {
  translationX?: AnimatedProperty;
  translationY?: AnimatedProperty;
  alpha?: AnimatedProperty;
}

export interface TransitionOptions {
  enabled?: boolean;
  waitForRender?: boolean;
  enter?: ViewAnimation;
  exit?: ViewAnimation;
  content?: ViewAnimation;
}

export type AnimationOptions = Partial<
  Record<'setRoot' | 'push' | 'pop' | 'showModal' | 'dismissModal', TransitionOptions>
>;

/**
 * How a screen or modal, its bars and its tab look and move. Not all of it has an effect: the app draws its own bars and
 * leaves the motion to the phone, so nobody reads
 * - of the top bar `elevation`, `alignment`, `showTitle`, the background's `translucent` and `blur`, and of
 *   `scrollEdgeAppearance` all but `noBorder`;
 * - of the tabs `disableIconTint`, `animateBadge`, `translucent` and `preferLargeIcons`;
 * - of `layout` the `orientation`, which the app's manifests fix;
 * - of `animations` all but whether `push` and `showModal` are `enabled`, and from where and for how long a modal enters.
 */
export interface Options {
  topBar?: TopBarOptions;
  statusBar?: StatusBarOptions;
  bottomTab?: BottomTabOptions;
  bottomTabs?: BottomTabsOptions;
  layout?: { backgroundColor?: string; componentBackgroundColor?: string; orientation?: 'portrait'[] };
  animations?: AnimationOptions;
  modalPresentationStyle?: ModalPresentationStyle;
  modal?: {
    accessibilityLabel?: string;
    /** `uncover` leaves it open. */
    mustBeFinished?: boolean;
    /** A finger cannot drag the page sheet away. */
    isHeld?: boolean;
  };
  /** With `interceptTouchOutside` false, touches beside the overlay's content reach the screen below. */
  overlay?: { interceptTouchOutside?: boolean };
  /** The edge swipe that goes back on iOS. */
  popGesture?: boolean;
}

export interface ComponentLayout {
  component: { name: string; id?: string; passProps?: object; options?: Options };
}

export interface StackLayout {
  stack: { id?: string; children: ComponentLayout[]; options?: Options };
}

interface BottomTabsLayout {
  bottomTabs: { id?: string; children: StackLayout[]; options?: Options };
}

export interface RootLayout {
  root: BottomTabsLayout;
}

export interface NavigationConstants {
  statusBarHeight: number;
  topBarHeight: number;
  bottomTabsHeight: number;
}

interface ComponentEvent {
  componentId: string;
  componentName: string;
}

export type CommandName =
  | 'setRoot'
  | 'push'
  | 'pop'
  | 'popToRoot'
  /** A screen is on top of its stack again, however the shopper went back to it. */
  | 'popTo'
  | 'setStackRoot'
  | 'selectTab'
  | 'showModal'
  | 'dismissModal'
  | 'dismissAllModals'
  | 'showOverlay'
  | 'dismissOverlay'
  | 'dismissAllOverlays'
  | 'mergeOptions'
  | 'updateProps';

export interface NavigationEvents {
  componentWillAppear: ComponentEvent;
  componentDidAppear: ComponentEvent;
  componentDidDisappear: ComponentEvent;
  /** A press on a tab, the selected one included. `selectTab` does not report it. */
  bottomTabSelected: { selectedTabIndex: number; unselectedTabIndex: number };
  buttonPressed: { buttonId: string; componentId: string };
  /** `componentId` is the component that the command acts from, when it has one. */
  command: { name: CommandName; componentId?: string };
  /** A modal has gone, by command or by gesture. `componentId` is its first screen's. */
  modalDismissed: ComponentEvent;
  /** The screens should be seen again: the modals of `platform/modal` that lie over them ask to be closed. */
  uncover: undefined;
  /** A stack or the selected tab has changed, by command or by gesture. */
  layoutChanged: undefined;
}
