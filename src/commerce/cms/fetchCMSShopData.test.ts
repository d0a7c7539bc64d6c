import { getContentEnvironment } from './fetchCMSShopData';
import { ContentManagementSystemEnvironment } from './types';

const { UAT, NONE, PROD } = ContentManagementSystemEnvironment;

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
