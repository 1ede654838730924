import { useEffect, useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { SettingsSwitchItem } from '../list/SettingsSwitchItem';
import { getUserAnalyticsDecision, sendUserAnalyticsConsent } from './sendUserAnalyticsConsent';

export const UserAnalyticsSettingsListItem = () =>
  whiteLabelConfiguration.gdprConfiguration.enabled ? <UserAnalyticsSwitch /> : null;

function UserAnalyticsSwitch() {
  const [value, setValue] = useState(false);
  const [isSending, setSending] = useState(false);
  useEffect(() => {
    getUserAnalyticsDecision().then((isOn) => setValue(isOn ?? false), ignore);
  }, []);

  const change = async (isOn: boolean) => {
    setSending(true);
    setValue(await sendUserAnalyticsConsent(isOn));
    setSending(false);
  };

  return (
    <>
      <SettingsSwitchItem
        title={localize('LABEL')('User Analytics')}
        description={localize('LABEL')('Share usage data to help us improve')}
        value={value}
        onChange={change}
      />
      <LoadingOverlay visible={isSending} />
    </>
  );
}
