/*
 * Builds a section of pressable rows from settings that say for themselves whether they are
 * enabled. The caller owns the states and the press handlers; here a disabled setting is dropped,
 * and an enabled one becomes a row whose title is looked up by its type.
 */
import { localize } from '@/localization/localize';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { SettingsSection } from '../list/SettingsSection';
import { getLocalizedSettingTitle, SettingsType } from './settingTitles';

/**
 * The handler exists in the enabled variant alone, so the state has to be checked before onPress
 * can be read.
 */
type AdvancedSetting = { state: 'disabled' } | { state: 'enabled'; onPress: () => void };

export interface AdvancedSettings {
  remoteSupportItem: AdvancedSetting;
  sendDiagnosticsItem: AdvancedSetting;
}

interface AdvancedSectionProps {
  settings: AdvancedSettings;
  remoteSupportSettingTestID?: string;
  sendDiagnosticsSettingTestID?: string;
}

/** Help from afar; nothing at all while none is on offer. */
export function AdvancedSection({
  settings,
  remoteSupportSettingTestID,
  sendDiagnosticsSettingTestID,
}: AdvancedSectionProps) {
  const rows = [
    {
      type: SettingsType.REMOTE_SUPPORT,
      item: settings.remoteSupportItem,
      testID: remoteSupportSettingTestID,
    },
    {
      type: SettingsType.SEND_DIAGNOSTICS,
      item: settings.sendDiagnosticsItem,
      testID: sendDiagnosticsSettingTestID,
    },
  ].flatMap(({ type, item, testID }) =>
    item.state === 'enabled'
      ? [
          <SettingsDetailItem
            key={type}
            testID={testID}
            title={getLocalizedSettingTitle(type)}
            onPress={item.onPress}
          />,
        ]
      : [],
  );
  // With no rows this gives false, which React renders as nothing, so the heading never stands
  // alone.
  return rows.length > 0 && <SettingsSection title={localize('LABEL')('Advanced')} rows={rows} />;
}
