import type { Unsubscribe } from '@/platform/events/createEmitter';

export type GeofencingPermission =
  'UNKNOWN' | 'NOT_DETERMINED' | 'DENIED' | 'GRANTED_FOREGROUND' | 'GRANTED_BACKGROUND';

export interface InStoreGeofence {
  tag?: string;
  externalId?: string;
}

export interface TrackResult {
  user?: { geofences?: InStoreGeofence[] };
}

export interface GeofencingSdk {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  getPermissionsStatus(): Promise<GeofencingPermission>;
  /** On iOS it may never answer: where no prompt shows, or the shopper leaves things as they are. */
  requestPermissions(background: boolean): Promise<GeofencingPermission>;
  /** An empty id names nobody. */
  setUserId(id: string): void;
  setMetadata(metadata: Record<string, string | undefined>): void;
  trackOnce(): Promise<TrackResult>;
  startTrackingResponsive(): void;
  stopTracking(): void;
  onLocation(listener: (result: TrackResult) => void): Unsubscribe;
}
