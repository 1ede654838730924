/*
 * Draws the email row of the account page in one of two forms, chosen by whether a user is signed
 * in. Without a user, a tap leads to registration. With one, the row shows the address and, where
 * accounts are shared, the user's role; a tap leads to verification as long as the address is
 * unverified.
 */
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { isBrowser } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { getValue } from '@/services/storage/storedValues';
import { Caption, DetailDescription } from '../list/rowPieces';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { RegisterTappedEvent, VerifyEmailEvent } from './accountEvents';
import type { EmailSetting } from './useEmailSetting';

const label = localize('LABEL');

interface EmailProps {
  setting: EmailSetting;
  navigation: AppNavigation;
}

/** Who is signed in, or the way to an account. */
export function Email({ setting, navigation }: EmailProps) {
  const { accountSharingFeature, email, isSignedInToUser, verified } = setting;

  // Opens registration with the stored phone number filled in, and asks it to go back here on
  // success.
  const register = async () => {
    // A failed read and a missing value both end as `undefined`, so storage trouble can't keep the
    // user from registering.
    const phoneNumber = (await getValue(storageKeys.lineNumber).catch(() => null)) ?? undefined;
    navigation.navigate('UserAuthStackNavigator', {
      screen: 'Registration',
      params: { phoneNumber, onSuccessAction: 'goBack' },
    });
    analytics.trackEvent(RegisterTappedEvent());
  };
  const verify = () => {
    navigation.navigate('AccountVerification');
    analytics.trackEvent(VerifyEmailEvent());
  };

  // This has to come before the signed-in row, because without a user `email` is undefined and
  // `verified` is false, which would otherwise read as an unverified address.
  if (!isSignedInToUser) {
    return (
      <SettingsDetailItem
        title={label('Tap to register')}
        // In a browser, people call a button by the text that they see.
        accessibilityLabel={isBrowser ? undefined : label('Register')}
        accessibilityHint={label('Activate to register')}
        onPress={register}
      />
    );
  }
  // A verified address gets no press handler, as nothing is left to do. The role caption is left
  // out when there is no sharing feature.
  return (
    <SettingsDetailItem
      title={localize('TITLE')('Email')}
      description={
        <>
          <DetailDescription>{email}</DetailDescription>
          {accountSharingFeature && (
            <Caption>
              {accountSharingFeature.canInviteOthers
                ? label('Primary Account User')
                : label('Shared Account User')}
            </Caption>
          )}
        </>
      }
      onPress={verified ? undefined : verify}
    />
  );
}
