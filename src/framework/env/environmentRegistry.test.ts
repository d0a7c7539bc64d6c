/*
 * Runs `loadEnvironments` against the development table, which can hold several environments, and
 * the release table, which makes one from the build settings. Both are built inside the tests, so
 * the settings can vary without a restart.
 */
import { environmentTable } from '@/environments/environmentTable';
import { environmentTable as releaseTable } from '@/environments/environmentTable.release';
import { sandboxSettings } from '@/environments/sandbox';
import { loadEnvironments } from './environmentRegistry';

describe('choosing the environment', () => {
  it('takes the one that the switcher names, and skips entries without a file', () => {
    // The null `qm_prod` is dropped, so the two development entries are what remains.
    const { env, envs } = loadEnvironments({ qm_prod: null, ...environmentTable({}) }, 'tamsel_dev');
    expect(env.app).toMatchObject({ name: 'tamsel', version: '8.1.1' });
    expect(Object.keys(envs)).toEqual(['qm_dev', 'tamsel_dev']);
  });

  it('stops when there is none', () => {
    // The name is in the table, but its null entry is not registered, so there is no first entry
    // to fall back on.
    expect(() => loadEnvironments({ qm_prod: null }, 'qm_prod')).toThrow('Failed to load any envs');
  });
});

describe('a release build', () => {
  const settings = { ...sandboxSettings, STOREFRONT_URL: 'https://shop.example', EINSTEIN_URL: '' };

  it('holds one environment, made from the build settings, whatever name was stored', () => {
    // Neither `qm_dev` nor `prod` is in this table, so the choice falls to its first entry.
    const { env, envs } = loadEnvironments(releaseTable(settings), 'qm_dev');
    expect(Object.keys(envs)).toEqual(['ru_vizad']);
    expect(env.app.socialLogin.slas_url).toBe('https://shop.example/slasqmapp');
    expect(env.app.einsteinDataSource).toBeUndefined();
  });

  it.each([
    ['KLARNA_CDN_URL', 'klarnaExpress'],
    ['STYLE_QUIZ_API_KEY', 'vorerozivoro'],
    ['ALCHEMER_URL', 'alchemerDataSource'],
    ['APPSFLYER_DEV_KEY', 'appsflyer'],
    ['MONETATE_DOMAIN', 'monetate'],
    ['ADOBE_APP_ID', 'adobeAnalytics'],
    ['ONETRUST_HOST', 'onetrust'],
  ] as const)('without %s leaves %s off', (setting, block) => {
    // Without this check, a block that is absent under any settings would pass too.
    expect(loadEnvironments(releaseTable(settings), undefined).env.app[block]).toBeDefined();
    const { env } = loadEnvironments(releaseTable({ ...settings, [setting]: '' }), undefined);
    expect(env.app[block]).toBeUndefined();
  });

  it('names every required setting that is missing', () => {
    // The table itself throws, and an empty string counts as missing just as undefined does.
    expect(() => releaseTable({ ...settings, COMMERCE_API_URL: '', ADYEN_PUBLIC_KEY: undefined })).toThrow(
      /settings: COMMERCE_API_URL, ADYEN_PUBLIC_KEY$/,
    );
  });
});
