export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds to wait for a new position. */
  timeout: number;
  /** How old, in milliseconds, a position that the device already has may be. */
  maximumAge: number;
}

export interface LocationService {
  /** Never prompts: rejects without the location permission, and when the time is up. */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates>;
  /** The addresses at a position, best match first. */
  reverseGeocode(position: Coordinates): Promise<{ postalCode: string | null }[]>;
}
