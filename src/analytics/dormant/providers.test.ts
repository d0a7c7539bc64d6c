/*
 * Exercises the dispatcher together with the Adobe, Google, Leanplum and Marketing Cloud
 * providers, comparing what reaches the vendors with what callers passed in. Most cases build a
 * dispatcher around one provider, call a public operation and read the recorded vendor calls or a
 * spied network method. Device details include a pending user agent, so the cases also cover work
 * done before asynchronous setup completes.
 */
import qs from 'qs';
import { NativeModules } from 'react-native';
import { sleep } from '@/foundation/utils/sleep';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { stageVendorAnswer, vendorCalls } from '@/platform/vendors/recording';
import { adobeHits, sentTo } from '@/testing/vendors';
import { type AdobeAnalyticsConfig, AdobeAnalyticsProvider } from './AdobeAnalyticsProvider';
import { AdobeMarketingCloudProvider } from './AdobeMarketingCloudProvider';
import { Analytics } from './Analytics';
import { GoogleAnalyticsProvider } from './google/GoogleAnalyticsProvider';
import { LeanplumProvider } from './LeanplumProvider';

/**
 * The user agent is a promise while the other fields are plain values, which lets one fixture
 * cover both early and late reads.
 */
const deviceInfo = {
  userAgent: Promise.resolve('Phone'),
  osType: 'ios',
  osVersion: '17',
  appName: 'shop',
  appId: 'com.shop',
  appVersion: '1.0',
};
const knit = { category: 'KNITS', identifier: '100', quantity: 2, price: '59.50', coupons: ['A', 'B'] };
/**
 * Has no category or coupons, so the expected strings show how gaps are written.
 */
const sock = { identifier: '200', quantity: 3, price: '10.10' };

const adobe = (config?: Partial<AdobeAnalyticsConfig>) =>
  new AdobeAnalyticsProvider(deviceInfo, { appId: 'launch', ...config });

// Puts back the real post method on the QVNetwork prototype after the spy below.
afterEach(() => jest.restoreAllMocks());

describe('the dispatcher', () => {
  // The key checkoutoption is lower case on purpose: the lookup for 'checkoutOption' must still
  // find it.
  class Banner {
    analytics = { click: { generic: 'Home banner' }, checkoutoption: 'Delivery' };
  }

  // Text is used as it stands and a missing source gives 'unknown'. An object is searched for its
  // own entry, and without one its class name, 'Banner', is the answer.
  it.each([
    ['Text', 'click', 'generic', 'Text'],
    [undefined, 'click', 'generic', 'unknown'],
    [new Banner(), 'click', 'generic', 'Home banner'],
    [new Banner(), 'click', 'product', 'Banner'],
    [new Banner(), 'checkoutOption', undefined, 'Delivery'],
    [new Banner(), 'purchase', undefined, 'Banner'],
  ])('finds the category of %p for %s/%s', (source, action, key, category) => {
    expect(new Analytics([]).geteventCategoryFromComponent(source, action, key)).toBe(category);
  });

  it('lets the caller’s fields win, through a family entry called on its own', () => {
    // Taking the function out of its family shows that it works without a receiver.
    const { generic } = new Analytics([adobe()]).click;
    generic('Home banner', {});
    // An empty action from the caller replaces the default 'click', and the name is then written
    // without a leading space.
    generic('Home banner', { eventAction: '' });
    expect(sentTo('adobe', 'trackAction')).toEqual([['click Home banner'], ['Home banner']]);
  });

  it('sends page views away from the phones', () => {
    // Screen views are switched off, so the Android call leaves no trace. The web call goes out as
    // a page view and gets through, leaving 'Page' alone.
    const provider = adobe({ disabledEvents: { screenview: true } });
    new Analytics([provider], 'android').screenview('Phone', {});
    new Analytics([provider], 'web').screenview('Page', {});
    expect(sentTo('adobe', 'trackState')).toEqual([['Page']]);
  });
});

describe('the Adobe provider', () => {
  it('starts the SDK in order, survives a failed start and resolves the device later', async () => {
    // Staged before the provider is built, because the constructor already calls start.
    stageVendorAnswer('adobe', 'start', new Error('offline'));
    const provider = adobe({ debug: true });

    // Checked with no await in between, so the whole sequence must happen synchronously, with the
    // extensions registered before start.
    expect(vendorCalls().map(({ vendor, method }) => `${vendor} ${method}`)).toEqual([
      'adobe setLogLevel',
      'adobe configureWithAppId',
      'adobe.lifecycle registerExtension',
      'adobe.identity registerExtension',
      'adobe.signal registerExtension',
      'adobe.analytics registerExtension',
      'adobe lifecycleStart',
      'adobe start',
    ]);
    expect(provider.userAgent).toBe('');
    // Gives the user agent's promise a turn to settle; until then the field reads as an empty
    // string.
    await sleep(0);
    expect(provider.userAgent).toBe('Phone');
  });

  it('sends its built-in commerce hits with exact totals', () => {
    const analytics = new Analytics([adobe()]);
    analytics.add.product('PDP', knit);
    analytics.refund.partial('Order', [sock], { identifier: 'O1' });
    analytics.purchase('Order', [knit, sock, {}], { identifier: 'O1' });

    // Product text is category;ID;quantity;total. The knit gives 2 × 59.50 = 119 and the sock 3 ×
    // 10.10 = 30.3, which must not show a binary rounding tail. The empty product becomes ';;0;0',
    // and the partial refund sends a name without data.
    expect(sentTo('adobe', 'trackAction')).toEqual([
      ['addToCart', { '&&events': 'scAdd', '&&products': 'KNITS;100;2;119' }],
      ['refundPartial Order'],
      [
        'purchase',
        { '&&events': 'purchase', '&&products': 'KNITS;100;2;119,;200;3;30.3,;;0;0', purchaseId: 'O1' },
      ],
    ]);
  });

  it('prefers a normalizer, unless the operation is switched off', () => {
    // hitName and hitType steer the sending and are taken out of the data, so size is what
    // remains.
    const normalize = () => ({ hitName: 'Mine', hitType: 'trackState' as const, size: 'M' });
    const analytics = new Analytics([
      adobe({
        eventNormalizers: { addProduct: normalize, removeProduct: normalize },
        disabledEvents: { removeProduct: true },
      }),
    ]);
    analytics.add.product('PDP', knit);
    // Has a normalizer too, but being disabled takes precedence, so one hit is expected in total.
    analytics.remove.product('Bag', knit);
    expect(adobeHits()).toEqual([{ type: 'trackState', name: 'Mine', data: { size: 'M' } }]);
  });
});

it('replays queued measurement-protocol calls once, with collected data on the next hit only', async () => {
  // Rejecting the posts shows that a failed first hit neither surfaces as an error nor stops the
  // second.
  const post = jest.spyOn(QVNetwork.prototype, 'post').mockRejectedValue(new Error('offline'));
  const analytics = new Analytics([
    new GoogleAnalyticsProvider(deviceInfo, { trackerId: Promise.resolve('UA-1'), clientId: 'c' }),
  ]);

  // Checkout and impression are only collected. The generic click is the first real hit and
  // carries them; the screen view after it must go out bare.
  analytics.checkout('Bag', [knit, sock], { step: 1 });
  analytics.impression.product('List', { identifier: '300', list: 'Sale' });
  analytics.click.generic('Home', { name: 'Hero', gaQueryParams: { cd1: 'x' } });
  analytics.screenview('Bag', {});
  // The tracker ID is still pending here, so the calls are sitting in the provider's queue.
  expect(post).not.toHaveBeenCalled();
  await sleep(0);

  const session = { v: '1', tid: 'UA-1', cid: 'c', ua: 'Phone' };
  // Parsing the body turns numbers into text, hence '1' for the version and step and '2' for the
  // quantity. Knit's second coupon is not sent, and the screen view has no aiid because the device
  // details give no installer ID.
  expect(post.mock.calls.map(([, body]) => qs.parse(String(body)))).toEqual([
    {
      ...session,
      ...{ pr1id: '100', pr1ca: 'KNITS', pr1cc: 'A', pr1pr: '59.50', pr1qt: '2' },
      ...{ pr2id: '200', pr2pr: '10.10', pr2qt: '3', pa: 'checkout', cos: '1' },
      ...{ il1nm: 'Sale', il1pi1id: '300' },
      ...{ t: 'event', ec: 'Home', ea: 'click', el: 'Hero', cd1: 'x' },
    },
    { ...session, t: 'screenview', an: 'shop', cd: 'Bag', av: '1.0', aid: 'com.shop' },
  ]);
});

it('tracks a Leanplum purchase product by product, then its revenue', () => {
  const analytics = new Analytics([new LeanplumProvider(deviceInfo, { appId: 'app', key: 'key' })]);
  // The revenue equals the line totals, 119 + 30.3, and is passed as text but expected as a
  // number.
  analytics.purchase('Order', [knit, sock], { identifier: 'O1', revenue: '149.3' });

  // Objects are matched partially, but the array length must agree, so exactly three calls are
  // required. Coupons are spread over numbered fields.
  expect(sentTo('leanplum', 'track')).toMatchObject([
    [
      'purchaseDetail',
      undefined,
      undefined,
      { component: 'Order', coupon1: 'A', coupon2: 'B', transactionIdentifier: 'O1' },
    ],
    ['purchaseDetail', undefined, undefined, { identifier: '200' }],
    ['Purchase', 149.3, undefined, { component: 'Order', identifier: 'O1' }],
  ]);
});

it('uses the Marketing Cloud bridge only where the native module exists', () => {
  // Builds a fresh provider on each call, so the second call can notice a native module that was
  // absent during the first.
  const search = () =>
    new Analytics([new AdobeMarketingCloudProvider(deviceInfo)]).search.generic('Search', {
      term: 'polo',
      count: 3,
      other: 1,
    });
  expect(search).not.toThrow();

  const native = { collectLifecycleData: jest.fn(), trackAction: jest.fn() };
  NativeModules.RNAdobeMarketingCloud = native;
  search();
  expect(native.collectLifecycleData).toHaveBeenCalledTimes(1);
  // The field other is missing from the expected data: the term and count pass through, unlisted
  // fields do not.
  expect(native.trackAction.mock.calls).toEqual([
    ['search', { component: 'Search', term: 'polo', count: 3 }],
  ]);
});
