/*
 * Tells its holder whether media can be read on Android, which takes three answers that are all
 * true. A failed question is logged and leaves the last answer standing.
 */
import { useEffect, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { isAndroid } from '@/platform/operatingSystem';
import { isMediaCategory } from '../permissions/categories';
import { logFailure } from './logFailure';

/** Whether the media among these categories may be read; true until Android has answered. Asks anew for each list. */
export function useAndroidStoragePermission(categories: Category[] | undefined) {
  const [hasMediaRelatedPermissionGranted, setGranted] = useState(true);
  useEffect(() => {
    // Leaving early keeps the last answer too: after a refusal, a list without media doesn't turn
    // it back to true.
    if (!isAndroid || !categories?.some(isMediaCategory)) return;
    Promise.all([
      AdditionalPermissions.isExternalStorageManager(),
      AdditionalPermissions.hasMediaLocationPermission(),
      AdditionalPermissions.hasGranularMediaPermission(),
    ]).then(
      (answers) => setGranted(answers.every(Boolean)),
      logFailure('Error determining enabled categories '),
    );
  }, [categories]);
  return { hasMediaRelatedPermissionGranted };
}
