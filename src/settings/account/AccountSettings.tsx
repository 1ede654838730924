/*
 * Lays out the account page: the phone number, the email row, sign-out, and the ways to delete the
 * account or cancel the plan. The account values are read afresh on each render and handed down to
 * the rows. When a sign-out starts, the current values are copied into state. That copy then feeds
 * the rows and shows the overlay until the sign-out reports its end or an error.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAppInstall } from '@/services/account/useAppInstall';
import { useCarrier } from '@/services/carrier';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Container } from '@/ui/screen/Container';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { Share } from '../share/Share';
import { Email } from './Email';
import { Signout } from './Signout';
import { useEmailSetting } from './useEmailSetting';

const label = localize('LABEL');

export function AccountSettings({ route }: Pick<ScreenProps<'AccountSettings'>, 'route'>) {
  const navigation = useAppNavigation();
  const account = { lineNumber: useAppInstall()?.lineNumber, email: useEmailSetting() };
  // A sign-out forgets the account before it is through: until then its rows stay as they were.
  const [signedOut, setSignedOut] = useState<typeof account>();
  // The kept copy wins over the live values while it exists. Dropping it returns the page to the
  // live account, so rows and overlay switch together.
  const { lineNumber, email } = signedOut ?? account;
  return (
    <Container route={route}>
      <VerticalSpace height={16} />
      {lineNumber && <SettingsDetailItem title={label('Device Number')} description={lineNumber} />}
      <Email setting={email} navigation={navigation} />
      <Signout setShowSpinner={(isShown) => setSignedOut(isShown ? account : undefined)} />
      <DeleteAppAccount navigation={navigation} />
      <CancelPlan navigation={navigation} />
      <Share />
      <LoadingOverlay visible={signedOut !== undefined} />
    </Container>
  );
}

/**
 * Without an `account` section in the white label configuration the row is shown; only a truthy
 * flag hides it.
 */
const DeleteAppAccount = ({ navigation }: { navigation: AppNavigation }) =>
  whiteLabelConfiguration.account?.hideDeleteAccount ? null : (
    <SettingsDetailItem
      title={label('Delete App Account')}
      onPress={() => navigation.navigate('DeleteAccountScreen')}
    />
  );

function CancelPlan({ navigation }: { navigation: AppNavigation }) {
  const { hideCancelPlan } = useCarrier();
  // Either the carrier or the white label can hide the row. The carrier hook has to run before
  // this return, as hooks must be called on each render.
  if (hideCancelPlan || whiteLabelConfiguration.account?.hideCancelPlan) return null;
  return (
    <SettingsDetailItem
      title={label('Cancel Plan')}
      onPress={() => navigation.navigate('CancelPlanScreen')}
    />
  );
}
