import { clamp } from 'es-toolkit/math/clamp';
import type { Coordinates } from '@/platform/location/types';

const EARTH_RADIUS_METRES = 6_378_137;
const MILES_PER_METRE = 0.000621371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Miles as the crow flies, to the nearest multiple of `step`. */
export function getDistance(from: Coordinates, to: Coordinates, step = 1): number {
  const cosine =
    Math.sin(radians(to.latitude)) * Math.sin(radians(from.latitude)) +
    Math.cos(radians(to.latitude)) *
      Math.cos(radians(from.latitude)) *
      Math.cos(radians(from.longitude) - radians(to.longitude));
  // Rounding can take the cosine of one and the same place above 1.
  const miles = Math.acos(clamp(cosine, -1, 1)) * EARTH_RADIUS_METRES * MILES_PER_METRE;
  return Math.round(miles / step) * step;
}
