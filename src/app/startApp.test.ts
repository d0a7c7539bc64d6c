/*
 * Runs the real start-up once and checks what it leaves behind: the app instance, the five tabs in
 * their order and the crash reporting. `startApp` returns nothing, so the test waits for
 * `appInstancePromise`. A failed start resolves that with undefined, and the version check then
 * fails.
 */
import { appInstancePromise } from '@/framework/app/appInstance';
import { env } from '@/framework/env/env';
import { Navigation } from '@/platform/navigation/Navigation';
import { vendorCalls } from '@/platform/vendors/recording';
import { WebViewCrashDetector } from '@/platform/webView/WebViewCrashDetector';
import { startApp } from './startApp';

test('start-up puts up the tabs, hands out the app and reports web-view crashes', async () => {
  startApp();
  const app = await appInstancePromise;
  expect(app?.version).toContain(`${env.app.version}\nenv:`);
  expect(Navigation.getTabs().stacks.flat()).toEqual([
    'FOR_YOU_TAB',
    'SHOP_TAB',
    'DISCOVER_TAB',
    'STORES_TAB',
    'QM_ACCOUNT_TAB',
  ]);

  WebViewCrashDetector.emit({ parameters: 'size chart' });
  expect(vendorCalls('dynatrace', 'reportStringValue').map(({ args }) => args)).toContainEqual([
    'WebView crash',
    'source',
    'size chart',
  ]);
});
