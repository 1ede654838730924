/**
 * Names the permissions the app can ask about and the answers it can get, as constants from which
 * the types are derived. The strings themselves matter: `permissions/index.ts` hands them
 * unchanged to `react-native-permissions` and tells the system by their prefix, 'android.' or
 * 'ios.'.
 */
export const RESULTS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  LIMITED: 'limited',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
} as const;

/**
 * The union of the values, not of the keys: 'granted' fits, 'GRANTED' doesn't. Without `as const`
 * above it would widen to any string.
 */
export type PermissionResult = (typeof RESULTS)[keyof typeof RESULTS];

/**
 * `CAMERA` stands in both groups with different strings, so a caller has to choose the group of
 * the phone's system; on a phone, `check` and `request` answer 'unavailable' for the other one.
 */
export const PERMISSIONS = {
  ANDROID: {
    POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
    ACCESS_FINE_LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
    ACCESS_COARSE_LOCATION: 'android.permission.ACCESS_COARSE_LOCATION',
    ACCESS_BACKGROUND_LOCATION: 'android.permission.ACCESS_BACKGROUND_LOCATION',
    ACCESS_MEDIA_LOCATION: 'android.permission.ACCESS_MEDIA_LOCATION',
    CAMERA: 'android.permission.CAMERA',
    RECORD_AUDIO: 'android.permission.RECORD_AUDIO',
    READ_CONTACTS: 'android.permission.READ_CONTACTS',
    WRITE_CONTACTS: 'android.permission.WRITE_CONTACTS',
    GET_ACCOUNTS: 'android.permission.GET_ACCOUNTS',
    READ_CALL_LOG: 'android.permission.READ_CALL_LOG',
    WRITE_CALL_LOG: 'android.permission.WRITE_CALL_LOG',
    READ_SMS: 'android.permission.READ_SMS',
    RECEIVE_SMS: 'android.permission.RECEIVE_SMS',
    RECEIVE_MMS: 'android.permission.RECEIVE_MMS',
    SEND_SMS: 'android.permission.SEND_SMS',
    READ_PHONE_STATE: 'android.permission.READ_PHONE_STATE',
    READ_PHONE_NUMBERS: 'android.permission.READ_PHONE_NUMBERS',
    READ_EXTERNAL_STORAGE: 'android.permission.READ_EXTERNAL_STORAGE',
    WRITE_EXTERNAL_STORAGE: 'android.permission.WRITE_EXTERNAL_STORAGE',
    READ_MEDIA_IMAGES: 'android.permission.READ_MEDIA_IMAGES',
    READ_MEDIA_VIDEO: 'android.permission.READ_MEDIA_VIDEO',
    READ_MEDIA_AUDIO: 'android.permission.READ_MEDIA_AUDIO',
    /** From Android 14 on: only the photos and videos that the user has picked. */
    READ_MEDIA_VISUAL_USER_SELECTED: 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
  },
  IOS: {
    CAMERA: 'ios.permission.CAMERA',
    CONTACTS: 'ios.permission.CONTACTS',
    LOCATION_ALWAYS: 'ios.permission.LOCATION_ALWAYS',
    LOCATION_WHEN_IN_USE: 'ios.permission.LOCATION_WHEN_IN_USE',
    MICROPHONE: 'ios.permission.MICROPHONE',
    PHOTO_LIBRARY: 'ios.permission.PHOTO_LIBRARY',
  },
} as const;

type Names = typeof PERMISSIONS;
/**
 * An entry added to either group joins this union by itself. As the value is cast before it
 * reaches the library, the compiler doesn't notice a misspelt string.
 */
export type Permission = Names['ANDROID'][keyof Names['ANDROID']] | Names['IOS'][keyof Names['IOS']];
