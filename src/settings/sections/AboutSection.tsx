/*
 * Shows the app's name and version and the identity of this installation. Holding the header for
 * three seconds opens the directory scanner screen.
 */
import { Pressable } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { deviceInfo } from '@/platform/deviceInfo';
import { useAppInstall } from '@/services/account/useAppInstall';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { Header } from '../list/SettingsSection';
import { getLocalizedSettingTitle, SettingsType } from './settingTitles';

/** Tenants whose app goes by the name of their carrier. */
const namedAfterCarrier = ['z418', 'korvel_gren_vik', 'brelvin', 'ulmora_total_device_protection'];

const { whiteLabelKey, carriers } = whiteLabelConfiguration;
/**
 * Worked out once, when the module is loaded. A tenant with the key 'z418' gets the display name
 * of its default carrier, one that isn't in the list gets the long name.
 */
const appName = namedAfterCarrier.includes(whiteLabelKey) ? carriers.default.displayName : longName;

export function AboutSection({ navigation }: { navigation: AppNavigation }) {
  const install = useAppInstall();
  return (
    <>
      <Pressable
        accessible={false}
        focusable={false}
        delayLongPress={3000}
        onLongPress={() => navigation.navigate('DirectoryScannerScreen')}
      >
        <Header title={localize('LABEL')('About')} />
      </Pressable>
      <SettingsDetailItem
        title={getLocalizedSettingTitle(SettingsType.VERSION)}
        description={`${appName} ${deviceInfo.getVersion()} (${deviceInfo.getBuildNumber()})`}
      />
      <SettingsDetailItem
        title={getLocalizedSettingTitle(SettingsType.DEVICE)}
        description={install && `${install.id} - ${install.featureSetId}`}
      />
    </>
  );
}
