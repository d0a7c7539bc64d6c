/*
 * Checks the gallery from the outside: it renders the carousel, plays presses and finger movements
 * on it, and reads from the zoom view which image is shown. Fake timers carry the animations
 * forward, and a stubbed measurement gives each image a place in the window. Most cases sit just
 * beside a threshold of distance, speed or spread. The last tests skip rendering and check the
 * geometry's sums directly.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { ZoomCarousel, ZoomImages } from '@/qvcomponents/dormant';
import { passTime, pressButton } from '@/testing/interactions';
import { getGeometry, WINDOW_HEIGHT, WINDOW_WIDTH } from './geometry';

const images = ['front', 'side', 'back'].map((name) => ({ src: { uri: `https://example.com/${name}.jpg` } }));

beforeEach(() => {
  jest.useFakeTimers();
  // Reports at once, so the zoom opens in the same step as the press, out of a 374 square that
  // stands 100 from the top.
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(0, 100, 374, 374));
});
afterEach(async () => {
  // Animations that are still under way finish inside `act` before the real clock returns, so no
  // state changes leak into the next test.
  await act(() => jest.runOnlyPendingTimersAsync());
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Where a finger is, and how far to its right a second one is. */
type Pose = { x?: number; y?: number; spread?: number };

/** Plays a gesture on the carousel or, while that is open, on the zoom view. */
async function gesture(poses: Pose[], millisecondsPerMove = 1000) {
  // Keeps host views that follow a finger, without buttons (`accessible`) and scroll views
  // (`onScroll`). The last match belongs to the zoom view when that is open. It is the strip's
  // last image, which serves for any index because all the images share the same handlers.
  const target = screen.root
    .findAll(
      (node) =>
        typeof node.type === 'string' &&
        node.props.onResponderMove &&
        !node.props.accessible &&
        !node.props.onScroll,
    )
    .at(-1);
  const eventAt = (index: number) => {
    const { x = 0, y = 0, spread } = poses[index] ?? {};
    const before = poses[index - 1] ?? {};
    // Starts above zero, because PanResponder skips a move whose time it has already counted.
    const time = (index + 1) * millisecondsPerMove;
    const finger = {
      touchActive: true,
      currentPageX: x,
      currentPageY: y,
      previousPageX: before.x ?? 0,
      previousPageY: before.y ?? 0,
      currentTimeStamp: time,
    };
    // Without a `spread` the second touch drops out, which makes the pose a drag instead of a
    // pinch.
    const touches = [0, spread].flatMap((offset) =>
      offset === undefined ? [] : { pageX: x + offset, pageY: y },
    );
    const touchHistory = {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [finger],
    };
    return { nativeEvent: { touches }, touchHistory };
  };

  act(() => void target?.props.onResponderGrant(eventAt(0)));
  for (const index of poses.keys()) act(() => void target?.props.onResponderMove(eventAt(index)));
  act(() => void target?.props.onResponderRelease(eventAt(poses.length - 1)));
  await passTime(2000);
  // A sheet that is told to leave is drawn for one frame more.
  await passTime(100);
}

const zoomedImage = () => screen.UNSAFE_queryByType(ZoomImages)?.props.currentZoomIndex ?? 'closed';

/**
 * Opens at the first image, then drags 100 to the left, past the 80 that turn a page.
 */
async function openAtSecondImage() {
  render(<ZoomCarousel images={images} showArrow />);
  pressButton('Toggle fullscreen');
  await passTime(2000);
  await gesture([{}, { x: -100 }]);
  expect(zoomedImage()).toBe(1);
}

// The limit itself does not open: from 50 to 55 is a change of 5, and only more than 5 counts.
it.each([
  [5, 'closed'],
  [5.5, 0],
])('two fingers that part by %d on the carousel leave the zoom at: %s', async (distance, expected) => {
  render(<ZoomCarousel images={images} />);
  await gesture([{ spread: 50 }, { spread: 50 + distance }]);
  expect(zoomedImage()).toBe(expected);
});

// Sideways distances count from the first move, so 10 to 91 makes 81. Vertical ones count from the
// touch itself, so -101 is past the limit of 100. The pace sets the speed: 20 in 10 ms is 2 per
// millisecond, a flick, while 79 in 1000 ms is not.
it.each<[string, Pose[], number, number | string]>([
  ['a drag of 81 to the right', [{ x: 10 }, { x: 91 }], 1000, 0],
  ['a slow drag of 79', [{ x: 10 }, { x: 89 }], 1000, 1],
  ['a flick to the left', [{ x: -5 }, { x: -25 }], 10, 2],
  ['a drag that turns downwards too late', [{ x: 10 }, { x: 10, y: 200 }], 1000, 1],
  ['a drag of 101 upwards', [{ y: -10 }, { y: -101 }], 1000, 'closed'],
  ['a slow drag of 99 downwards', [{ y: 10 }, { y: 99 }], 1000, 1],
  ['a flick downwards', [{ y: 5 }, { y: 25 }], 10, 'closed'],
  ['a pinch inwards by 51', [{ spread: 200 }, { spread: 149 }], 1000, 'closed'],
  ['a pinch outwards', [{ spread: 100 }, { spread: 300, y: 200 }], 1000, 1],
])('%s on the second image', async (_name, poses, pace, expected) => {
  await openAtSecondImage();
  await gesture(poses, pace);
  expect(zoomedImage()).toBe(expected);
});

it('moves the carousel along with the zoom view, as far as the last image', async () => {
  await openAtSecondImage();
  const [carousel] = screen.UNSAFE_getAllByType(ScrollView);
  const scroll = jest.spyOn(ScrollView.prototype, 'scrollTo');
  // Forgets the scrolling done while opening and turning to the second image.
  scroll.mockClear();
  await gesture([{}, { x: -100 }]);
  await gesture([{}, { x: -100 }]);
  expect(zoomedImage()).toBe(2);
  // The second drag finds no further image, so the carousel is not told to move again. The spy
  // hears every ScrollView, hence the filter by instance.
  expect(scroll.mock.contexts.filter((view) => view === carousel?.instance)).toHaveLength(1);

  pressButton('Close');
  await passTime(100);
  pressButton('Close');
  // The second press falls into the closing movement and must neither restart it nor cut it short.
  expect(zoomedImage()).toBe(2);
  await passTime(400);
  await passTime(100);
  expect(zoomedImage()).toBe('closed');
});

it('does not open over an image that its owner draws without handing over the element', async () => {
  render(<ZoomCarousel images={images} renderImage={() => <View />} />);
  pressButton('Toggle fullscreen');
  await passTime(2000);
  expect(zoomedImage()).toBe('closed');
});

it.each([{}, { gapSize: 10, peekSize: 20, centerMode: true }])(
  'with %j the shrunken strip lays an image exactly over its place',
  (spacing) => {
    const { shiftOver, zoomedX, zoomContainerWidth, imageSize } = getGeometry(spacing, 3);
    const scale = imageSize / WINDOW_WIDTH;
    const { x, y } = shiftOver(2, { x: 25, y: 100 });
    // Scaling about the centre moves the strip's left edge in by half the width lost, and image 2
    // begins `-zoomedX(2)` further along, shrunk by the same scale. Together with the shift this
    // gives the image's left edge in the window.
    expect(x + (zoomContainerWidth * (1 - scale)) / 2 - zoomedX(2) * scale).toBeCloseTo(25);
    expect(y + (WINDOW_HEIGHT - imageSize) / 2).toBeCloseTo(100);
  },
);

// From the first image, 90 to the right moves the strip by 30. From the middle one the whole 90
// counts, as there is an image to reveal.
it('follows a third of a drag past either end', () => {
  const { draggedX, zoomedX } = getGeometry({}, 3);
  expect([draggedX(0, 90), draggedX(1, 90), draggedX(2, -90)]).toEqual([
    30,
    zoomedX(1) + 90,
    zoomedX(2) - 30,
  ]);
});
