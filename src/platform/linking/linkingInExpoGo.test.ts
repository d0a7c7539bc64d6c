/*
 * Checks how links are translated when the app runs under another app's address. The fake device
 * supplies the launch URL and records what reaches the system.
 */
import { fakeDevice } from '@/testing/device';
import { linking as system } from './linking';
import { linkingInExpoGo } from './linkingInExpoGo';

const linking = linkingInExpoGo(system, 'shop');

// Only what follows "/--/" in an exp address is a link. An empty rest gives null, and a web
// address stays whole.
it.each([
  ['exp://192.168.1.5:8081', null],
  ['exp://192.168.1.5:8081/--/', null],
  ['exp://192.168.1.5:8081/--/product/1?color=red', 'shop://product/1?color=red'],
  ['https://shop.example/--/sale', 'https://shop.example/--/sale'],
])('takes a launch with %s for %s', async (url, link) => {
  fakeDevice.initialURL = url;
  expect(await linking.getInitialURL()).toBe(link);
});

it("opens the app's own links without asking the system", async () => {
  const listener = jest.fn();
  const stop = linking.onOpenURL(listener);
  await linking.openURL('shop://cart');
  stop();

  expect(listener.mock.calls).toEqual([['shop://cart']]);
  expect(fakeDevice.openedLinks).toEqual([]);
});
