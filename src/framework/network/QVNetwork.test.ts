/*
 * Runs `QVNetwork` on a fake transport. Each interceptor appends its mark to the data, so the
 * result shows which ones are installed and in what order they ran.
 */
import type { HttpResponse } from '@/platform/http/HttpClient';
import type { Transport } from '@/platform/http/types';
import { QVNetwork } from './QVNetwork';

/**
 * Jest hoists the mock factory above this and lets it refer only to outside variables whose names
 * begin with `mock`. The body is JSON text, so it arrives as `body` without the quotes.
 */
const mockAnswer = { status: 200, statusText: 'OK', headers: {}, setCookies: [], body: '"body"' };
jest.mock('@/platform/http/transport', () => ({
  transport: (async (url) => {
    if (url === '/broken') throw new Error('broken');
    return { ...mockAnswer, url };
  }) satisfies Transport,
}));

const appending = (mark: string) => (response: HttpResponse) => ({
  ...response,
  data: `${response.data}${mark}`,
});

test('manages one response interceptor and leaves those of its callers alone', async () => {
  const network = new QVNetwork({ responseIntercept: appending('-first') });
  network.instance.interceptors.response.use(appending('-own'));
  expect((await network.get('/')).data).toBe('body-first-own');

  // The replacement is registered anew, behind the caller's own interceptor, hence `-own` before
  // `-second`.
  network.setInterceptor({ responseIntercept: appending('-second') });
  expect((await network.post('/', {})).data).toBe('body-own-second');

  network.setInterceptor({});
  expect((await network.get('/')).data).toBe('body-own');
});

test('an error handler alone replaces failures and passes answers through', async () => {
  const network = new QVNetwork({ responseError: () => ({ ...mockAnswer, url: '', data: 'recovered' }) });
  expect((await network.get('/broken')).data).toBe('recovered');
  expect((await network.get('/')).data).toBe('body');
});
