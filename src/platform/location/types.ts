export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds to wait for a new position. */
  timeout: number;
  /** How old, in milliseconds, a position may be that makes a new one needless. */
  maximumAge: number;
  /** Has Android ask first for its location to be switched on, where it is off. The time counts from the answer. */
  isAsked?: boolean;
}

export interface LocationService {
  /**
   * Never asks for the location permission, and rejects without it. When the time is up it gives a position of the last hour, if
   * the device has one.
   */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates>;
  /** The addresses at a position, best match first. */
  reverseGeocode(position: Coordinates): Promise<{ postalCode: string | null }[]>;
}
