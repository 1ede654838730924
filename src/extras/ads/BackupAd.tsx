import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  SetupSecureBackupAdButtonTappedEvent,
  SetupSecureBackupAdCloseTappedEvent,
} from '@/backup/backupEvents';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { ignore } from '@/services/helpers/ignore';
import { useBackupStorageStatus } from '@/services/storage/backupStatusStorage';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { NoticeBox } from '../parts/NoticeBox';
import { BackupAdIcon } from './BackupAdIcon';
import { useBackupAdStatus } from './useBackupAdStatus';

/** Invites once to the backup. Its children wait until it is out of the way: an iPhone shows one window at a time. */
export function BackupAd({ onSetUpClick, children }: PropsWithChildren<{ onSetUpClick: () => void }>) {
  const { colors } = useTheme();
  const analytics = useAnalytics();
  const storage = useBackupStorageStatus();
  const isDue = useBackupAdStatus();
  const [isClosed, setClosed] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const isVisible = isDue === true && !isClosed;

  const end = (event: AnalyticsEvent) => {
    analytics.trackEvent(event);
    storage.setShowAdStatusToAsyncStorage(false).catch(ignore);
    setClosed(true);
  };
  const close = () => end(SetupSecureBackupAdCloseTappedEvent());
  const setUp = () => {
    end(SetupSecureBackupAdButtonTappedEvent());
    onSetUpClick();
  };

  if (!isVisible && !isDrawn) return isDue === undefined ? null : children;
  return (
    <NoticeBox
      visible={isVisible}
      shouldUseModal
      accessibilityLabel={localize('TITLE')('Secure Backup')}
      onClose={close}
      onDismiss={close}
      onFadeState={setDrawn}
    >
      <BackupAdIcon primaryFillColor={colors.primaryMain} strokeColor={colors.chevronColor} />
      <Body1 style={styles.text}>
        {localize('LABEL')(
          'In the event that you lose your device, Secure Backup keeps your data safe and secure.',
        )}
      </Body1>
      <DarkButton title={localize('BUTTON')('Set Up Secure Backup Now')} onPress={setUp} />
    </NoticeBox>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
