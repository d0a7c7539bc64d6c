/*
 * Turns the device's permission state into a position. With the location permission granted, the
 * platform's own position is used; without it, a geo-IP lookup answers if that fallback is
 * switched on, and otherwise the request fails. Both switches are public and can change at any
 * time, so a new value counts from the next request. The first route gives coordinates only, while
 * the second can add city, postal code, state, country, continent and time zone.
 */
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import type { CmsLocation } from './types';

interface GeoIpCityRecord {
  location?: { latitude?: number; longitude?: number; time_zone?: string };
  postal?: { code?: string };
  city?: { names?: { en?: string } };
  subdivisions?: { iso_code?: string }[];
  country?: { iso_code?: string };
  continent?: { names?: { en?: string } };
}

async function isGeolocationAllowed(): Promise<boolean> {
  return (await permissions.check('location')) === 'granted';
}

async function requestGeolocationPermission(): Promise<boolean> {
  return (await permissions.request('location')) === 'granted';
}

/** Finds out where the device is, anew for every request. */
export class ContentManagementSystemLocator {
  readonly kQuarnIPEndpoint = `${env.app.cms.geoIpURL}/quarn/v2/geoip/`;
  readonly kLocationTimeout = 20_000;
  readonly kMaximumAge = 1000;

  private readonly network = new QVNetwork();

  constructor(
    public shouldPromptForGelolocationPermission = false,
    public shouldFallbackToGeoIP = false,
  ) {}

  async getCurrentLocation(): Promise<CmsLocation> {
    // The prompt is reached only when the check finds no grant and prompting is switched on, so a
    // shopper who has already agreed is not asked again.
    const isAllowed =
      (await isGeolocationAllowed()) ||
      (this.shouldPromptForGelolocationPermission && (await requestGeolocationPermission()));

    // A failing position call rejects to the caller and does not move on to the geo-IP lookup.
    if (isAllowed) return this.getGeolocation();
    if (this.shouldFallbackToGeoIP) return this.getGeoIPlocation();
    throw new Error('Unable to get current location');
  }

  async getGeolocation(): Promise<CmsLocation> {
    const { latitude, longitude } = await location.getCurrentPosition({
      enableHighAccuracy: true,
      timeout: this.kLocationTimeout,
      maximumAge: this.kMaximumAge,
    });
    return { latitude, longitude };
  }

  async getGeoIPlocation(): Promise<CmsLocation> {
    const { data } = await this.network.get<GeoIpCityRecord>(this.kQuarnIPEndpoint);
    // A record may lack any part, which leaves that field undefined. Of several subdivisions the
    // first gives the state code.
    return {
      latitude: data.location?.latitude,
      longitude: data.location?.longitude,
      timezone: data.location?.time_zone,
      postalCode: data.postal?.code,
      city: data.city?.names?.en,
      stateCode: data.subdivisions?.[0]?.iso_code,
      countryCode: data.country?.iso_code,
      continent: data.continent?.names?.en,
    };
  }
}
