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
}

export interface LocationService {
  /** Has Android ask for its location to be switched on, where it is off, and waits for an answer of either kind. */
  askToSwitchOn(): Promise<void>;
  /**
   * Never asks for the location permission, and rejects without it. When the time is up it gives a position of the last hour, if
   * the device has one.
   */
  getCurrentPosition(options: PositionOptions): Promise<Coordinates>;
  /** The addresses at a position, best match first. */
  reverseGeocode(position: Coordinates): Promise<{ postalCode: string | null }[]>;
}
