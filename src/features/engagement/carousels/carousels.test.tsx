/*
 * Tests the carousels, mostly through the page renderer, from plain block data. A small Probe
 * block serves as slide content and records when it is drawn. The tests on the clock use fake
 * timers and mostly read the current slide from the progress bar's label; their waits follow from
 * each carousel's delay and interval. The others check where an indicator stands, press a single
 * slide to see where it leads, and fetch products from the sandbox on real timers.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { AccessibilityInfo, Text, View } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { registerBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID } from '@/foundation/constants/engagement';
import { env } from '@/framework/env/env';
import { PathContext } from '@/framework/navigator/routeContexts';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { emit } from '@/platform/navigation/model/events';
import { samples } from '@/sandbox/catalogue/samples';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { EngagementCarouselItem, type EngagementCarouselItemProps } from './frame/EngagementCarouselItem';
import { GrowCarousel } from './GrowCarousel';

const drawn = jest.fn();
/**
 * Because of memo, a slide is recorded only when it mounts or gets changed props, not each time
 * its parent renders.
 */
const Probe = memo(({ name }: { name?: string }) => {
  drawn(name);
  return <Text>{name}</Text>;
});
// Registered before any page is rendered, so that blocks with the private_type 'Probe' can be
// found.
registerBlocks({ Probe: () => Probe });

const items = ['A', 'B', 'C'].map((name) => ({
  private_type: 'Probe',
  id: `id-${name}`,
  name,
  paginationTag: `Tab ${name}`,
  backgroundImage: `behind-${name}`,
}));
const page = (...private_blocks: InboxBlock[]) => <EngagementComp noScrollView json={{ private_blocks }} />;

const list = () => screen.getAllByTestId('snap-carousel')[0] ?? screen.root;
/**
 * The event carries the offset where a real scroll would come to rest: the place, counted from 0,
 * times the width of one step.
 */
function swipeTo(place: number) {
  const contentOffset = { x: place * list().props.snapToInterval, y: 0 };
  fireEvent(list(), 'momentumScrollEnd', { nativeEvent: { contentOffset } });
}
/** In steps, since each move of a carousel is drawn before its next timer starts. */
async function wait(ms: number) {
  // wait(600) runs 250, 250 and then 100 ms.
  for (let left = ms; left > 0; left -= 250)
    await act(() => jest.advanceTimersByTimeAsync(Math.min(250, left)));
}
const position = () => screen.getByRole('progressbar').props['aria-label'];

describe('on the clock', () => {
  // The fake clock must be in place before a carousel is rendered, since a timer started on the
  // real one would not move with wait.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a move shows the counter, is a screen view, and draws the next slide but none again', async () => {
    const options = {
      showHeader: true,
      headerValue: 'New',
      pageIndicator: true,
      progressIndicator: 'Dashed',
    };
    // The nameless Probe after the row is there to be left alone: if a move redrew it, drawn would
    // record an undefined name.
    renderWithApp(
      <PathContext value="/discover">
        {page({ private_type: 'CardCarousel', id: 'row', items, options }, { private_type: 'Probe' })}
      </PathContext>,
    );
    expect(screen.queryByTestId('carousel-counter')).toBeNull();
    // Forgets the draws of the first render, so that only those caused by the move are counted.
    drawn.mockClear();

    swipeTo(1);
    await wait(500);
    expect(screen.getByTestId('carousel-counter')).toHaveTextContent('2 / 3');
    // Exactly one hit: neither the first render nor the slide drawn ahead may count as a view.
    expect(adobeHits().map(({ name }) => name)).toEqual([expect.stringContaining('id-B')]);
    // After the move to B, its neighbour C is drawn for the first time. A and B must not be drawn
    // again, which holds only while renderItem and the items keep their identity.
    expect(drawn.mock.calls).toEqual([['C']]);
  });

  test.each([
    ['grow', [['behind-C', items[2]]]],
    ['another', []],
  ])(
    'with the carousel %s in view, a tab of the grow carousel sets %j',
    async (currentCategory, backgrounds) => {
      // The carousel's id is 'grow', so the first row of the table makes it the current category
      // and the second does not.
      const context = {
        currentCategory,
        handleAction: jest.fn(),
        setBackgroundImage: jest.fn(),
        setBackgroundIndice: jest.fn(),
      };
      renderWithApp(
        <EngagementContext value={context}>
          <GrowCarousel id="grow" items={items} options={{ footerPagination: true }} />
        </EngagementContext>,
      );
      fireEvent.press(screen.getByRole('tab', { name: 'Tab C' }));
      await wait(1000);

      expect(screen.getByRole('tab', { name: 'Tab C' })).toBeSelected();
      expect(context.setBackgroundImage.mock.calls).toEqual(backgrounds);
      // The index, counted from 0, is passed on in both cases; only the picture depends on the
      // current category.
      expect(context.setBackgroundIndice).toHaveBeenLastCalledWith('grow', 2);
    },
  );

  test('the hero moves on by itself and goes round', async () => {
    renderWithApp(page({ private_type: 'TimedHeroCarousel', items }));
    // 250 ms short of the delay of 500 and the interval of 6000, so the first slide must still be
    // there.
    await wait(6250);
    expect(position()).toBe('Slide 1 of 3');
    await wait(250);
    expect(position()).toBe('Slide 2 of 3');
    // Time for two more moves: on to slide 3, and from there round to slide 1.
    await wait(13_000);
    expect(position()).toBe('Slide 1 of 3');
  });

  test('the hero rests under a pushed screen and out of view, then finishes the time that was left', async () => {
    const hero = page({ private_type: 'TimedHeroCarousel', items });
    renderWithApp(<InViewContext value>{hero}</InViewContext>);
    // Uses 3000 of the 6500 ms before the first move, which leaves 3500.
    await wait(3000);
    act(() => emit('command', { name: 'push' }));
    // Longer than the time left, so a timer that went on under the pushed screen would show slide
    // 2 at the end.
    await wait(7000);
    act(() => emit('command', { name: 'popTo' }));
    // Back in play for 250 ms, which leaves 3250 for the last stretch.
    await wait(250);
    screen.rerender(<InViewContext value={false}>{hero}</InViewContext>);
    await wait(7000);
    expect(position()).toBe('Slide 1 of 3');

    screen.rerender(<InViewContext value>{hero}</InViewContext>);
    // Enough for the 3250 ms that are left, but too short for a full interval: a timer that began
    // again would still show slide 1.
    await wait(3500);
    expect(position()).toBe('Slide 2 of 3');
  });

  test('the hero rests while it is scrolled out of sight', async () => {
    let top = 100;
    // The sight check reads the position from here. The variable top is read at each call, so
    // scrollTo can move the hero without a real layout.
    jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(0, top, 390, 600));
    const hero = { private_type: 'TimedHeroCarousel', items };
    renderWithApp(
      <PathContext value="/stories">
        <EngagementComp json={{ private_blocks: [hero] }} />
      </PathContext>,
    );
    const scrollTo = (y: number) => {
      top = 100 - y;
      const nativeEvent = {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: 2000 },
        layoutMeasurement: { width: 390, height: 700 },
      };
      fireEvent.scroll(screen.getByTestId('engagement-list'), { nativeEvent });
    };
    // Puts the hero's top at 100 - 600 = -500, so that only the last 100 of its 600 points are
    // below the window's top.
    scrollTo(600);
    await wait(14_000);
    expect(position()).toBe('Slide 1 of 3');
    scrollTo(0);
    // The hero was scrolled away before any time had passed, so it now needs the whole 6500 ms.
    await wait(6500);
    expect(position()).toBe('Slide 2 of 3');
  });

  test('the hero moves on where nobody tells that it has been scrolled into sight', async () => {
    // Measured at 2000, the hero would count as out of sight. It must play all the same, as no
    // scroll would ever report it back.
    jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(0, 2000, 390, 600));
    renderWithApp(
      <EngagementComp isForYou json={{ private_blocks: [{ private_type: 'TimedHeroCarousel', items }] }} />,
    );
    fireEvent(screen.getByTestId('timed-hero-carousel'), 'layout');
    await wait(6500);
    expect(position()).toBe('Slide 2 of 3');
  });

  test('the hero rests while a screen reader may be reading it, which finds each slide once', async () => {
    // Only the first question about the screen reader is answered with true; later tests are not
    // affected.
    jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
    renderWithApp(page({ private_type: 'TimedHeroCarousel', items }));
    await wait(14_000);
    expect(position()).toBe('Slide 1 of 3');
    // The exact list matters: copies of slides made for going round would show up here as extra
    // buttons.
    expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityHint)).toEqual([
      'A',
      'B',
      'C',
    ]);
  });

  test('a deck that plays without a loop stays on its last card', async () => {
    // The config names no loop, and the loop prop below concerns the list, not the timer. The bar
    // is still found although the indicator is 'None', since autoplay puts the timer indicator in
    // its place.
    const options = { progressIndicator: 'None', autoplayConfig: { autoplay: true, autoplayInterval: 1000 } };
    renderWithApp(page({ private_type: 'StackedCarousel', items, loop: true, options }));
    // More than the two moves that three cards allow, so a timer that went round would have left
    // the last card.
    await wait(4500);
    expect(position()).toBe('Slide 3 of 3');
  });

  test('a carousel of pictures plays from the start when it is given no delay', async () => {
    // The interval is a string in seconds here: the first picture still stands at 1250 ms, and the
    // second has come by 1750 ms.
    const autoplay = { autoplayDelay: 0, autoplayInterval: '1.5' };
    renderWithApp(page({ private_type: 'CustomCarousel', items, autoplay, pagination: {} }));
    await wait(1250);
    expect(screen.getByRole('img', { name: '1 / 3' })).toBeOnTheScreen();
    await wait(500);
    expect(screen.getByRole('img', { name: '2 / 3' })).toBeOnTheScreen();
  });

  test('the endless deck waits while it is touched, and for three seconds after', async () => {
    renderWithApp(page({ private_type: 'StackedCarouselB', items }));
    fireEvent(list(), 'touchStart');
    await wait(7000);
    fireEvent(list(), 'touchEnd');
    // After the release come 3000 ms of waiting and an interval of 6000, so the move is due at
    // 9000: not yet at 8750, but done at 9500.
    await wait(8750);
    expect(position()).toBe('Slide 1 of 3');
    await wait(750);
    expect(position()).toBe('Slide 2 of 3');
  });

  test.each(['Grow', 'TimedHero', 'Stacked', 'Card', 'Slider'])(
    'a %s carousel draws what it can of broken content',
    async (kind) => {
      // Parsed from text, so that the types do not object to a made-up size, null options, and
      // items that are null, a number or of an unknown kind. The one good item is added last and
      // must still be drawn.
      const broken = JSON.parse('{"size":"huge","options":null,"items":[null,7,{"private_type":"Unknown"}]}');
      renderWithApp(page({ ...broken, private_type: `${kind}Carousel`, items: [...broken.items, items[0]] }));
      await wait(500);
      expect(screen.getByText('A')).toBeOnTheScreen();
    },
  );
});

test('an indicator between slides and their texts follows the carousel’s own spacing', () => {
  const containerStyle = { marginTop: 10, paddingTop: 5 };
  const options = { textBelow: true, showHeader: true, progressIndicator: 'Dashed' };
  renderWithApp(page({ private_type: 'SliderCarousel', items, containerStyle, options }));
  // The offset under a header is 468; the margin of 10 and the padding of 5 make it 483.
  expect(screen.getByRole('progressbar')).toHaveStyle({ position: 'absolute', top: 483 });
});

describe('a pressed slide', () => {
  const story = { name: 'Linen' };
  const link = { type: 'deep-link', value: `${env.app.homePageUrl}women/dresses?x=1` };

  // Renders one slide within the contexts it acts on, presses it or a text inside it, and returns
  // what the press has called. The layout event has to come first, as it tells the slide the size
  // that is later handed to the overlay.
  async function press(props: Omit<EngagementCarouselItemProps, 'renderItemWidth'>, text?: string) {
    const [handleAction, openProduct] = [jest.fn(), jest.fn()];
    const { navigator } = renderWithApp(
      <EngagementContext value={{ handleAction, discoverPath: '/for-you' }}>
        <AnimatedScreenContext value={{ openProduct }}>
          <EngagementCarouselItem {...props} renderItemWidth={280} item={{ ...items[0], ...props.item }} />
        </AnimatedScreenContext>
      </EngagementContext>,
    );
    fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width: 280, height: 368 } } });
    // The page position less the position within the slide gives the slide's corner: 100 - 60 = 40
    // and 300 - 50 = 250, as expected in the overlay test.
    const nativeEvent = { pageX: 100, pageY: 300, locationX: 60, locationY: 50 };
    await act(async () =>
      fireEvent.press(text ? screen.getByText(text) : screen.getByRole('button'), { nativeEvent }),
    );
    return { handleAction, openProduct, pushed: navigator.push.mock.calls.map(([path]) => path) };
  }

  // Each row gives the item's content, the paths pushed and the actions handled. A link wins over
  // a story, and an article on the web goes out as an action instead of a path.
  test.each([
    ['a story', { story }, ['/for-you/id-A'], []],
    [
      'an article on the web',
      { story: { html: { link: 'there' } } },
      [],
      [[{ type: 'blog-url', value: 'there' }]],
    ],
    ['a story and a link', { story, actions: link }, [], [[link]]],
    ['neither', {}, [], []],
  ])('with %s', async (_what, item, paths, actions) => {
    const { pushed, handleAction } = await press({ item });
    expect(pushed).toEqual(paths);
    expect(handleAction.mock.calls).toEqual(actions);
    // The click is reported in every row, even where the press leads nowhere.
    expect(adobeHits('Carousel Click')).toMatchObject([{ data: { eVar218: 'id-A' } }]);
  });

  test.each([
    ['on its picture', { private_type: 'ImageWithOverlay', source: { uri: 'picture' } }],
    ['in a card of its own', { private_type: 'Card' }],
    ['in a plain card', { private_type: 'Card', plainCard: true }],
  ])('opens its story also by a "Read more" %s', async (_where, slide) => {
    const readMore = [{ private_type: 'CTA', text: 'Read more' }];
    // The text is given both as an overlay and as a block, so that the same item serves slides
    // that draw either of them.
    const item = {
      ...slide,
      story,
      textOverlay: { enabled: true, items: readMore },
      private_blocks: readMore,
    };
    const { pushed } = await press({ item }, 'Read more');
    // Exactly one path: the press on the inner text must not open the story a second time through
    // the slide around it.
    expect(pushed).toEqual(['/for-you/id-A']);
  });

  test('of the featured categories reports the category’s path', async () => {
    await press({ item: { actions: link }, parentCarouselId: ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID });
    // The category is the link's path without the home page address in front and the query behind
    // it.
    expect(adobeHits('Recommended categories')).toMatchObject([
      { data: { title: 'A', plpCategory: 'women/dresses' } },
    ]);
  });

  test('opens its product in the overlay, from where its picture lies', async () => {
    const onPressItem = jest.fn();
    // The address names one picture preset and the overlay is expected to get another, so the
    // slide has to swap it.
    const item = { source: { uri: 'picture?$plpMob$' }, productColorValue: 'Navy' };
    const { openProduct } = await press({ item, onPressItem, useAnimatedEngagementScreen: true });

    expect(openProduct.mock.calls).toMatchObject([
      [
        {
          productId: 'id-A',
          image: { uri: 'picture?$qm_df_pdp_4_5_mob$' },
          imageDims: { width: 280, height: 368 },
          imagePosition: { x: 40, y: 250 },
          preselectedProductData: { colorValue: 'Navy' },
        },
      ],
    ]);
    // The overlay takes the press over, so the slide's own handler stays out of it.
    expect(onPressItem).not.toHaveBeenCalled();
  });
});

test('a product carousel leaves out what it cannot fetch, and opens the rest', async () => {
  const { polo, sale } = samples;
  // The middle id has no product behind it, so three named products make a row of two.
  const products = [polo.id, 'unknown', sale.id].map((productId) => ({ productId }));
  const { navigator } = renderWithApp(
    page({ private_type: 'ProductCarouselQM', items: products, options: { progressIndicator: 'Track' } }),
  );

  // Waits for the fetched row, then presses the price; the press reaches the card around the text.
  fireEvent.press(await screen.findByText('$119.99'));
  expect(position()).toBe('Slide 1 of 2');
  expect(screen.getByText('$110.00')).toBeOnTheScreen();
  expect(navigator.push).toHaveBeenCalledWith(
    `/shop/product/${sale.id}`,
    expect.objectContaining({ title: sale.name }),
  );
});

test('a product that a carousel could not fetch joins it once the connection is back', async () => {
  const { polo, sale } = samples;
  // Makes the request for this one product fail, while the polo loads as usual.
  sandbox().breakRequest(`/products/${sale.id}?`, { status: 400 });
  renderWithApp(
    page({ private_type: 'ProductCarouselQM', items: [{ productId: polo.id }, { productId: sale.id }] }),
  );
  // The polo has to be there first: on a row that is still empty, the check for the missing price
  // would pass without proving anything.
  await screen.findByText('$110.00');
  expect(screen.queryByText('$119.99')).toBeNull();

  // The manager tells its listeners only about a change, so it must go offline before going online
  // can set off a new fetch.
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  await screen.findByText('$119.99');
});
