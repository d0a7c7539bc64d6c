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
