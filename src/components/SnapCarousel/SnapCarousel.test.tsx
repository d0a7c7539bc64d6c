/*
 * Feeds the carousel the scroll and touch events that a device would send, and reads the result
 * from `onSnapToItem`, the current slide and the mocked scroll calls. Time is fake, so settling
 * and autoplay move only when a test waits. The last group leaves the carousel out and checks the
 * style functions by themselves, at fixed positions.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, Animated, ScrollView, StyleSheet, Text } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { SnapCarousel } from './SnapCarousel';
import { animatedStyles, stackAnimatedStyles } from './slideStyles';
import type { SlideStyle, SnapCarouselHandle, SnapCarouselProps } from './types';

const WIDTH = 100;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Hidden elements are included because in a loop the current slide can be a copy, which is hidden
 * from screen readers.
 */
const currentSlide = () =>
  within(screen.getByTestId('current-slide', { includeHiddenElements: true })).getByText(/./, {
    includeHiddenElements: true,
  });

/**
 * The data and the mocks are made once and shared by every redraw, so a slide drawn again is the
 * carousel's doing. With 300 across and slides of 100, all three are in view from the start.
 */
function show(props: Partial<SnapCarouselProps<string>> = {}) {
  const onSnapToItem = jest.fn();
  const renderItem = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);
  const data = ['a', 'b', 'c'];
  const draw = (inView: boolean) => (
    <InViewContext value={inView}>
      <SnapCarousel {...{ data, renderItem, onSnapToItem, ...props }} sliderWidth={300} itemWidth={WIDTH} />
    </InViewContext>
  );
  render(draw(true));
  return { onSnapToItem, renderItem, setInView: (inView: boolean) => screen.rerender(draw(inView)) };
}

const send = (name: string, x = 0) =>
  fireEvent(screen.getByTestId('snap-carousel'), name, { nativeEvent: { contentOffset: { x, y: 0 } } });

/**
 * The order is that of a real swipe. Only the last event carries the resting offset: place 2 gives
 * 200.
 */
function swipeTo(place: number) {
  send('scrollBeginDrag');
  send('scrollEndDrag');
  send('momentumScrollBegin');
  send('momentumScrollEnd', place * WIDTH);
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('reports each new slide once, and draws none of them again', () => {
  const { onSnapToItem, renderItem } = show();
  swipeTo(1);
  swipeTo(1);
  wait(1000);

  expect(onSnapToItem.mock.calls).toEqual([[1]]);
  expect(currentSlide()).toHaveTextContent('b');
  // One call for each of the three slides: a change of slide must not draw their content again.
  expect(renderItem).toHaveBeenCalledTimes(3);
});

test('a swipe holds the slides until they rest', () => {
  // The caller hears of the end of touch when the momentum is over, not when the finger lifts.
  const onTouchEnd = jest.fn();
  show({ onTouchEnd });
  send('scrollBeginDrag');
  send('scrollEndDrag');
  send('momentumScrollBegin');
  expect(onTouchEnd).not.toHaveBeenCalled();
  send('momentumScrollEnd', WIDTH);
  expect(onTouchEnd).toHaveBeenCalledTimes(1);
});

test('a loop goes back from the first slide to the last, then leaves the copy for the slide itself', () => {
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  const { onSnapToItem } = show({ loop: true });
  swipeTo(2);
  wait(1000);

  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  // Place 2 holds a copy of the last slide, whose own place is three further on, at 5. The jump is
  // not animated, so the swap goes unseen.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 5 * WIDTH, animated: false });
});

test('goes to a slide on request, and from the last one on to the first', () => {
  const ref = createRef<SnapCarouselHandle>();
  const { onSnapToItem } = show({ ref });
  act(() => ref.current?.snapToItem(2));
  wait(1000);
  // Without a loop, the next slide after index 2 is index 0.
  act(() => ref.current?.snapToNext());
  wait(1000);

  expect(onSnapToItem.mock.calls).toEqual([[2], [0]]);
});

test('autoplay rests while out of view or held, and ends on the last slide', () => {
  const { onSnapToItem, setInView } = show({ autoplay: true, autoplayDelay: 0, autoplayInterval: 1000 });
  setInView(false);
  wait(5000);
  setInView(true);
  send('touchStart');
  wait(5000);
  expect(onSnapToItem).not.toHaveBeenCalled();

  send('touchEnd');
  // Each short wait is an `act` of its own, which lets React redraw between slides and take the
  // timer away on the last one. The 5000 ms in all leave room for more than the two steps
  // reported.
  for (let step = 0; step < 10; step += 1) wait(500);
  expect(onSnapToItem.mock.calls).toEqual([[1], [2]]);
});

test.each([
  ['asked for less motion', 'isReduceMotionEnabled'],
  ['has the slides read out', 'isScreenReaderEnabled'],
] as const)('autoplay rests for a shopper who %s', async (_, setting) => {
  jest.mocked(AccessibilityInfo[setting]).mockResolvedValueOnce(true);
  const { onSnapToItem } = show({ autoplay: true, autoplayDelay: 0, autoplayInterval: 1000 });
  // Lets the mocked setting's promise resolve before any time passes.
  await act(async () => {});
  wait(5000);
  expect(onSnapToItem).not.toHaveBeenCalled();
});

describe('slide styles', () => {
  const settings = { data: [1, 2, 3, 4], itemWidth: 281, inactiveSlideOpacity: 0.1, inactiveSlideScale: 0.8 };
  // Maps a value to itself, beyond 0 and 1 as well, only to get an interpolation, which is what
  // the stylers take.
  const at = (position: number) =>
    new Animated.Value(position).interpolate<number>({ inputRange: [0, 1], outputRange: [0, 1] });
  function drawn(style: SlideStyle) {
    render(<Animated.View testID="slide" style={style} />);
    return StyleSheet.flatten(screen.getByTestId('slide', { includeHiddenElements: true }).props.style);
  }

  // The gap is 15 when undefined but 18 when null, hence -281 and -278 at the same position.
  // Position 3 lies past the last point for scale and shift, so both hold their values for 2,
  // while the opacity goes on to 0.
  test.each([
    [-1, undefined, 0, 0.9, -140.5],
    [1, undefined, 0.75, 0.9, -281],
    [1, null, 0.75, 0.9, -278],
    [2, 0, 0.25, 0.8, -675],
    [3, undefined, 0, 0.8, -637],
  ])('a card at %d of a stack with the gap %s', (position, gap, opacity, scale, translateX) => {
    expect(drawn(stackAnimatedStyles(1, at(position), settings, gap))).toEqual({
      zIndex: 3,
      opacity,
      transform: [{ scale }, { translateX }],
    });
  });

  // With an inactive opacity of 1 the style has no opacity key at all. The 0.12 is the 0.3 / 2.5
  // of the side shift.
  test('a shrunken next slide is drawn towards the current one', () => {
    expect(drawn(animatedStyles(0, at(1), { ...settings, inactiveSlideOpacity: 1 }))).toEqual({
      transform: [{ scale: 0.8 }, { translateX: -Math.round(SCREEN_WIDTH * 0.12) * 0.8 }],
    });
  });
});
