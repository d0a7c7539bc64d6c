/*
 * Checks how site preferences typed by hand become settings: which forms are accepted, what is
 * left out and reported, which switches are stored on the device, and how redirects become app
 * links. One case carries the result on to the Klarna check, and the last covers the labels of
 * donation amounts.
 */
import { checkAvailabilityKlarnaPayment } from '@/commerce/payments/klarna';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { tellDeveloper } from '@/platform/failures/tellDeveloper';
import { fakeDevice } from '@/testing/device';
import { aCart, aCartLine, aVariantProduct, usd } from '@/testing/records';
import { donationNormalizer } from './donationNormalizer';
import { productContentNormalizer } from './productContentNormalizer';

// Replaces the reporter with a mock that records its calls, so the messages can be compared below.
jest.mock('@/platform/failures/tellDeveloper');

// A wrong kind of value leaves the setting out, while the Klarna and redirect members keep usable
// empty values.
it('gives safe settings when the preferences are missing or of the wrong kind', () => {
  expect(
    productContentNormalizer({ maxStockLevel: '12', 'privacy-act-data': {}, giftCardBanner: null }),
  ).toEqual({
    klarna: false,
    klarnaExpress: false,
    klarnaSettings: { threshold: [], notAllowedStates: [] },
    searchRedirects: {},
    useDynamicSizeChart: false,
  });
});

it('reads what people have typed, and names what it has to leave out', () => {
  // Amounts arrive as one text or as a list. The commas in `50,100,1,000` both separate amounts
  // and group thousands, and it must read as 50, 100 and 1000.
  const settings = productContentNormalizer({
    HomeCSPhoneNumber: 18005550199,
    giftCardBanner: false,
    giftcards: {
      customPGC: 1010,
      giftCardAmounts: { traditional: '50,100,1,000', virtual: ['$50', '1,000', {}, 'x'] },
    },
    klarna: {
      klarnaEnabled: 'yes',
      klarnaThreshold: [{ payNowMin: '', payNowMax: '$1,000.00' }],
      klarnaNotAllowedStates: ['HI ', {}, 'NM'],
    },
    searchRedirects: { sale: 5, odd: {}, bag: `${env.app.urlScheme}://cart` },
  });
  expect(settings).toMatchObject({
    homeCSPhoneNumber: '18005550199',
    giftCardBanner: undefined,
    giftCards: {
      customPGC: '1010',
      traditional: { amounts: [50, 100, 1000] },
      virtual: { amounts: [50, 1000] },
    },
    klarna: true,
    klarnaSettings: { threshold: [{ payNowMax: '1000' }], notAllowedStates: ['HI', 'NM'] },
    searchRedirects: { sale: '', bag: `${env.app.urlScheme}://cart` },
  });
  // The whole list is compared, so a value that was accepted, such as the number 5 as a redirect,
  // must not be reported.
  expect(jest.mocked(tellDeveloper).mock.calls.flat()).toEqual([
    "The site settings.giftCardBanner can't be read and is left out: false",
    "The site settings.giftcards.giftCardAmounts.virtual[2] can't be read and is left out: {}",
    'The site settings.giftcards.giftCardAmounts.virtual[2] can\'t be read and is left out: "x"',
    "The site settings.klarna.klarnaNotAllowedStates[1] can't be read and is left out: {}",
    "The site settings.searchRedirects.odd can't be read and is left out: {}",
  ]);
});

// A limit that can't be read has to rule Klarna out, not count as having no limit.
it.each(['about $35', true, {}])('no total keeps to a Klarna limit like %j', (payNowMin) => {
  const { klarnaSettings } = productContentNormalizer({ klarna: { klarnaThreshold: [{ payNowMin }] } });
  const bag = aCart({ items: [aCartLine()], productDetails: [aVariantProduct()], total: usd(100) });
  expect(checkAvailabilityKlarnaPayment(true, klarnaSettings, bag)).toBe(false);
});

it('stores only the switches that the preferences name', async () => {
  // Stored beforehand and not named by the preferences, so it must keep its value.
  fakeDevice.storage.set('enableAppleLogin', 'true');
  productContentNormalizer({ mulesoftEnabled: null, enableGoogleLogin: 1 });
  // Gives pending writes a turn before the storage is compared.
  await sleep(0);
  // The storage holds texts: null is written as `false` and 1 as `true`.
  expect(Object.fromEntries(fakeDevice.storage)).toEqual({
    mulesoftEnabled: 'false',
    enableGoogleLogin: 'true',
    enableAppleLogin: 'true',
  });
});

// The site's own address changes to the app's scheme, and a link already in that scheme stays as
// it is.
it('turns search redirects into app links, and blanks those to other sites', () => {
  const { siteName, urlScheme } = env.app;
  const searchRedirects = {
    sale: `${siteName}/sale`,
    bag: `${urlScheme}://cart`,
    ad: 'https://elsewhere.example/x',
  };
  expect(productContentNormalizer({ searchRedirects }).searchRedirects).toEqual({
    sale: `${urlScheme}://sale`,
    bag: `${urlScheme}://cart`,
    ad: '',
  });
});

// A number and a text give the same kind of entry. Only the label has the currency sign and the
// thousands comma.
it('labels amounts as whole prices', () => {
  expect(donationNormalizer([25, '1000'])).toEqual([
    { id: '25', value: '25', label: '$25' },
    { id: '1000', value: '1000', label: '$1,000' },
  ]);
});
