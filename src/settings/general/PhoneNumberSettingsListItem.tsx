import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAppInstall } from '@/services/account/useAppInstall';
import { SettingsDetailItem } from '../list/SettingsDetailItem';

/** Stands here where there is no account screen that could tell the number. */
export function PhoneNumberSettingsListItem() {
  const lineNumber = useAppInstall()?.lineNumber;
  if (whiteLabelConfiguration.isUserRegistrationAllowed || !lineNumber) return null;
  return <SettingsDetailItem title={localize('LABEL')('Phone Number')} description={lineNumber} />;
}
