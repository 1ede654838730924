/*
 * Leads the user out of the app to the companion page, after a confirmation. Each exported handler
 * is the same alert, bound to the place it is opened from, and differs just in the source that
 * analytics is told.
 */
import { COMPANION_APP_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { CompanionAppOpenedEvent, CompanionAppSource } from '../backupEvents';

const button = localize('BUTTON');

/**
 * Strictly true is required: a missing feature or an unset flag counts as having no companion app.
 */
export const useHasCompanionApp = (): boolean => useFeatures().synchronossFeature?.useCompanionApp === true;

/**
 * Takes the source first and returns a handler without parameters, so the results can be passed
 * straight to onPress.
 */
const askToLeave = (source: CompanionAppSource) => (): void =>
  systemAlert.alert(
    localize('TITLE')('You’re about to leave “Quenby Mobile”'),
    localize('LABEL')('Tap OK to open the Quenby Cloud in your device browser.'),
    [
      { text: button('Cancel') },
      {
        text: button('OK'),
        onPress() {
          // Tracked on OK alone, and before the browser is asked to open. A failed opening is
          // ignored, so the event tells of the intention, not of a page that was shown.
          analytics.trackEvent(CompanionAppOpenedEvent(source));
          links.openURL(COMPANION_APP_URL).catch(ignore);
        },
      },
    ],
  );

export const CompanionAppAlertFromBackupErrorWidget = askToLeave(CompanionAppSource.BackupErrorWidget);
export const CompanionAppAlertFromCompanionAppWidget = askToLeave(CompanionAppSource.CompanionAppWidget);
export const CompanionAppAlertFromMediaWidget = askToLeave(CompanionAppSource.MediaWidget);
export const CompanionAppAlertFromStorageScreen = askToLeave(CompanionAppSource.StorageScreen);
