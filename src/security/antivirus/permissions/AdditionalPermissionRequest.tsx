/*
 * Wraps the shared Android storage permission screen with the antivirus texts that explain why
 * access to all files is needed. The navigation and route are passed through unchanged, so the
 * callback in the route's params is left to the shared component.
 */
import { longName } from '@/config/nativeTenantValues';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { AndroidStoragePermissionRequest } from '@/ui/screen/AndroidStoragePermissionRequest';
import { Container } from '@/ui/screen/Container';

const label = localize('LABEL');
const button = localize('BUTTON');

export const AdditionalPermissionRequest = ({ navigation, route }: ScreenProps<'StoragePermissionView'>) => (
  <Container>
    <AndroidStoragePermissionRequest
      navigation={navigation}
      route={route}
      additionalPermissionTitle={localize('TITLE')('Avast Antivirus requires an additional permission.')}
      additionalPermissionSubTitle={label('All File Access')}
      additionalPermissionDesc={label('Required, so {{appName}} can scan your files', { appName: longName })}
      allowBtnTitle={button('Allow')}
      denyBtnTitle={button('Deny')}
    />
  </Container>
);
