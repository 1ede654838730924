/*
 * Keeps the keys of the settings and their localized titles together, so that a section looks a
 * title up by key.
 */
import { localize } from '@/localization/localize';

export const SettingsType = {
  DEVICE: 'device',
  DEVICE_NUMBER: 'account_number',
  OPEN_SOURCE_ATTR: 'open_source_attribution',
  PRIVACY_NOTICE: 'privacy_notice',
  REMOTE_SUPPORT: 'remote_support',
  SEND_DIAGNOSTICS: 'send_diagnostics',
  TOS: 'terms_of_service',
  VERSION: 'version',
} as const;

const label = localize('LABEL');

/**
 * The labels are made once, as the module loads, and later lookups return those same strings.
 */
const titles: Record<string, string> = {
  [SettingsType.DEVICE]: label('Device'),
  [SettingsType.DEVICE_NUMBER]: label('Device Number'),
  [SettingsType.OPEN_SOURCE_ATTR]: label('Open Source Attributions'),
  [SettingsType.PRIVACY_NOTICE]: label('Privacy Notice'),
  [SettingsType.REMOTE_SUPPORT]: label('Remote Support'),
  [SettingsType.SEND_DIAGNOSTICS]: label('Send Diagnostics'),
  [SettingsType.TOS]: label('Terms of Service'),
  [SettingsType.VERSION]: label('Version'),
};

/**
 * A key that is missing from the table gives an empty title instead of undefined.
 */
export const getLocalizedSettingTitle = (type: string): string => titles[type] ?? '';
