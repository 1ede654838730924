import { setStatus, statusOf } from '../permissions/simulatedGrants';

/** What Android grants only on a page of its settings. */
function specialAccess(name: string) {
  const key = `android.special.${name}`;
  const isHeld = () => statusOf(key) === 'granted';
  return {
    isHeld,
    set: (isGranted: boolean) => setStatus(key, isGranted ? 'granted' : 'denied'),
    /** The settings have a switch for each permission that the app has asked for. */
    offer: () => setStatus(key, isHeld() ? 'granted' : 'denied'),
  };
}

export const usageAccess = specialAccess('USAGE_ACCESS');
export const allFilesAccess = specialAccess('ALL_FILES_ACCESS');
export const smsRole = specialAccess('DEFAULT_SMS_APP');
export const accessibilityService = specialAccess('ACCESSIBILITY_SERVICE');
