/*
 * Makes a location service that answers from a given place. It asks for the place at each call, so
 * the place may change in between, and gives a position only while the permission is granted or
 * limited.
 */
import type { Permissions } from '@/platform/permissions/types';
import type { Coordinates, LocationService } from './types';

export interface Place extends Coordinates {
  postalCode: string | null;
}

export const LOWER_MANHATTAN: Place = { latitude: 40.7243, longitude: -74.0018, postalCode: '10012' };

export const simulatedLocation = (permissions: Permissions, getPlace: () => Place): LocationService => ({
  askToSwitchOn: async () => {},
  async getCurrentPosition() {
    const status = await permissions.check('location');
    if (status !== 'granted' && status !== 'limited') throw new Error('Location permission was not granted');
    const { latitude, longitude } = getPlace();
    return { latitude, longitude };
  },
  // Ignores the position passed in.
  reverseGeocode: async () => [{ postalCode: getPlace().postalCode }],
});
