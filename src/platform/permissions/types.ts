/** "blocked": refused for good, only the system settings can change it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Permission = 'camera' | 'photos' | 'notifications' | 'location' | 'tracking';

export interface PermissionsFacility {
  check(permission: Permission): Promise<PermissionStatus>;
  /** The system asks the user only when the answer isn't settled yet. */
  request(permission: Permission): Promise<PermissionStatus>;
}
