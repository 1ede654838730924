/*
 * Explains which Android permissions the backup needs before the system asks for them. The rows
 * follow the categories enabled in the app's configuration, and the button then starts
 * requestAllPermissionsForBackup, which gets the navigation and the route's params. The screen's
 * one piece of state covers the time of that request, during which the button shows that it is
 * loading.
 */
import MessageSquare from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import Settings from 'lucide-react-native/icons/settings';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { Container } from '@/ui/screen/Container';
import { Headline, SubheadEmphasized, Title } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isMediaCategory } from '../permissions/categories';
import { requestAllPermissionsForBackup } from './requestAllPermissionsForBackup';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The icons are wrapped once at module level. Wrapping them while rendering would make a new
 * component type each time, and React would mount the icons again.
 */
const CallIcon = lineIcon(Phone);
const ChatIcon = lineIcon(MessageSquare);
const DeviceIcon = lineIcon(Smartphone);
const SettingsIcon = lineIcon(Settings);

export function AndroidPermissionScreen({ route: { params } }: ScreenProps<'Permissions'>) {
  const navigation = useAppNavigation();
  const [isAsking, setAsking] = useState(false);
  // This is the configured list, not the user's own selection. The phone number row stands
  // regardless of it; without 'MESSAGE', for example, the SMS row is left out.
  const categories = whiteLabelConfiguration.extrasBackupCategoriesEnabled;

  // The rows only inform: a single press covers all the permissions, and no row can be granted by
  // itself.
  async function askForAll() {
    setAsking(true);
    // The params are spread last, so one named navigation would replace the object given before
    // it. Catching the failure here lets the next line run in either case; otherwise the button
    // would stay in its loading state.
    await requestAllPermissionsForBackup({ navigation, ...params }).catch(ignore);
    setAsking(false);
  }

  return (
    <Container contentContainerStyle={styles.body}>
      <Title accessibilityRole="header">{label('Secure Backup requires additional permissions.')}</Title>
      <PermissionItem
        icon={CallIcon}
        title={title('Phone Number Access')}
        description={label(
          'Required, so we can identify your account. {{appName}} will never make a phone call.',
          {
            appName: longName,
          },
        )}
      />
      {categories.some(isMediaCategory) && (
        <PermissionItem
          icon={SettingsIcon}
          title={title('Phone Storage Access')}
          description={label('Required, so we can back up your Photos, Videos, Etc.')}
        />
      )}
      {categories.includes('CONTACT') && (
        <PermissionItem
          icon={DeviceIcon}
          title={title('Contacts Access')}
          description={label('Required, so we can back up your Contacts.')}
        />
      )}
      {categories.includes('MESSAGE') && (
        <PermissionItem
          icon={ChatIcon}
          title={title('SMS Access')}
          description={label('Required, so we can back up your Messages.')}
        />
      )}
      <DarkButton title={localize('BUTTON')('Next')} isLoading={isAsking} onPress={askForAll} />
    </Container>
  );
}

/**
 * One row of the list. The icon is renamed to a capital letter because JSX takes a lowercase tag
 * for a built-in element. The outer view is accessible as a whole, so a screen reader treats the
 * title and description as one item.
 */
function PermissionItem({
  icon: Icon,
  ...item
}: {
  title: string;
  description: string;
  icon: IconComponent;
}) {
  // The colour is read from the theme while rendering, so the icons follow a change of theme,
  // unlike the static styles below.
  const { colors } = useTheme();
  return (
    <View accessible style={styles.row}>
      <View style={styles.icon}>
        <Icon width={32} height={32} fill={colors.primaryMain} />
      </View>
      <View style={styles.texts}>
        <Headline>{item.title}</Headline>
        <SubheadEmphasized>{item.description}</SubheadEmphasized>
      </View>
    </View>
  );
}

/**
 * The icon column has a fixed width of 40, so the titles line up from row to row. The text column
 * takes the rest through flex: 1, which makes a long description wrap beside the icon and not run
 * off the screen.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: 24, paddingTop: 24, gap: 20 },
  row: { flexDirection: 'row', gap: 16 },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
});
