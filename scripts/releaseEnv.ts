import { sandboxSettings } from '@/environments/sandbox';

/** Made-up settings, enough to build a release. */
export const releaseEnv = {
  ...Object.fromEntries(Object.keys(sandboxSettings).map((name) => [name, 'https://shop.example'])),
  APP_PACKAGE_NAME: 'example.shop',
  SHOP_TIME_ZONE: 'America/New_York',
  APPSFLYER_LINK_DOMAIN: 'links.shop.example',
  APP_VARIANT: 'release',
};
