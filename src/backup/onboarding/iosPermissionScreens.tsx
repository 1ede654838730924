/*
 * Defines the two permission steps of an iPhone and the screens that show them, media before
 * contacts. Each screen only joins its step to PermissionView and says where to go next. The
 * route's parameters travel unchanged through both, until openAfterPermissions picks the screen
 * that follows.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  ContactsPermissionDeniedEvent,
  ContactsPermissionGrantedEvent,
  StoragePermissionDeniedEvent,
  StoragePermissionGrantedEvent,
} from '@/services/permissions/permissionEvents';
import { CONTACTS, MEDIA, SetupIcons } from '../parts/SetupIcons';
import { type PermissionStep, PermissionView } from './PermissionView';
import { openAfterPermissions } from './requestAllPermissionsForBackup';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Both steps live outside the components, so their categories stay the same arrays;
 * PermissionView's effect depends on that. One permission covers two categories here: granting it
 * switches on photos and videos together.
 */
const media: PermissionStep = {
  position: '1',
  permissionType: 'IOS_Photos_Library',
  categories: ['PHOTO', 'VIDEO'],
  icon: SetupIcons[MEDIA],
  permissionTitle: title('Keep your Photos and Videos safe.'),
  description: label(
    'Using Secure Backup means trusting us with your information. Enable Backup permissions for Photos, and Videos to keep your memories safe.',
  ),
  enableButtonText: label('Enable Media Permission'),
  GrantedEvent: StoragePermissionGrantedEvent,
  DeniedEvent: StoragePermissionDeniedEvent,
};

/**
 * The position is only shown, as "Step 2 of 2". The real order comes from the onNext of the
 * screens below, so the two have to be changed together.
 */
const contacts: PermissionStep = {
  position: '2',
  permissionType: 'IOS_Contact',
  categories: ['CONTACT'],
  icon: SetupIcons[CONTACTS],
  permissionTitle: title('Keep your Contacts safe with Secure Backup.'),
  description: label('Back up your Contacts to make sure they’re protected.'),
  enableButtonText: localize('BUTTON')('Enable Contacts Permission'),
  GrantedEvent: ContactsPermissionGrantedEvent,
  DeniedEvent: ContactsPermissionDeniedEvent,
};

/**
 * PermissionView calls onNext after a grant, after a skip and after a mandated refusal, so the
 * contacts step can't assume that media was allowed.
 */
export function MediaPermissionScreen({ route: { params } }: ScreenProps<'Permissions'>) {
  const navigation = useAppNavigation();
  return (
    <PermissionView step={media} onNext={() => navigation.navigate('ContactPermissionScreen', params)} />
  );
}

/**
 * The parameters are spread beside navigation, which hands newUser on from the welcome screen.
 * With newUser false, the tests end at RestoreOptionScreen.
 */
export function ContactPermissionScreen({ route: { params } }: ScreenProps<'ContactPermissionScreen'>) {
  const navigation = useAppNavigation();
  return <PermissionView step={contacts} onNext={() => openAfterPermissions({ navigation, ...params })} />;
}
