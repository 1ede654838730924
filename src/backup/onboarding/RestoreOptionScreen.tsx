/*
 * Asks whether to restore content now, and does nothing itself but navigate. Yes opens the contact
 * restore, the first of the two steps listed; no goes directly to the backup settings.
 */
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Introduction } from './Introduction';
import { RestorePicture } from './pictures';

const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Neither route gets parameters. On iOS this screen follows the permission steps when newUser is
 * false, as the tests there show.
 */
export function RestoreOptionScreen() {
  const navigation = useAppNavigation();
  return (
    <Introduction
      picture={<RestorePicture />}
      heading={localize('TITLE')('Restore Content ')}
      subheading={label('Would you like to restore now? Restore will be presented in two steps:')}
      points={[label('Contact restore options'), label('Media restore options')]}
    >
      <DarkButton
        title={button('Yes, View Content Restore Options')}
        onPress={() => navigation.navigate('ExistingUserContactRestoreScreen')}
      />
      <DarkButton
        secondary
        title={button('No, View Backup Settings')}
        onPress={() => navigation.navigate('QuickSetup')}
        style={{ marginTop: 0 }}
      />
    </Introduction>
  );
}
