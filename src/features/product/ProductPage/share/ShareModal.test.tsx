/*
 * Drives the share panel through the rendered app with fake timers, a fake device and recorded
 * vendor calls. The cases follow the panel's life: closing by time or back key, the link it asks
 * for, sharing without the SDK, and what happens when the link comes too late or fails. Time moves
 * only through passTime, so the order of presses, rerenders and waits decides what each case
 * proves.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { logError } from '@/foundation/errors/logError';
import { env } from '@/framework/env/env';
import { appsFlyer } from '@/platform/vendors/appsFlyer/appsFlyer';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { fakeDevice, pressBack } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { ShareModal, type ShareModalProps } from './ShareModal';

jest.mock('@/foundation/errors/logError');

/**
 * The two spaces in the title are deliberate: each one becomes its own hyphen, so the expected
 * slug is cable--knit-sweater.
 */
const product = aProduct({ id: 'P1', title: 'Cable  Knit Sweater', c_CategoryCode: 'MEN' });
const variant = { id: '123', priceType: 'basic' as const, optionValues: [] };
const pressShare = () => fireEvent.press(screen.getByRole('button', { name: 'Share' }));
/**
 * The first argument of the first recorded link request, or undefined when none was sent.
 */
const linkRequest = () => sentTo('appsFlyer', 'generateInviteLink')[0]?.[0];

/**
 * Props that are passed replace the default as a whole, so a story case gets neither isPDP nor a
 * product. The fake timers must be on before rendering, because the panel starts its timer and its
 * slide then.
 */
function showPanel(props: Partial<ShareModalProps> = { isPDP: true, product }) {
  jest.useFakeTimers();
  const handlers = { onCloseModal: jest.fn(), setShareAnimationState: jest.fn() };
  renderWithApp(<ShareModal showModal {...handlers} {...props} />);
  return handlers;
}

// Each case switches to fake timers through showPanel, so they are put back here for whatever runs
// next.
afterEach(() => jest.useRealTimers());

describe('ShareModal', () => {
  it('asks to close after ten seconds, and is gone when it has slid up', async () => {
    const handlers = showPanel();
    await passTime(9999);
    expect(handlers.onCloseModal).not.toHaveBeenCalled();
    await passTime(1);
    expect(handlers.onCloseModal).toHaveBeenCalledTimes(1);

    // The panel only asks to close; its owner has to lower showModal, which this rerender does. At
    // first the only report is still true, as false follows when the slide up has finished.
    screen.rerender(<ShareModal showModal={false} isPDP product={product} {...handlers} />);
    expect(handlers.setShareAnimationState.mock.calls).toEqual([[true]]);
    await passTime(500);
    expect(handlers.setShareAnimationState.mock.calls).toEqual([[true], [false]]);
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('takes the back key while it is open, and leaves it to the page afterwards', () => {
    const handlers = showPanel();
    expect(pressBack()).toBe(true);
    expect(handlers.onCloseModal).toHaveBeenCalledTimes(1);
    screen.rerender(<ShareModal showModal={false} isPDP product={product} {...handlers} />);
    expect(pressBack()).toBe(false);
  });

  // The rows show that a variant's id wins over the product's, that a missing category drops its
  // part of the path, that characters such as ? and # are escaped, and that a story's path is
  // passed on as it is.
  it.each([
    [{ isPDP: true, product, variant }, 'MEN/cable--knit-sweater/123.html', '123'],
    [{ isPDP: true, product }, 'MEN/cable--knit-sweater/P1.html', ''],
    [{ isPDP: true, product: { ...product, c_CategoryCode: undefined } }, 'cable--knit-sweater/P1.html', ''],
    [{ isPDP: true, product: { ...product, title: 'Why? #1/2' } }, 'MEN/why%3F-%231%2F2/P1.html', ''],
    [{ screenTitle: 'Autumn', path: 'feed/core/7' }, 'feed/core/7', ''],
  ])(
    'shares a link to what is on show, then closes (%#)',
    async (props, deep_link_value, deeplinkedProductId) => {
      const { onCloseModal } = showPanel(props);
      pressShare();
      await passTime(0);

      expect(linkRequest()).toEqual({
        channel: 'mobile_share',
        campaign: 'myCampaign',
        customerID: '',
        userParams: { deep_link_value, deeplinkedProductId },
      });
      expect(fakeDevice.shared).toMatchObject([
        { url: expect.stringContaining(encodeURIComponent(deep_link_value)) },
      ]);
      expect(onCloseModal).toHaveBeenCalledTimes(1);
    },
  );

  it('shares the web shop’s page where no attribution SDK is linked', async () => {
    // Turns off the check that handleShare makes first, so it skips the link request and shares
    // the web shop's address with the same path.
    const sdk = jest.replaceProperty(appsFlyer, 'isAvailable', false);
    const { onCloseModal } = showPanel({ isPDP: true, product, variant });
    pressShare();
    await passTime(0);

    expect(fakeDevice.shared).toMatchObject([
      { url: `${env.app.siteName}/MEN/cable--knit-sweater/123.html` },
    ]);
    expect(onCloseModal).toHaveBeenCalledTimes(1);
    sdk.restore();
  });

  it('shares nothing once the shopper has closed it before there was a link', async () => {
    const makeLink = jest.spyOn(appsFlyer, 'generateInviteLink').mockImplementation();
    const handlers = showPanel();
    pressShare();
    screen.rerender(<ShareModal showModal={false} isPDP product={product} {...handlers} />);
    // The second argument is the success callback. Calling it by hand after the rerender stands
    // for a link that arrives when the panel has already been closed.
    makeLink.mock.calls[0]?.[1]('https://shop.onelink.example/a');
    await passTime(0);
    expect(fakeDevice.shared).toEqual([]);
    makeLink.mockRestore();
  });

  it('stays open, without a timer, when no link can be made', async () => {
    const failure = new Error('No link');
    stageVendorAnswer('appsFlyer', 'generateInviteLink', failure);
    const { onCloseModal } = showPanel();
    pressShare();
    // Twice the ten seconds of the automatic close, so a timer still running after the press would
    // have called onCloseModal.
    await passTime(20_000);

    expect(logError).toHaveBeenCalledWith(failure);
    expect(fakeDevice.shared).toEqual([]);
    expect(onCloseModal).not.toHaveBeenCalled();
  });
});
