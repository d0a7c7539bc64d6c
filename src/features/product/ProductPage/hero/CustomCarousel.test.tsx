/*
 * Renders the hero carousel and checks what the shopper sees against what the callbacks and
 * analytics receive. Vendor answers are staged before a render, and the calls that reached the
 * vendors are read back afterwards. Timers are faked, so the intro animation and pending promises
 * move on only when a test passes time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { Image } from '@/platform/image/Image';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { createTestStore } from '@/testing/createTestStore';
import { passTime } from '@/testing/interactions';
import { aProduct } from '@/testing/records';
import { adobeHits, callsTo, sentTo } from '@/testing/vendors';
import { CustomCarousel } from './CustomCarousel';
import { ZoomImage } from './ZoomImage';

/**
 * These addresses carry no query, so any preset found in an expectation was added by the carousel.
 */
const uri = (name: string) => `https://images.example/is/image/${name}`;
const pictures = (...names: string[]) => names.map((name) => ({ uri: uri(name) }));
const video = { uri: 'https://images.example/is/content/film', isVideo: true };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('CustomCarousel', () => {
  it('zooms from the pressed picture on, with the zoom preset', () => {
    render(<CustomCarousel items={pictures('a', 'b', 'c')} productData={aProduct()} />);
    const [, second] = screen.getAllByRole('button', { name: 'Expand product image' });
    expect(second).toHaveProp('accessibilityHint', 'Slide 2 of 3');
    if (second) fireEvent.press(second);

    // Pressing "b" puts it first, and "a" and "c" keep their own order behind it. The page preset
    // has been swapped for the zoom preset, not joined by it.
    expect(screen.UNSAFE_getAllByType(ZoomImage).map(({ props }) => props.source)).toEqual(
      ['b', 'a', 'c'].map((name) => `${uri(name)}?$qm_df_zoom_lif$`),
    );
    // The event carries the address of the page that was pressed, which still has the page preset.
    expect(adobeHits('PDP image zoom')).toMatchObject([
      { data: { imageUrl: `${uri('b')}?$qm_df_pdp_4_5_mob$` } },
    ]);

    fireEvent.press(screen.getByRole('button', { name: 'Collapse product image' }));
    expect(screen.UNSAFE_queryAllByType(ZoomImage)).toHaveLength(0);
  });

  it('reports a failed picture without its query, and keeps the video behind the play button', () => {
    const handlers = { removeErrorPhotograph: jest.fn(), handlePlayVideo: jest.fn() };
    render(<CustomCarousel items={[video, ...pictures('a')]} {...handlers} />);

    // This query throws unless exactly one image matches, so it also proves that the video did not
    // become a page.
    fireEvent(screen.UNSAFE_getByType(Image), 'error');
    fireEvent.press(screen.getByRole('button', { name: 'Expand product video' }));

    expect(handlers.removeErrorPhotograph).toHaveBeenCalledWith(uri('a'));
    // The carousel hands over a copy of the video with a converted address. The comparison is by
    // value, so the conversion has to leave this address as it is.
    expect(handlers.handlePlayVideo).toHaveBeenCalledWith(video);
  });

  // The last two columns count the calls of onIntroEnd: right after the first render, and after
  // all the time has passed.
  it.each([
    ['not worked out yet', undefined, 0, 0],
    ['empty', [], 1, 1],
    ['one picture', pictures('a'), 1, 1],
    ['several pictures', pictures('a', 'b'), 0, 1],
  ])('ends the intro of a list that is %s at the right time', async (_, items, atOnce, inTheEnd) => {
    const onIntroEnd = jest.fn();
    render(<CustomCarousel items={items} onIntroEnd={onIntroEnd} />);
    expect(onIntroEnd).toHaveBeenCalledTimes(atOnce);
    await passTime(1000);

    // A new array with the same pictures must not restart the intro, so the count stays at 1 for
    // two pictures. An undefined list stays undefined.
    screen.rerender(<CustomCarousel items={items && [...items]} onIntroEnd={onIntroEnd} />);
    await passTime(1000);
    expect(onIntroEnd).toHaveBeenCalledTimes(inTheEnd);
  });

  // The vertical gallery reports its first picture on mounting, while the horizontal one waits for
  // a page change.
  it.each([
    ['vertical', 1],
    ['horizontal', 0],
  ])('in the %s layout reports %i pictures before any paging', (layout, reports) => {
    render(<CustomCarousel items={pictures('a', 'b')} carouseLayout={layout} productData={aProduct()} />);
    expect(adobeHits('Image Carousel Engagement')).toHaveLength(reports);
  });

  it('offers the try-on camera only while its flag is on, and reports its use', async () => {
    BrazeAnalyticsSingleton.createInstance();
    BrazeAnalyticsSingleton.saveStoreReference(createTestStore().getState);
    const hero = (
      <CustomCarousel
        items={pictures('a')}
        snapSKU="S1"
        productData={aProduct({ c_ARDisplayText: 'Try on' })}
      />
    );
    // The button asks for its flag once, on mounting, so each answer is staged before a fresh
    // render.
    stageVendorAnswer('braze', 'featureFlags', []);
    render(hero);
    await passTime(0);
    expect(screen.queryByText('Try on')).toBeNull();

    stageVendorAnswer('braze', 'featureFlags', [{ id: 'enable_pdp_ar_button', enabled: true }]);
    render(hero);
    fireEvent.press(await screen.findByText('Try on'));
    await passTime(0);
    expect(callsTo('arCamera')).toEqual([['startSnap']]);
    expect(sentTo('braze', 'setCustomUserAttribute')).toEqual([['AR_engaged', true]]);
  });
});
