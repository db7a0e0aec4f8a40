export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

/** On Android both places are the fine one. */
export type PermissionKind = 'notifications' | 'locationAlways' | 'locationInUse' | 'camera' | 'photos';

/**
 * The system's permissions. "denied" means that the system can still ask; "blocked" that only its settings can change
 * the answer.
 */
export interface Permissions {
  check(kind: PermissionKind): Promise<PermissionStatus>;
  request(kind: PermissionKind): Promise<PermissionStatus>;
}
