import { env } from '@/framework/env/env';

/** The link of the app's own scheme for a path without a leading slash. */
export const appLink = (path = ''): string => `${env.app.urlScheme}://${path}`;
