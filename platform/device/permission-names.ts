/** Written out, because the package knows only the names of the system it runs on. */
export const PERMISSIONS = {
  ANDROID: {
    ACCESS_COARSE_LOCATION: 'android.permission.ACCESS_COARSE_LOCATION',
    ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
    CAMERA: 'android.permission.CAMERA',
    POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
    READ_CALENDAR: 'android.permission.READ_CALENDAR',
    WRITE_CALENDAR: 'android.permission.WRITE_CALENDAR',
    WRITE_EXTERNAL_STORAGE: 'android.permission.WRITE_EXTERNAL_STORAGE',
  },
  IOS: {
    APP_TRACKING_TRANSPARENCY: 'ios.permission.APP_TRACKING_TRANSPARENCY',
    CALENDARS: 'ios.permission.CALENDARS',
    CAMERA: 'ios.permission.CAMERA',
    LOCATION_WHEN_IN_USE: 'ios.permission.LOCATION_WHEN_IN_USE',
    PHOTO_LIBRARY: 'ios.permission.PHOTO_LIBRARY',
  },
} as const;
/**
 * The package's answers are compared with these strings directly, as in `result ===
 * RESULTS.DENIED`, so a changed value here would make those comparisons fail without an error.
 */
export const RESULTS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  LIMITED: 'limited',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
} as const;

type ValueOf<T> = T[keyof T];
/**
 * Derived from the table above, whose `as const` keeps the literal texts: a name added there is
 * accepted here at once, and a mistyped one doesn't compile.
 */
export type PermissionType =
  ValueOf<(typeof PERMISSIONS)['ANDROID']> | ValueOf<(typeof PERMISSIONS)['IOS']>;
export type PermissionResult = ValueOf<typeof RESULTS>;
/**
 * Partial, since a permission that nobody asked about has no entry: reading it gives undefined,
 * not `unavailable`.
 */
export type PermissionResults = Partial<Record<PermissionType, PermissionResult>>;
/** Shown by Android before it asks a second time. */
export interface Rationale {
  title: string;
  message: string;
  buttonPositive?: string;
  /**
   * Without this text the explanation has a single button, and pressing it counts as consent.
   */
  buttonNegative?: string;
}
export interface NotificationsResult {
  status: PermissionResult;
}
