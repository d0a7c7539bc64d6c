/*
 * Checks how an environment's name picks its content, that a missing content server yields an
 * empty list without a request, and that a second fetch sees new content and drops what it cannot
 * read.
 */
import { env } from '@/framework/env/env';
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { fetchCMSShopData, getContentEnvironment } from './fetchCMSShopData';
import { ContentManagementSystemEnvironment } from './types';

const { UAT, NONE, PROD } = ContentManagementSystemEnvironment;

// The first name holds both "dev" and "store", so it also fixes the order of the checks: "dev"
// wins.
it.each([
  ['qm_dev_store', UAT],
  ['tamsel_store', PROD],
  ['qm_prod', PROD],
  ['ru_vizad', PROD],
  ['qm_staging', NONE],
  [undefined, NONE],
])('chooses the content environment for %s', (envName, environment) => {
  expect(getContentEnvironment(envName)).toBe(environment);
});

it('asks nobody where there is no content server, which is no failure', async () => {
  const setting = jest.replaceProperty(env.app, 'cms', {});
  expect(await fetchCMSShopData('shop')).toEqual([]);
  expect(requestsTo('')).toEqual([]);
  setting.restore();
});

it('finds what the editors have published since the last time, without what cannot be read', async () => {
  // Without this first fetch the test could not tell a fresh document from a kept one.
  await fetchCMSShopData('shop');
  const instances = [{ id: 'new' }, 'odd', { id: 5, 'Image-1': 'odd', 'Link-1': {} }];
  const body = { shop: { 'Shop-Tab-Content': { instances } }, note: 'Autumn', tags: [] };
  sandbox().breakRequest('/cms/', { status: 200, body });
  // 'odd' is no record and is dropped whole. The last block loses only its bad image and link, and
  // its number 5 becomes the text '5'.
  expect(await fetchCMSShopData('shop')).toEqual([{ id: 'new' }, { id: '5' }]);
});
