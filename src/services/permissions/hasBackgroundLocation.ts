import { PERMISSIONS, permissions, RESULTS } from '@/platform/permissions';

/** What Android needs to scan the networks that it joins. The user isn't asked. */
export const hasBackgroundLocation = async (): Promise<boolean> =>
  (await permissions.check(PERMISSIONS.ANDROID.ACCESS_BACKGROUND_LOCATION)) === RESULTS.GRANTED;
