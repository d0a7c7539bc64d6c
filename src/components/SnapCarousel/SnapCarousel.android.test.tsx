/**
 * @os android
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pressBack } from '@/testing/device';
import { SnapCarousel } from './SnapCarousel';

const WIDTH = 100;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * Sends the layout width along with the offset, as a native scroll event does.
 */
const send = (name: string, x = 0) =>
  fireEvent(screen.getByTestId('snap-carousel'), name, {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width: WIDTH } },
  });
const tap = () => {
  send('touchStart');
  send('touchEnd');
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Two ways for the hold to end: a back press, which must stay unhandled and so return false, or a
// fresh touch.
test.each([
  ['went back', () => act(() => expect(pressBack()).toBe(false))],
  ['thought better of it, and touches the slides again', tap],
])('plays on after a drag that Android took for a swipe back, once the shopper %s', (_, end) => {
  const onSnapToItem = jest.fn();
  render(
    <SnapCarousel
      data={['a', 'b', 'c']}
      renderItem={({ item }) => <Text>{item}</Text>}
      onSnapToItem={onSnapToItem}
      sliderWidth={WIDTH}
      itemWidth={WIDTH}
      autoplay
      autoplayDelay={0}
      autoplayInterval={2000}
    />,
  );
  // No end of touch or drag follows the cancel, so the slides stay held through 5000 ms, more than
  // two intervals.
  send('touchStart');
  send('touchCancel');
  send('scrollBeginDrag');
  send('scroll', 0.7 * WIDTH);
  wait(5000);
  expect(onSnapToItem).not.toHaveBeenCalled();

  end();
  // Less than the interval of 2000, so slide 1 comes from settling at 70, nearer to 100 than to 0,
  // and not from autoplay.
  wait(1000);
  expect(onSnapToItem.mock.calls).toEqual([[1]]);
  wait(3000);
  expect(onSnapToItem.mock.calls).toEqual([[1], [2]]);
});
