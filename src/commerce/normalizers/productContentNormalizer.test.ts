import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { fakeDevice } from '@/testing/device';
import { donationNormalizer } from './donationNormalizer';
import { productContentNormalizer } from './productContentNormalizer';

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

it('stores only the switches that the preferences name', async () => {
  fakeDevice.storage.set('enableAppleLogin', 'true');
  productContentNormalizer({ mulesoftEnabled: null, enableGoogleLogin: 1 });
  await sleep(0);
  expect(Object.fromEntries(fakeDevice.storage)).toEqual({
    mulesoftEnabled: 'false',
    enableGoogleLogin: 'true',
    enableAppleLogin: 'true',
  });
});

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

it('labels amounts as whole prices', () => {
  expect(donationNormalizer([25, '1000'])).toEqual([
    { id: '25', value: '25', label: '$25' },
    { id: '1000', value: '1000', label: '$1,000' },
  ]);
});
