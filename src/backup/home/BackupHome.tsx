/*
 * Draws the backup's home screen and carries out commands that arrive as route parameters. The
 * status widget and the tip go into the container's top elements, while `NonWidgetView` fills its
 * scrolling content; both parts get their handlers from here. Whether the widget shows is itself a
 * route parameter, which the header button flips. Two refs connect layout and scrolling: one holds
 * the scroll view, the other the settings' last reported position.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  actionOpenBackgroundPhotoBackup,
  actionOpenCompanionApp,
  actionOpenWhenToBackup,
} from '@/config/linkActions';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { NPSModal } from '@/NPSModal/NPSModal';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Container } from '@/ui/screen/Container';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BackupCanceledEvent, BackupSource } from '../backupEvents';
import { isRestoringContacts } from '../restore/contacts/contactsRun';
import { useWayForRestore } from '../restore/contacts/useWayForRestore';
import { useBackupManager } from '../run/useBackupManager';
import { useValidatedBackup } from '../run/useValidatedBackup';
import { BackupNotificationAction } from '../settings/schedule';
import { BackupWidget } from '../status/BackupWidget';
import { CompanionAppAlertFromCompanionAppWidget, useHasCompanionApp } from '../status/companionApp';
import { NonWidgetView } from './NonWidgetView';
import { StatusButton } from './StatusButton';
import { BackgroundPhotoTipView } from './tips/BackgroundPhotoTipView';
import { useHomeScreenActions } from './useHomeScreenActions';
import { useHomeScreenState } from './useHomeScreenState';

const label = localize('LABEL');

export function BackupHome({ route: { params = {} }, navigation: { setParams } }: ScreenProps<'BackupHome'>) {
  const { action, showBackupWidget = true, shouldShowAutoBackupInfo = false, from } = params;
  const { lightBackground } = useTheme().colors;
  const navigation = useAppNavigation();
  const actions = useHomeScreenActions(navigation);
  const { cancelBackup } = useBackupManager();
  const { validateAndStartBackup } = useValidatedBackup(navigation);
  const [showNPS, setShowNPS] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const settingsOffset = useRef(0);
  // `backupsEnded` is taken out for the widget below, and what remains stays together as `tip`.
  // The hook receives the setter because it, not this component, decides when the NPS dialog
  // opens.
  const { backupsEnded, ...tip } = useHomeScreenState({ setShowNPS });

  // `toggle` closes over the current value, so the button must be set again after each change:
  // while the widget shows, a press stores false, and the next button stores true.
  useLayoutEffect(() => {
    const toggle = () => setParams({ showBackupWidget: !showBackupWidget });
    navigation.setOptions({
      headerRight: () => <StatusButton isExpanded={showBackupWidget} onPress={toggle} />,
    });
  }, [navigation, setParams, showBackupWidget]);

  useWayForRestore('BackupHome');

  // The widget's button and the notification's command both come through here. While contacts are
  // being restored, the request is dropped without a message.
  function startBackup(): void {
    if (!isRestoringContacts()) void validateAndStartBackup();
  }

  function cancel(): void {
    analytics.trackEvent(BackupCanceledEvent(BackupSource.Home));
    cancelBackup();
  }

  // As an effect event, this sees the latest handlers without being a dependency of the effect
  // below. Clearing the parameter lets the same command count as a change when it is sent again;
  // the effect's extra run then finds no action and does nothing.
  const handle = useEffectEvent((command: string) => {
    setParams({ action: undefined, backupNow: false });
    if (command === BackupNotificationAction) startBackup();
    if (command === actionOpenCompanionApp) CompanionAppAlertFromCompanionAppWidget();
    if (command === actionOpenWhenToBackup) actions.onWhenToBackup();
    if (command === actionOpenBackgroundPhotoBackup) {
      // Both refs are read after the second has passed, not now, so a position reported in the
      // meantime still counts. The optional call covers a scroll view that is gone by then.
      setTimeout(() => scrollView.current?.scrollTo({ y: settingsOffset.current, animated: true }), 1000);
    }
  });
  useEffect(() => {
    if (action) handle(action);
  }, [action]);

  // The automatic backup's info needs both the route's request and a count of 0; once
  // `backupsEnded` is 1, it goes away.
  const fixedAbove = (
    <>
      {showBackupWidget && (
        <BackupWidget
          showAutoBackupInfo={shouldShowAutoBackupInfo && backupsEnded === 0}
          onStartBackupPressed={startBackup}
          onBackupSettingsPressed={() => scrollView.current?.scrollToEnd()}
          onCancelPressed={cancel}
          onWhatToBackupPressed={actions.onWhatToBackup}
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
      <Container
        topElements={fixedAbove}
        scrollViewProps={{ ref: scrollView }}
        contentContainerStyle={{ flexGrow: 1, backgroundColor: lightBackground }}
      >
        <NonWidgetView
          {...actions}
          onRestorePressed={actions.onPressRestore}
          onWhatToBackupPressed={actions.onWhatToBackup}
          onWhenToBackupPressed={actions.onWhenToBackup}
          onBackGroundPhotoBackUpStateChange={tip.onBackgroundPhotoBackUpStateChange}
          onSettingsLayout={({ nativeEvent }) => {
            // React Native measures `y` from the parent view. A ref is enough, because a new
            // position needs no new render.
            settingsOffset.current = nativeEvent.layout.y;
          }}
          useCompanionApp={useHasCompanionApp()}
          isFromRestore={from === 'fromRestore'}
        />
      </Container>
      <NPSModal visible={showNPS} sourceEvent="Backup complete" onClose={() => setShowNPS(false)} />
    </>
  );
}
