import { PERMISSIONS, type Permission, permissions, RESULTS } from '../permissions';

const { READ_MEDIA_IMAGES, READ_MEDIA_VIDEO, READ_MEDIA_AUDIO, ACCESS_MEDIA_LOCATION } = PERMISSIONS.ANDROID;
const byType = [READ_MEDIA_IMAGES, READ_MEDIA_VIDEO, READ_MEDIA_AUDIO];

const isHeld = async (permission: Permission) => (await permissions.check(permission)) === RESULTS.GRANTED;

/** These are runtime permissions like any other, so they need nothing of the app's native part. */
export const mediaPermissions = {
  hasGranularMediaPermission: async () => (await Promise.all(byType.map(isHeld))).every(Boolean),
  async getGranularMediaPermission() {
    for (const permission of byType) await permissions.request(permission);
  },
  hasMediaLocationPermission: () => isHeld(ACCESS_MEDIA_LOCATION),
  accessMediaLocationPermission: async () => void (await permissions.request(ACCESS_MEDIA_LOCATION)),
};
