/*
 * Builds a link in the app's own URL scheme from a path.
 */
import { URL_SCHEME } from '@/environments/createEnvironment';

export const appLink = (path: string) => `${URL_SCHEME}://${path}`;
