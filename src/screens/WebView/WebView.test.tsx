/*
 * Checks which page the web view screen asks for and with which headers, how long the loader
 * covers it, and where the opener's scripts run. The platform's web view is replaced by one that
 * draws nothing, so page events are fired at its props by hand and injected scripts land in a
 * shared mock. Tests of the source call `getPageSource` directly; the others launch the app and
 * open a path with route data.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { jsRemoveWebViewComponents } from '@/foundation/storefront/pageScripts';
import { env } from '@/framework/env/env';
import { WebView as PageView } from '@/platform/webView/WebView';
import { launchApp } from '@/testing/launchApp';
import { getPageSource } from './getPageSource';

/**
 * The name must begin with `mock`: Jest lifts `jest.mock` above the other code and lets its
 * factory refer only to outside variables named so.
 */
const mockInject = jest.fn();
jest.mock('@/platform/webView/WebView', () => ({
  WebView({ ref }: { ref: { current: unknown } }) {
    ref.current = { injectJavaScript: mockInject };
    return null;
  },
}));

const { siteName, dataSource } = env.app;

async function openPage(path: string, data?: object) {
  const { navigator } = await launchApp();
  await act(() => navigator.open(path, data));
}

const page = () => screen.UNSAFE_getByType(PageView);
/**
 * The event name maps to a prop, so "loadEnd" calls `onLoadEnd`. The async `act` also lets a
 * handler's promises settle before the test goes on.
 */
const send = (event: string, payload?: object) => act(async () => fireEvent(page(), event, payload));
const isCovered = () => screen.queryByRole('progressbar', { name: 'Loading' }) !== null;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Rows two to four begin with the storefront's address but name another host: by a longer name, by
// a user part before the @, or by one more character. Comparing only the beginning would accept
// them.
test.each([
  [`${siteName}/faq`, true],
  [`${siteName}.evil.example/faq`, false],
  [`${siteName}@evil.example/faq`, false],
  [`${siteName}0/faq`, false],
  ['https://reviews.example/form', false],
])("the storefront's credential goes with %s: %s", (uri, isSent) => {
  jest.replaceProperty(env.app, 'dataSource', { ...dataSource, hostAuth: 'shop:secret' });
  // `toEqual` treats an undefined field like a missing one, so this also matches headers without
  // an Authorization.
  expect(getPageSource({ uri }, '/external')).toEqual({
    uri,
    headers: {
      credentials: 'same-origin',
      Authorization: isSent ? `Basic ${btoa('shop:secret')}` : undefined,
    },
  });
});

test("the opener's headers win over the defaults, and its HTML over its address", () => {
  const data = { uri: siteName, headers: { Authorization: 'Bearer mine' } };
  expect(getPageSource(data, '')).toMatchObject({ headers: data.headers });
  expect(getPageSource({ ...data, html: '<p>Hi</p>' }, '')).toEqual({ html: '<p>Hi</p>' });
});

test("an unknown path shows the storefront's page, cleaned up, and covered until it has loaded", async () => {
  // A null address counts as not given, and headers of the wrong form are left out alone, so the
  // title survives both.
  await openPage('/customerservice?cid=cs-privacy-notice', { title: 'Privacy', uri: null, headers: 'text' });

  expect(screen.getByRole('heading', { name: 'Privacy' })).toBeTruthy();
  expect(page().props.source.uri).toBe(`${siteName}/customerservice?cid=cs-privacy-notice`);
  expect(Object.keys(page().props.source.headers)).toEqual(['credentials', 'Authorization']);
  expect(page().props.injectedJavaScript).toContain(jsRemoveWebViewComponents);
  expect(isCovered()).toBe(true);
  await send('loadEnd', { url: siteName });
  expect(isCovered()).toBe(false);
});

test('a script with what is the shopper’s own runs in the storefront’s pages alone, and tells each what is so by then', async () => {
  const saved = ['1'];
  const storefrontScript = () => `saved = ${JSON.stringify(saved)}`;
  await openPage('/external', { uri: `${siteName}/journal`, storefrontScript });
  // `injectedJavaScript` is not bound to the storefront's address, so the shopper's data must not
  // be part of it.
  expect(page().props.injectedJavaScript).not.toContain('saved');

  await send('loadEnd', { url: `${siteName}.evil.example/` });
  expect(mockInject).not.toHaveBeenCalled();
  await send('loadEnd', { url: `${siteName}/journal` });
  expect(mockInject).toHaveBeenLastCalledWith('saved = ["1"]');
  // The script is a function that is called at each load in the storefront, so the next page gets
  // both entries.
  saved.push('2');
  await send('loadEnd', { url: `${siteName}/journal/2` });
  expect(mockInject).toHaveBeenLastCalledWith('saved = ["1","2"]');
});

// Each row holds one ill-formed field: a method other than POST, and a credential without a
// password. The valid address and title are lost with it, and the screen falls back to the
// storefront's page of the path.
test.each([{ method: 'GET' }, { basicAuthCredential: { username: 'me' } }])(
  'route data with %j is discarded whole',
  async (field) => {
    await openPage('/external', { uri: 'https://reviews.example', title: 'Reviews', ...field });

    expect(page().props.source.uri).toBe(`${siteName}/external`);
    expect(screen.queryByText('Reviews')).toBeNull();
  },
);

test("the opener's answers to messages cover and uncover the page, and its failure is shown", async () => {
  // The three messages are answered in this order: busy, no answer, failure. No answer leaves the
  // page covered, and the failure uncovers it.
  const onMessage = jest.fn().mockResolvedValueOnce({ loading: true }).mockResolvedValueOnce(undefined);
  onMessage.mockRejectedValueOnce(new Error('The design is sold out'));
  await openPage('/external', { onMessage });
  // Ends the first load, so that from here on only messages can cover the page.
  await send('loadEnd', { url: siteName });

  await send('message', { data: 'add' });
  await send('message', { data: 'progress' });
  expect(isCovered()).toBe(true);

  await send('message', { data: 'done' });
  expect(await screen.findByText('The design is sold out')).toBeTruthy();
  expect(isCovered()).toBe(false);
});

test('the exchange page stays covered for a while after its load, which ends the monitoring action', async () => {
  const leaveAction = jest.fn();
  await openPage('/external', { androidExchangeOrderView: true, dynatraceAction: { leaveAction } });
  // Set after the launch, which runs on real timers, and before the load end, which starts the
  // delay.
  jest.useFakeTimers();
  await send('loadEnd', { url: siteName });
  expect(leaveAction).toHaveBeenCalledTimes(1);

  // Twelve seconds, as this is a development environment.
  act(() => jest.advanceTimersByTime(11_999));
  expect(isCovered()).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(isCovered()).toBe(false);
});
