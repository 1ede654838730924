import { PERMISSIONS, type Permission, permissions } from '../permissions';

const { READ_MEDIA_IMAGES, READ_MEDIA_VIDEO, READ_MEDIA_AUDIO, READ_MEDIA_VISUAL_USER_SELECTED } =
  PERMISSIONS.ANDROID;
const { ACCESS_MEDIA_LOCATION } = PERMISSIONS.ANDROID;
const byType = [READ_MEDIA_IMAGES, READ_MEDIA_VIDEO, READ_MEDIA_AUDIO];

/** An Android that is too old for a permission calls it unavailable, and needs none. */
const isHeld = async (permission: Permission) =>
  ['granted', 'unavailable'].includes(await permissions.check(permission));

/** These are runtime permissions like any other, so they need nothing of the app's native part. */
export const mediaPermissions = {
  hasGranularMediaPermission: async () => (await Promise.all(byType.map(isHeld))).every(Boolean),
  /** In one request: asked one by one, Android 14 lets the user pick photos each time. */
  getGranularMediaPermission: async () =>
    void (await permissions.requestMultiple([...byType, READ_MEDIA_VISUAL_USER_SELECTED])),
  hasMediaLocationPermission: () => isHeld(ACCESS_MEDIA_LOCATION),
  accessMediaLocationPermission: async () => void (await permissions.request(ACCESS_MEDIA_LOCATION)),
};
