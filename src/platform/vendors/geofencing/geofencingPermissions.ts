/*
 * Translates the app's location permission states into the geofencing vocabulary, for both reading
 * and asking.
 */
import { permissions } from '@/platform/permissions/permissions';
import type { GeofencingPermission } from './types';

/** The system's two location permissions, in the SDK's words. */
export async function getPermissionsStatus(): Promise<GeofencingPermission> {
  const status = await permissions.check('location');
  if (status === 'denied') return 'NOT_DETERMINED';
  if (status === 'blocked') return 'DENIED';
  if (status === 'unavailable') return 'UNKNOWN';
  return (await permissions.check('locationAlways')) === 'granted'
    ? 'GRANTED_BACKGROUND'
    : 'GRANTED_FOREGROUND';
}

export async function requestPermissions(background: boolean): Promise<GeofencingPermission> {
  const status = await permissions.request('location');
  // Straight after a request, "denied" is an answer; `getPermissionsStatus` would report it as
  // `NOT_DETERMINED`.
  if (status === 'denied') return 'DENIED';
  // Background access is asked for only once foreground access is granted.
  if (background && status === 'granted') await permissions.request('locationAlways');
  return getPermissionsStatus();
}
