/*
 * Shows the switch for user analytics where the tenant's GDPR configuration is enabled. It starts
 * from the stored decision, and a change goes to the gateway under a loading overlay before the
 * switch takes its new value.
 */
import { useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAnswer } from '@/services/helpers/useAnswer';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { SettingsSwitchItem } from '../list/SettingsSwitchItem';
import { getUserAnalyticsDecision, sendUserAnalyticsConsent } from './sendUserAnalyticsConsent';

export const UserAnalyticsSettingsListItem = () =>
  whiteLabelConfiguration.gdprConfiguration.enabled ? <UserAnalyticsSwitch /> : null;

function UserAnalyticsSwitch() {
  const [value, setValue] = useAnswer(getUserAnalyticsDecision, false);
  const [isSending, setSending] = useState(false);

  const change = async (isOn: boolean) => {
    setSending(true);
    // Takes the answer and not isOn: when a user switches off and the gateway refuses, the answer
    // is true and the switch stays on.
    setValue(await sendUserAnalyticsConsent(isOn));
    setSending(false);
  };

  return (
    <>
      <SettingsSwitchItem
        title={localize('LABEL')('User Analytics')}
        description={localize('LABEL')('Share usage data to help us improve')}
        value={value ?? false}
        onChange={change}
      />
      <LoadingOverlay visible={isSending} />
    </>
  );
}
