import { minBy } from 'es-toolkit/array/minBy';
import { stores } from '@/sandbox/catalogue/stores';

export interface Position {
  latitude: number;
  longitude: number;
}

const EARTH_RADIUS_MILES = 3958.8;
/** Zip codes that differ by less than this are taken to lie in one city. */
const SAME_CITY_SPAN = 300;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function milesBetween(a: Position, b: Position): number {
  const haversine =
    Math.sin(radians(b.latitude - a.latitude) / 2) ** 2 +
    Math.cos(radians(a.latitude)) *
      Math.cos(radians(b.latitude)) *
      Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  return 2 * EARTH_RADIUS_MILES * Math.asin(Math.sqrt(haversine));
}

/** Finds a typed zip code, of which it knows the five digits alone, or place name. Only the cities that have a store are known. */
export function locate(place: string): Position | undefined {
  const zipCode = /(?<![\d-])\d{5}(?![\d-])/.exec(place)?.[0];
  const gap = ({ postalCode }: { postalCode: string }) => Math.abs(Number(postalCode) - Number(zipCode));
  const typed = place.toLowerCase();
  const landmark = zipCode
    ? minBy(
        stores.filter((store) => gap(store) < SAME_CITY_SPAN),
        gap,
      )
    : stores.find(
        ({ city, name }) => typed.includes(city.toLowerCase()) || typed.includes(name.toLowerCase()),
      );
  // A few streets away, so that no store is said to be at no distance at all.
  return landmark && { latitude: landmark.latitude + 0.006, longitude: landmark.longitude + 0.004 };
}
