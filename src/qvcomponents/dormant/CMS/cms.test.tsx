/*
 * Tests the content components by drawing them and looking at what a visitor would find: pictures,
 * links, messages and fields. Requests go to the sandbox, which records them and can be told how
 * to answer, and opened links are collected by the fake device. The banner tests pass instances
 * directly, whereas the slot tests go through a real `TargetedContentProvider`. The feedback test
 * walks through a whole visit in order, each step building on the one before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, Text } from 'react-native';
import { ContentManagementSystemEnvironment } from '@/commerce/cms/types';
import { TargetedContentProvider } from '@/commerce/dormant/cms/TargetedContentProvider';
import { CMSBanner, CMSBannerStacked, CMSFeedback, ImageWithOverlay, Shelf } from '@/qvcomponents/dormant';
import { fakeDevice } from '@/testing/device';
import { pressButton, pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';

const wide = { path: 'https://example.com/wide.jpg', width: 1200, height: 600 };
const sale = { Title: 'Sale', Link: 'https://example.com/sale', Image: wide };

describe('CMSBanner', () => {
  // A height that is not given follows the natural ratio: 300 * 600 / 1200 is 150, and a width of
  // 200 gives 100. In the last row the retina picture wins over the sized one but has no size
  // itself, so the height falls back to the frame's width, 300.
  it.each([
    [{ Image: wide }, {}, [300, 150]],
    [{ Image: wide }, { imageHeight: 100 }, [300, 100]],
    [{ Image: wide }, { imageWidth: 200 }, [200, 100]],
    [{ Image: wide, 'Retina-Image': { path: 'unsized.jpg' } }, {}, [300, 300]],
  ])('draws %j with %j in a frame of 300 at %j', (instance, options, [width, height]) => {
    render(<CMSBanner instance={instance} {...options} />);
    // No real layout happens in a test, so the event is fired by hand. Without it the frame's
    // width would stay 0.
    fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 300 } } });
    expect(screen.UNSAFE_getByType(Image).props.style).toEqual({ width, height });
    expect(screen.queryByRole('link')).toBeNull();
  });

  it('opens its link, unless the owner takes the press', () => {
    const onPress = jest.fn();
    render(<CMSBanner instance={sale} onPress={onPress} />);
    fireEvent.press(screen.getByRole('link', { name: 'Sale' }));
    // The owner gets the whole instance, and no link has been opened.
    expect([onPress.mock.calls, fakeDevice.openedLinks]).toEqual([[[sale]], []]);

    screen.rerender(<CMSBanner instance={sale} />);
    fireEvent.press(screen.getByRole('link', { name: 'Sale' }));
    expect(fakeDevice.openedLinks).toEqual([sale.Link]);
  });
});

describe('banners from the content service', () => {
  // The second banner ended in 2001 and must be filtered out, and only the bottom slot exists. So
  // a correct load shows one link, 'Sale'.
  function providerOf(load: 'answers' | 'fails') {
    const instances = [sale, { ...sale, Title: 'Over', endDate: '2001-01-01T00:00:00Z' }];
    const body = { home: { 'Banner-Bottom': { instances } } };
    // `breakRequest` sets the answer for the request, and is used here for the good answer as well
    // as the failure.
    sandbox().breakRequest('GET /cms', load === 'answers' ? { status: 200, body } : { status: 500 });
    return new TargetedContentProvider({
      propertyId: '577',
      environment: ContentManagementSystemEnvironment.PROD,
    });
  }

  it('Shelf loads its document once, and shows the current banners of the slots that exist', async () => {
    render(
      <Shelf provider={providerOf('answers')} group="home">
        <Text>Products</Text>
      </Shelf>,
    );
    // Comparing the whole list also proves that the expired banner is absent.
    expect(await screen.findAllByRole('link')).toEqual([screen.getByLabelText('Sale')]);
    expect(screen.getByText('Products')).toBeOnTheScreen();
    // The shelf asks for two slots, top and bottom, yet both are served by one request.
    expect(sandbox().requests).toHaveLength(1);
  });

  it.each([
    ['answers', 1],
    ['fails', 0],
  ] as const)('when the service %s, CMSBannerStacked draws %i', async (load, count) => {
    const provider = providerOf(load);
    // The spy still calls the real method. It is there to count the calls and to give access to
    // their promises.
    const asked = jest.spyOn(provider, 'contentForSlot');
    const stack = (slot: string) => (
      <CMSBannerStacked
        cmsProviderManagementConfig={provider}
        cmsProviderGroup="home"
        cmsProviderSlot={slot}
      />
    );
    render(stack('Banner-Bottom'));
    // The slot is read only at the first appearance, so this change must not lead to a second call
    // or empty the stack.
    screen.rerender(stack('Banner-Top'));
    // Waits for the load to end either way, inside `act` so that the state is updated. Without the
    // wait, the expected 0 after a failure would pass before any answer had come.
    await act(() => Promise.allSettled(asked.mock.results.map(({ value }) => value)));
    expect(asked).toHaveBeenCalledTimes(1);
    expect(screen.queryAllByRole('link')).toHaveLength(count);
  });
});

// The first row shows that the default is the bottom left corner.
it.each([
  [undefined, { justifyContent: 'flex-end', alignItems: 'flex-start' }],
  ['centerRight', { justifyContent: 'center', alignItems: 'flex-end' }],
] as const)('ImageWithOverlay places an overlay at %s', (overlayPosition, style) => {
  render(
    <ImageWithOverlay
      imageProps={{ source: wide.path }}
      overlay={<Text>New</Text>}
      overlayPosition={overlayPosition}
    />,
  );
  // The first child is the picture, which is not examined; the second is the overlay's frame.
  expect(screen.toJSON()).toMatchObject({
    children: [{}, { props: { style: [{ position: 'absolute' }, style] } }],
  });
});

describe('CMSFeedback', () => {
  const FAILURE = 'An error has occurred. Please try again later.';
  const THANKS = 'Thank you for your feedback.';
  const question = 'How can we improve your experience on this site?';

  it('sends only a complete form, keeps it after a failure, and starts afresh when opened again', async () => {
    const onSubmit = jest.fn();
    render(<CMSFeedback propertyId={577} vid="v&1" onSubmit={onSubmit} />);
    pressButton('Report a Site Issue');
    // Pressed with both fields empty, so the form must show its error and hold back `onSubmit`.
    await pressWhenShown('Submit Feedback');
    expect(screen.getByText('Please provide a valid email address')).toBeOnTheScreen();
    expect(onSubmit).not.toHaveBeenCalled();

    fireEvent.changeText(screen.getByLabelText('Email'), 'maya');
    fireEvent.changeText(screen.getByLabelText(question), 'Slow\nbag');
    // Only the next post fails: the second press below gets a 200.
    sandbox().breakRequest('POST /site_feedback', { status: 503 });
    pressButton('Submit Feedback');
    await screen.findByText(FAILURE);
    // Nothing is typed again, so this succeeds only if the form kept its values after the failure.
    pressButton('Submit Feedback');
    await screen.findByText(THANKS);
    expect(screen.queryByText(FAILURE)).toBeNull();
    expect(screen.queryByLabelText('Email')).toBeNull();

    // The brackets, the ampersand in 'v&1' and the line breaks are all encoded, the last as %0A.
    // The referrer was not given, and `qs` leaves out undefined values.
    const body =
      'Feedback%5Bproperty_id%5D=577&Feedback%5Bvid%5D=v%261&Feedback%5Bfeedback%5D=maya%0ASlow%0Abag';
    expect(sandbox().requests).toMatchObject([
      { status: 503 },
      { path: '/site_feedback/feedbacks/add', body, status: 200 },
    ]);
    expect(onSubmit).toHaveBeenLastCalledWith({ vid: 'v&1', feedback: 'maya\nSlow\nbag' });

    pressButton('Close');
    await pressWhenShown('Report a Site Issue');
    // The old form held 'maya', so an empty field proves that the reopened one is new.
    expect(await screen.findByLabelText('Email')).toHaveDisplayValue('');
    expect(screen.queryByText(THANKS)).toBeNull();
  });
});
