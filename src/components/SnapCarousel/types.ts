import type { ReactNode, Ref } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** What the functions that move the slides are told of their carousel. */
export interface CarouselSettings {
  data: readonly unknown[];
  vertical?: boolean;
  itemWidth?: number;
  itemHeight?: number;
  inactiveSlideOpacity: number;
  inactiveSlideScale: number;
}

/** 0 for the current slide, 1 for the next, -1 for the one before; in between while the carousel moves. */
export type SlidePosition = Animated.AnimatedInterpolation<number>;
export type SlideStyle = Animated.WithAnimatedObject<ViewStyle>;

/** At which scroll offsets (`inputRange`) a slide stands at which positions (`outputRange`). */
export type ScrollInterpolator = (
  index: number,
  settings: CarouselSettings,
) => { inputRange: number[]; outputRange: number[] };

export type SlideStyler = (index: number, position: SlidePosition, settings: CarouselSettings) => SlideStyle;

export interface SnapCarouselHandle {
  snapToItem: (index: number, animated?: boolean) => void;
  /** After the last slide comes the first. */
  snapToNext: () => void;
}

export interface SnapEvents {
  /** The carousel is on its way to another slide. */
  onBeforeSnapToItem?: (index: number) => void;
  /** The carousel has arrived at another slide. */
  onSnapToItem?: (index: number) => void;
  /** A finger, or a dragging mouse, holds the slides. */
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
}

export interface Autoplay {
  /** Waits while the slides are held or out of view, and ends on the last slide unless the carousel loops. */
  autoplay?: boolean;
  autoplayDelay?: number;
  autoplayInterval?: number;
}

export type RenderSlide<Item> = (slide: { item: Item; index: number }) => ReactNode;

export interface SnapCarouselProps<Item> extends SnapEvents, Autoplay {
  ref?: Ref<SnapCarouselHandle>;
  data: readonly Item[];
  /** While this stays the same function, a change of slide draws no slide again. */
  renderItem: RenderSlide<Item>;
  sliderWidth: number;
  /** The distance from one slide to the next, so with the gap between them. */
  itemWidth: number;
  /** In a stack only the front card can be pressed. */
  layout?: 'default' | 'stack';
  /** Centred when not given. */
  activeSlideAlignment?: 'start' | 'center' | 'end';
  firstItem?: number;
  loop?: boolean;
  /** Lets a fling pass several slides. */
  enableMomentum?: boolean;
  /** A move that the carousel makes by itself cannot be interrupted. */
  lockScrollWhileSnapping?: boolean;
  inactiveSlideOpacity?: number;
  inactiveSlideScale?: number;
  scrollInterpolator?: ScrollInterpolator;
  slideInterpolatedStyle?: SlideStyler;
  slideStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
