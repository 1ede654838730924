/*
 * Introduces the backup with a picture, a heading and a list of points, and leads on from its
 * single button. Someone with an account goes straight to the welcome screen; anyone else is taken
 * through registration, which is told to end at that same screen. The page keeps no state: the
 * window's height, the platform and the tenant's features decide what it shows.
 */
import { useWindowDimensions } from 'react-native';
import { companionAppName } from '@/config/nativeTenantValues';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { getValue } from '@/services/storage/storedValues';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { GetStartedButtonTappedEvent } from '../backupEvents';
import { Introduction } from './Introduction';
import { MemoriesPicture } from './pictures';

const label = localize('LABEL');

export function GetStarted() {
  const navigation = useAppNavigation();
  // The comparison with true also covers a feature that is absent, which gives undefined.
  // Introduction's points take a text or false, so the last point needs a real boolean in front of
  // it.
  const hasCompanionApp = useFeatures().synchronossFeature?.useCompanionApp === true;
  const hasAccount = useSignedInUser() !== undefined;
  // In a lower window the texts need its room, or the button comes to lie under the support button.
  const hasPicture = useWindowDimensions().height >= 780;

  // The number is read before the event and the navigation, so both wait for the storage. A failed
  // read counts as no number and doesn't hold the user up.
  async function getStarted() {
    const phoneNumber = await getValue(storageKeys.lineNumber).catch(() => null);
    analytics.trackEvent(GetStartedButtonTappedEvent());
    if (hasAccount) return navigation.navigate('BackupWelcomeScreen');
    // An empty or absent number spreads nothing, so that registration gets no phoneNumber key at
    // all, rather than one with null.
    navigation.navigate('UserAuthStackNavigator', {
      screen: 'Registration',
      params: { onSuccessAction: 'goToBackupWelcomeScreen', ...(phoneNumber && { phoneNumber }) },
    });
  }

  return (
    <Introduction
      picture={hasPicture && <MemoriesPicture />}
      heading={localize('TITLE')('Keep your irreplaceable memories and contacts safe with Secure Backup.')}
      points={[
        label('Strong encryption that keeps your content private.'),
        isAndroid
          ? label("Schedule regular backups when it's convenient for you.")
          : label("Back up your photos even when you're not using the app."),
        label("Lost, stolen, or broken device?\nDon't worry — restore your content anytime."),
        hasCompanionApp &&
          label('Access, edit, and relive your memories with the {{appName}} app.', {
            appName: companionAppName,
          }),
      ]}
    >
      <DarkButton
        testID="LetsGetStarted"
        title={localize('BUTTON')("Let's Get Started")}
        onPress={getStarted}
      />
    </Introduction>
  );
}
