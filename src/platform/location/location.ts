import * as Location from 'expo-location';
import type { LocationService, PositionOptions } from './types';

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

export const location: LocationService = {
  async getCurrentPosition(options) {
    const known = await Location.getLastKnownPositionAsync({ maxAge: options.maximumAge });
    const { latitude, longitude } = (known ?? (await findNewPosition(options))).coords;
    return { latitude, longitude };
  },
  reverseGeocode: (position) => Location.reverseGeocodeAsync(position),
};
