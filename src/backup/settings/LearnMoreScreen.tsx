/*
 * Explains background photo backup in two paragraphs and leads to the device's settings for the
 * app, because the "Background App Refresh" switch is found there and not in the app.
 */
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Container } from '@/ui/screen/Container';
import { Body } from '@/ui/text/typography';
import { openDeviceAppSetting } from '../permissions/iosLayer';

const label = localize('LABEL');

/**
 * Keeps no state and changes no setting itself; the button's press handler is its only action.
 */
export const LearnMoreScreen = () => (
  <Container contentContainerStyle={{ paddingHorizontal: 24, paddingTop: 24, gap: 16 }}>
    <Body>
      {label(
        "Turn on Background Photos Backup to back up your photos when you're not using the app. Depending on how many photos you have to back up, it may take several background backups to finish. Background Photos Backup only uses the mobile network if your Secure Backup settings allow it. Otherwise, it will use a Wi-Fi network when available.",
      )}
    </Body>
    <Body>{label('Remember to turn ON your device\'s "Background App Refresh" setting')}</Body>
    <DarkButton title={localize('BUTTON')('Settings')} onPress={openDeviceAppSetting} />
  </Container>
);
