import { within } from '@/commerce/client/within';
import { recordFailure } from '@/platform/failures/recordFailure';
import { location } from '@/platform/location/location';
import type { Coordinates, PositionOptions } from '@/platform/location/types';

/** A shopper is waiting, so a recent position will do. */
const POSITION_OPTIONS = { enableHighAccuracy: true, timeout: 1000, maximumAge: 10_000 };

/** For a press of "use my location": a phone that has just been allowed to look takes a few seconds. */
export const PRESSED_POSITION = { ...POSITION_OPTIONS, timeout: 10_000 };

// The system's geocoder may take a minute on a poor connection, and a product waits for its answer.
const MAX_GEOCODING_MS = 2000;

/** What the geocoder has found, by places of some hundred metres, as each product of a visit asks for the same one. */
const foundZipCodes = new Map<string, string>();

async function findZipCode(position: Coordinates): Promise<string | null> {
  const place = `${position.latitude.toFixed(3)},${position.longitude.toFixed(3)}`;
  const known = foundZipCodes.get(place);
  if (known) return known;
  const [address] = await location.reverseGeocode(position);
  if (address?.postalCode) foundZipCodes.set(place, address.postalCode);
  return address?.postalCode ?? null;
}

/**
 * The postal code where the device is, or null. Asking for the location permission is the caller's. With `longer`, a device
 * that has no position of the last hour either is waited for.
 */
export async function getZipCodeByCurrentCoords(longer?: PositionOptions): Promise<string | null> {
  try {
    const position = await location.getCurrentPosition(POSITION_OPTIONS).catch((error) => {
      if (!longer) throw error;
      return location.getCurrentPosition(longer);
    });
    // One that comes too late is there for the next product.
    return (await within(MAX_GEOCODING_MS, findZipCode(position))) ?? null;
  } catch (error) {
    recordFailure(error);
    return null;
  }
}
