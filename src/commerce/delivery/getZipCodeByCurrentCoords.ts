import { within } from '@/commerce/client/within';
import { recordFailure } from '@/platform/failures/recordFailure';
import { location } from '@/platform/location/location';

/** A shopper is waiting, so a recent position will do. */
export const POSITION_OPTIONS = { enableHighAccuracy: true, timeout: 1000, maximumAge: 10_000 };

// The system's geocoder may take a minute on a poor connection, and a product waits for its answer.
const MAX_GEOCODING_MS = 2000;

/** The postal code where the device is, or null. Asking for the location permission is the caller's. */
export async function getZipCodeByCurrentCoords(): Promise<string | null> {
  try {
    const position = await location.getCurrentPosition(POSITION_OPTIONS);
    const places = await within(MAX_GEOCODING_MS, location.reverseGeocode(position));
    return places?.[0]?.postalCode ?? null;
  } catch (error) {
    recordFailure(error);
    return null;
  }
}
