/*
 * Offers two ways into a restore of contacts: a choice from the backup home between contacts and
 * all else, and a step in a returning user's onboarding. Both go through withContacts, so from
 * here ContactsRestoreScreen opens only with the contacts permission held, while the way to
 * RestoreCategorySelection asks for nothing. The onboarding passes its origin along, which makes
 * ContactsRestoreScreen move to RestoreFailure after a failure other than a missing permission.
 */
import { useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { ControlRow } from '@/ui/selection/ControlRow';
import { RadioButton } from '@/ui/selection/RadioButton';
import { Separator } from '@/ui/text/Separator';
import { Headline } from '@/ui/text/typography';
import { PHONE_BOOK, SetupIcons } from '../../parts/SetupIcons';
import { UserActionItem, useUserActionBody } from '../../parts/UserActionItem';
import { ensurePermissionForCategory } from '../../permissions/categoryPermissions';
import { rowStyle, wideButton } from '../../settings/Row';
import { SelectionHeading } from '../selection/SelectionHeading';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Returns a press handler, so nothing is asked while the screen is drawn. If the permission isn't
 * held, or asking for it fails, the user simply stays. As the second argument of `then`, `ignore`
 * takes a rejection of the permission call, not an error thrown by `goOn`.
 */
const withContacts = (goOn: () => void) => () =>
  void ensurePermissionForCategory('CONTACT').then((isHeld) => isHeld && goOn(), ignore);

/** From the backup home: contacts, or all else. */
export function ContactsRestoreCategorySelection() {
  const navigation = useAppNavigation();
  // One flag drives both radio buttons, so exactly one of them is selected, contacts at first.
  const [isContacts, setContacts] = useState(true);

  // The permission is asked for after Restore is pressed, so Cancel leads to no question. No
  // `fromScreen` is passed; ContactsRestoreScreen then falls back to its own name, goes back when
  // cancelled and stays put on a failure.
  const confirmContacts = () =>
    showBlockingAlert(
      title('Restore now?'),
      label('Restoring your contacts from the Cloud will override contacts on your device.'),
      { text: button('Cancel'), style: 'cancel' },
      { text: button('Restore'), onPress: withContacts(() => navigation.navigate('ContactsRestoreScreen')) },
    );
  const openOthers = () =>
    navigation.navigate('RestoreCategorySelection', { fromScreen: 'ContactsRestoreCategorySelection' });

  return (
    <Container>
      <SelectionHeading />
      <ContactCategoryItem title={title('Contacts')} selected={isContacts} onCheckChange={setContacts} />
      <ContactCategoryItem
        title={title('Other categories')}
        selected={!isContacts}
        onCheckChange={(isOthers) => setContacts(!isOthers)}
      />
      <DarkButton
        title={button('Restore')}
        onPress={isContacts ? confirmContacts : openOthers}
        style={wideButton}
      />
    </Container>
  );
}

/**
 * A press on the row always reports true, so pressing the selected row again changes nothing. For
 * the other categories the caller inverts the value: true becomes `setContacts(false)`.
 */
const ContactCategoryItem = (item: {
  title: string;
  selected: boolean;
  onCheckChange: (selected: boolean) => void;
}) => (
  <>
    <ControlRow onPress={() => item.onCheckChange(true)} style={rowStyle}>
      <Headline>{item.title}</Headline>
      <RadioButton
        accessibilityLabel={item.title}
        isSelected={item.selected}
        onValueChange={item.onCheckChange}
      />
    </ControlRow>
    <Separator />
  </>
);

/** In the onboarding of a returning user. */
export function ExistingUserContactRestoreScreen() {
  // Skipping leads on to the other categories with the same origin. The skip button is hidden only
  // on an iPhone whose configuration mandates the backup permissions; on Android it stays,
  // whatever that setting says.
  const navigation = useAppNavigation();
  const params = { fromScreen: 'ExistingUserSignIn' } as const;
  return (
    <Container contentContainerStyle={useUserActionBody()}>
      <UserActionItem
        icon={SetupIcons[PHONE_BOOK]}
        tagLine={label('Contact Restore')}
        description={label('Would you like to restore now?')}
        enableButtonText={button('Restore Contacts')}
        skipButtonText={button('Skip Contact Restore')}
        hideSkipBtn={isIOS && whiteLabelConfiguration.mandateBackupPermissions}
        onEnablePress={withContacts(() => navigation.navigate('ContactsRestoreScreen', params))}
        onSkip={() => navigation.navigate('RestoreCategorySelection', params)}
      />
    </Container>
  );
}
