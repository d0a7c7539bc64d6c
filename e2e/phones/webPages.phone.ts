import { expect, test } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { onPhone } from './onPhone';

test(
  'on Android a web page opens no window outside the app, and does not learn where the shopper is',
  onPhone({ bundle: 'android' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('faq'));
    expect(phone.propsOf('RNCWebView')).toMatchObject([
      { geolocationEnabled: false, setSupportMultipleWindows: false },
    ]);
  }),
);

test(
  'a web page that a phone cannot load says so in the app’s words, and can be tried again',
  onPhone({ bundle: 'ios' }, async (phone) => {
    await phone.find('tab', 'Account');
    await phone.openLink(appLink('faq'));
    const error = {
      url: 'https://shop.example/faq',
      code: -1009,
      domain: 'NSURLErrorDomain',
      description: '',
    };
    phone.views.fire(await phone.find('web page', /./), 'topLoadingError', error);
    await phone.see(/Something went wrong/);
    expect(phone.words()).not.toContain(error.domain);
    await phone.press('button', 'Try again');
    expect(phone.words()).not.toContain('Something went wrong');
  }),
);
