/*
 * Checks what bootstrap builds, publishes and starts, mostly with server-side apps, which go
 * through construction without putting up any screens.
 */
import { appConfig } from '@/app/appConfig';
import { Injector } from '@/framework/di/Injector';
import { Navigation } from '@/platform/navigation/Navigation';
import { fakeDevice } from '@/testing/device';
import { QVAppBeta } from './QVAppBeta';
import { APP_VERSION_TOKEN, STATE_STORE_TOKEN } from './tokens';

test('an app that runs an update names it in its version', async () => {
  const config = { ...appConfig, version: '2.15.9', serverSide: true };
  expect((await QVAppBeta.bootstrap(config)).version).toMatch(/^2\.15\.9\nenv:/);

  // With a running update in storage, its label takes a line of its own between version and
  // environment.
  fakeDevice.storage.set('sandbox.update.running', JSON.stringify({ label: 'v7', deploymentKey: 'key' }));
  expect((await QVAppBeta.bootstrap(config)).version).toMatch(/^2\.15\.9\nv7\nenv:/);
});

test('a server-side app is built and published, but gets no store and is not started', async () => {
  const getInitialURL = jest.fn();
  const app = await QVAppBeta.bootstrap({ ...appConfig, serverSide: true, getInitialURL });

  expect(Injector.get(APP_VERSION_TOKEN)).toBe(app.version);
  expect(Injector.get(STATE_STORE_TOKEN)).toBeUndefined();
  // startApplication would ask for the launch URL and put up the tabs, so an uncalled mock and
  // empty stacks show that it did not run.
  expect(getInitialURL).not.toHaveBeenCalled();
  expect(Navigation.getTabs().stacks).toEqual([]);
});

test('bootstrap starts an app of the class it is called on, whose router settings win over the app’s', async () => {
  // The mock is an instance field and hides the inherited method, so nothing really starts.
  class Kiosk extends QVAppBeta {
    override startApplication = jest.fn();
  }
  const webShell = () => null;
  const analytics = { screenview: jest.fn() };
  const app = await Kiosk.bootstrap({
    webShell,
    analytics: { screenview: jest.fn() },
    router: { routes: [], analytics },
  });

  expect(app.startApplication).toHaveBeenCalledTimes(1);
  expect(app.router.options.shell).toBe(webShell);
  // Two separate analytics objects are configured, and toBe compares identity, which shows that
  // the router's one was used.
  expect(app.router.options.analytics).toBe(analytics);
});
