/*
 * Serves app code from the same jar that the browser's transport fills.
 */
import { browserCookieJar } from './browserCookieJar';
import { cookieStoreOver } from './cookieStoreOver';

export const cookieStore = cookieStoreOver(browserCookieJar);
