/*
 * Supplies the backup's wording for the "All File Access" request and leaves the asking to
 * AndroidStoragePermissionRequest, which also receives the navigation and the route.
 */
import { longName } from '@/config/nativeTenantValues';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { AndroidStoragePermissionRequest } from '@/ui/screen/AndroidStoragePermissionRequest';
import { Container } from '@/ui/screen/Container';

/**
 * Only the kind of text is bound here. The texts themselves are looked up while rendering, with
 * the app's name filled into the description.
 */
const label = localize('LABEL');
const button = localize('BUTTON');

export const AdditionalStoragePermissionScreen = ({
  navigation,
  route,
}: ScreenProps<'ScopedStoragePermission'>) => (
  <Container>
    <AndroidStoragePermissionRequest
      navigation={navigation}
      route={route}
      additionalPermissionTitle={localize('TITLE')('Secure Backup requires an additional permission.')}
      additionalPermissionSubTitle={label('All File Access')}
      additionalPermissionDesc={label(
        'Required, so {{appName}} can backup your photos, videos and documents.',
        {
          appName: longName,
        },
      )}
      allowBtnTitle={button('Allow')}
      denyBtnTitle={button('Deny')}
    />
  </Container>
);
