/*
 * Guides the user through choosing the default SMS app again after a restore of messages. Two
 * answers from the SDK decide what is drawn: whether this app still holds the role, and whether a
 * second card about clearing storage is needed. The button follows the first answer: it opens the
 * phone's SMS app settings until the role is gone, and from then on it leaves the screen.
 */
import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { localize } from '@/localization/localize';
import { startDefaultSMSAppSettings } from '@/platform/androidSettings';
import { BackupSdk } from '@/platform/backupSdk';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { CalloutCard } from '@/ui/cards/CalloutCard';
import { lineIcon } from '@/ui/icons/icon';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { Container } from '@/ui/screen/Container';
import { NumberedList } from '@/ui/text/NumberedList';
import { Body, Caption1, Title } from '@/ui/text/typography';
import { wideButton } from '../../settings/Row';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');
const Tick = lineIcon(Check);
const green = '#1B873B';

/**
 * Reads `styles`, which is declared further down; that works because it is called only while the
 * screen renders, after the module has loaded.
 */
const goTo = (place: string) => (
  <Text>
    {label('Go to')} <Text style={styles.bold}>{place}</Text>
  </Text>
);

export function AndroidSMSAppResetScreen() {
  const navigation = useAppNavigation();
  // Compared with false rather than negated: an undefined answer must not pass for a finished
  // step.
  const isCompleted = useReadOnFocus(BackupSdk.isDefaultSMSApplication) === false;
  // Without an answer the second step is shown and the first title reads "1 OF 2"; a false answer
  // removes both the card and the numbering.
  const showClearStorageStep = useReadOnFocus(BackupSdk.shouldWarnGoogleMessagesAppError) ?? true;

  return (
    <Container showFAB={false} contentContainerStyle={styles.body}>
      <Title accessibilityRole="header">{title('Your Restore Process Is Almost Complete!')}</Title>
      <Body>
        {label(
          'Complete the following steps to complete your restore process by selecting your default SMS app.',
        )}
      </Body>
      <ResetSMSAppCard
        title={
          showClearStorageStep
            ? title('STEP 1 OF 2:\nRESELECT DEFAULT SMS APP')
            : title('RESELECT DEFAULT SMS APP')
        }
        steps={[goTo(label('Settings > SMS App')), label('Select your default SMS App')]}
        isCompleted={isCompleted}
      />
      {showClearStorageStep && (
        <ResetSMSAppCard
          title={title('STEP 2 OF 2:\nCLEAR STORAGE')}
          steps={[goTo(label('Settings > Apps > Messages > Storage')), label('Tap Clear Storage')]}
        />
      )}
      <DarkButton
        title={isCompleted ? button('I Have Completed These Steps') : button('Settings')}
        onPress={() => (isCompleted ? navigation.goBack() : startDefaultSMSAppSettings())}
        style={wideButton}
      />
    </Container>
  );
}

/**
 * The tick appears only when `isCompleted` is true. The storage card passes none, so it carries no
 * mark even after the user has cleared the storage.
 */
const ResetSMSAppCard = (card: { title: string; steps: ReactNode[]; isCompleted?: boolean }) => (
  <CalloutCard title={card.title}>
    <NumberedList lines={card.steps} />
    {card.isCompleted && (
      <View style={styles.completed}>
        <View style={styles.mark}>
          <Tick width={15} height={15} fill="white" />
        </View>
        <Caption1 style={[styles.bold, { color: green }]}>{label('COMPLETED')}</Caption1>
      </View>
    )}
  </CalloutCard>
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingTop: 24, gap: 16 },
  bold: { fontWeight: 'bold' },
  completed: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  mark: { padding: 3, borderRadius: 11, backgroundColor: green },
});
