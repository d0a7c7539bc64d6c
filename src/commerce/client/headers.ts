import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { env } from '@/framework/env/env';

export const encodeBase64 = (text: string): string =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)));

const { hostAuth } = env.app.dataSource;

/** The Basic credential of the storefront's controllers, where the site has one. */
export const AUTHORIZATION = hostAuth ? `Basic ${encodeBase64(hostAuth)}` : undefined;

export const appTypeHeader = getBrandObject({
  tamsel: { 'x-apptype': 'DAZEDEVED' },
  vevozadurodu: { 'x-apptype': 'HVAPP' },
});

/** Turns a POST into a PUT at the shop API. */
export const PUT_OVERRIDE = { 'x-dw-http-method-override': 'PUT' };
