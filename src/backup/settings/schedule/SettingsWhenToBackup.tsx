/*
 * Shows the screen on which a user picks how often and when to back up, or to be reminded of it on
 * iOS. `useSchedule` holds the schedule; `Scheduler` hands it to the type rows and the time
 * pickers, and makes each of their changes into a whole new schedule for `choose`. A change of
 * type also goes to analytics, which nothing waits for, so a failure there doesn't touch the
 * choice.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import type { ScheduleType } from '@/config/backupSchedule';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { Container } from '@/ui/screen/Container';
import { Separator } from '@/ui/text/Separator';
import { Title2 } from '@/ui/text/typography';
import { WhenToBackupTappedEvent, WhenToSendBackupRemainderTappedEvent } from '../../backupEvents';
import { getScheduleType } from '../../scheduleTexts';
import { allScheduleTypes } from '../schedule';
import { ChoiceRow } from './ChoiceRow';
import { ScheduleTimeContainer } from './ScheduleTimeContainer';
import { useSchedule } from './useSchedule';

const title = localize('TITLE');
const TappedEvent = isIOS ? WhenToSendBackupRemainderTappedEvent : WhenToBackupTappedEvent;

export function SettingsWhenToBackup({ route: { params } }: ScreenProps<'SettingsWhenToBackup'>) {
  // Without params the screen counts as opened outside onboarding: the tap event is then sent, and
  // an iPhone shows no heading.
  const isFromOnboardingFlow = params?.isFromOnboardingFlow ?? false;

  // The properties come first and are awaited, so if their update fails the event isn't sent
  // either. During onboarding they are still updated, but no event follows.
  async function track(type: ScheduleType): Promise<void> {
    await analytics.updateProperties();
    if (!isFromOnboardingFlow) analytics.trackEvent(TappedEvent(type));
  }

  return (
    <Container>
      {(!isIOS || isFromOnboardingFlow) && (
        <Title2 accessibilityRole="header" style={{ margin: 16 }}>
          {isIOS
            ? title('When would you like a reminder to back up your device?')
            : title('When would you like to back up your device?')}
        </Title2>
      )}
      <Scheduler onTypeChanged={(type) => void track(type).catch(ignore)} />
    </Container>
  );
}

function Scheduler({ onTypeChanged }: { onTypeChanged: (type: ScheduleType) => void }) {
  const { schedule, choose } = useSchedule();
  // The wheels take their starting row when they mount, so they must not be drawn before the
  // schedule has arrived.
  if (!schedule) return null;
  return (
    <View>
      <ScheduleTypeContainer
        scheduleType={schedule.type}
        onChangeScheduleType={(type) => {
          // The time is carried over whole when the type changes, so going from weekly to daily
          // and back finds the same weekday.
          onTypeChanged(type);
          choose({ ...schedule, type });
        }}
      />
      <ScheduleTimeContainer
        schedule={schedule}
        onChangeScheduleTime={(changed) => choose({ ...schedule, time: { ...schedule.time, ...changed } })}
      />
    </View>
  );
}

interface ScheduleTypeProps {
  scheduleType: ScheduleType;
  onChangeScheduleType: (type: ScheduleType) => void;
}

/**
 * A type for which `getScheduleType` has no text is shown by its raw value.
 */
const ScheduleTypeContainer = ({ scheduleType, onChangeScheduleType }: ScheduleTypeProps) => (
  <View>
    <Separator intentLeft />
    {allScheduleTypes.map((type) => (
      <Fragment key={type}>
        <ChoiceRow
          title={getScheduleType(type) ?? type}
          selected={type === scheduleType}
          onPress={() => onChangeScheduleType(type)}
        />
        <Separator intentLeft />
      </Fragment>
    ))}
  </View>
);
