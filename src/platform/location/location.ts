import { noop } from 'es-toolkit/function/noop';
import * as Location from 'expo-location';
import type { LocationService, PositionOptions } from './types';

const HOUR_MS = 3_600_000;

function findNewPosition({ enableHighAccuracy, timeout }: PositionOptions): Promise<Location.LocationObject> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('Location request timed out')), timeout);
    Location.getCurrentPositionAsync({
      accuracy: enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

const findKnownPosition = (maxAge: number) => Location.getLastKnownPositionAsync({ maxAge });

export const location: LocationService = {
  // Whoever refuses may still have a position from the satellites alone.
  askToSwitchOn: () => Location.enableNetworkProviderAsync().catch(noop),
  async getCurrentPosition(options) {
    const { latitude, longitude } = (
      (await findKnownPosition(options.maximumAge)) ??
      (await findNewPosition(options).catch(async (error) => {
        // An exact position can take a phone ten seconds. Until then it has a rough one, or one of a while ago.
        const rough = await findKnownPosition(HOUR_MS);
        if (!rough) throw error;
        return rough;
      }))
    ).coords;
    return { latitude, longitude };
  },
  reverseGeocode: (position) => Location.reverseGeocodeAsync(position),
};
