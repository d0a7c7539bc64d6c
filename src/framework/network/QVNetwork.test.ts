import type { AxiosAdapter, AxiosResponse } from 'axios';
import { QVNetwork } from './QVNetwork';

const adapter: AxiosAdapter = async (config) => {
  if (config.url === '/broken') throw new Error('broken');
  return { data: 'body', status: 200, statusText: 'OK', headers: {}, config };
};
const appending = (mark: string) => (response: AxiosResponse) => ({
  ...response,
  data: `${response.data}${mark}`,
});

test('manages one response interceptor and leaves those of its callers alone', async () => {
  const network = new QVNetwork({ adapter, responseIntercept: appending('-first') });
  network.instance.interceptors.response.use(appending('-own'));
  expect((await network.get('/')).data).toBe('body-first-own');

  network.setInterceptor({ responseIntercept: appending('-second') });
  expect((await network.post('/', {})).data).toBe('body-own-second');

  network.setInterceptor({});
  expect((await network.get('/')).data).toBe('body-own');
});

test('an error handler alone replaces failures and passes answers through', async () => {
  const network = new QVNetwork({ adapter, responseError: () => ({ data: 'recovered' }) });
  expect((await network.get('/broken')).data).toBe('recovered');
  expect((await network.get('/')).data).toBe('body');
});
