export type Permission =
  | 'CAMERA'
  | 'RECORD_AUDIO'
  | 'READ_CONTACTS'
  | 'LOCATION'
  | 'READ_MEDIA_IMAGES'
  | 'READ_MEDIA_VIDEO'
  | 'READ_EXTERNAL_STORAGE';

/** What is "denied" may still be asked for; what is "blocked" only the system's settings can grant. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type PermissionStatuses = Partial<Record<Permission, PermissionStatus>>;

declare module './pretend' {
  interface DeviceAnswers {
    permissions: PermissionStatuses;
    androidVersion: number;
  }
}
