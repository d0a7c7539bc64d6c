/*
 * Checks or requests the location permission; only the status 'granted' counts as a yes.
 */
import { permissions } from '@/platform/permissions/permissions';

export async function isGeolocationAllowed(): Promise<boolean> {
  return (await permissions.check('location')) === 'granted';
}

export async function requestGeolocationPermission(): Promise<boolean> {
  return (await permissions.request('location')) === 'granted';
}
