export type Permission =
  | 'location'
  | 'locationAlways'
  | 'camera'
  | 'tracking'
  | 'notifications'
  | 'readStorage'
  | 'writeStorage'
  | 'readMediaImages';

/** "denied" can still be asked for; "blocked" changes only in the system settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's prompt, unless the answer is already settled. */
  request(permission: Permission): Promise<PermissionStatus>;
}
