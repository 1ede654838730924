import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { linkActions } from '@/config/linkPaths';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { NPSModal } from '@/NPSModal/NPSModal';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { BackupCanceledEvent, BackupSource } from '../backupEvents';
import { showBlockingAlert } from '../blockingAlert';
import { isRestoringContacts } from '../restore/contacts/contactsRun';
import { restoreDefaultSMSAppIfNecessary } from '../restore/sms/smsRole';
import { useBackupManager } from '../run/useBackupManager';
import { useValidatedBackup } from '../run/useValidatedBackup';
import { BackupNotificationAction } from '../schedule';
import { BackupWidget } from '../status/BackupWidget';
import { CompanionAppAlertFromCompanionAppWidget, useHasCompanionApp } from '../status/companionApp';
import { NonWidgetView } from './NonWidgetView';
import { StatusButton } from './StatusButton';
import { BackgroundPhotoTipView } from './tips/BackgroundPhotoTipView';
import { useBackgroundPhotoTip } from './tips/useBackgroundPhotoTip';
import { useBackupEnd } from './useBackupEnd';
import { useHomeScreenActions } from './useHomeScreenActions';
import { useNewContent } from './useNewContent';

const label = localize('LABEL');
const backgroundPhotoOffset = 920;

export function BackupHome({ route: { params = {} }, navigation: { setParams } }: ScreenProps<'BackupHome'>) {
  const { action, showBackupWidget = true, shouldShowAutoBackupInfo = false, from } = params;
  const navigation = useAppNavigation();
  const actions = useHomeScreenActions(navigation);
  const { cancelBackup } = useBackupManager();
  const { validateAndStartBackup } = useValidatedBackup(navigation);
  const tip = useBackgroundPhotoTip();
  const [showNPS, setShowNPS] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const backupsEnded = useBackupEnd(() => setShowNPS(true));
  useNewContent();

  useEffect(() => {
    if (isAndroid) restoreDefaultSMSAppIfNecessary(navigation).catch(ignore);
  }, [navigation]);

  useLayoutEffect(() => {
    const toggle = () => setParams({ showBackupWidget: !showBackupWidget });
    navigation.setOptions({
      headerRight: () => <StatusButton isExpanded={showBackupWidget} onPress={toggle} />,
    });
  }, [navigation, setParams, showBackupWidget]);

  function startBackup(): void {
    if (!isRestoringContacts()) void validateAndStartBackup();
    else {
      showBlockingAlert(
        localize('TITLE')('Backup Error'),
        label('Restore is already running. Try again later.'),
        {
          text: localize('BUTTON')('Ok'),
        },
      );
    }
  }

  function cancel(): void {
    analytics.trackEvent(BackupCanceledEvent(BackupSource.Home));
    cancelBackup();
  }

  const handle = useEffectEvent((command: string) => {
    setParams({ action: undefined, backupNow: false });
    if (command === BackupNotificationAction) startBackup();
    if (command === linkActions.openCompanionApp) CompanionAppAlertFromCompanionAppWidget();
    if (command === linkActions.openWhenToBackup) actions.onWhenToBackupPressed();
    if (command === linkActions.openBackgroundPhotoBackup) {
      setTimeout(() => scrollView.current?.scrollTo({ y: backgroundPhotoOffset, animated: true }), 1000);
    }
  });
  useEffect(() => {
    if (action) handle(action);
  }, [action]);

  const fixedAbove = (
    <>
      {showBackupWidget && (
        <BackupWidget
          showAutoBackupInfo={shouldShowAutoBackupInfo && backupsEnded === 0}
          onStartBackupPressed={startBackup}
          onBackupSettingsPressed={() => scrollView.current?.scrollToEnd()}
          onCancelPressed={cancel}
          onWhatToBackupPressed={actions.onWhatToBackupPressed}
        />
      )}
      {tip.showBackgroundTip && (
        <BackgroundPhotoTipView
          title={label('SECURE BACKUP TIP')}
          description={label(
            "Turn on Background Photo Backup, located in the settings section below, to back up photos even when you're not using the app.",
          )}
          onCloseClick={tip.onBackgroundPhotoTipViewClose}
        />
      )}
    </>
  );

  return (
    <>
      <Container topElements={fixedAbove} scrollViewProps={{ ref: scrollView }}>
        <NonWidgetView
          {...actions}
          onBackGroundPhotoBackUpStateChange={tip.onBackgroundPhotoBackUpStateChange}
          useCompanionApp={useHasCompanionApp()}
          isFromRestore={from === 'fromRestore'}
        />
      </Container>
      <NPSModal visible={showNPS} sourceEvent="Backup complete" onClose={() => setShowNPS(false)} />
    </>
  );
}
