import { location } from '@/platform/location/location';

/** A shopper is waiting, so a recent position will do. */
export const POSITION_OPTIONS = { enableHighAccuracy: true, timeout: 1000, maximumAge: 10_000 };

/** The postal code where the device is, or null. Asking for the location permission is the caller's. */
export async function getZipCodeByCurrentCoords(): Promise<string | null> {
  try {
    const [place] = await location.reverseGeocode(await location.getCurrentPosition(POSITION_OPTIONS));
    return place?.postalCode ?? null;
  } catch {
    return null;
  }
}
