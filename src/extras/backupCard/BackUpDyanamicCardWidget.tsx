/*
 * Shows the state of a backup that is set up: storage use on top, then either the last result with
 * a platform-specific second section, or an invitation to run the first backup. The texts are read
 * anew on focus through `useReadOnFocus`, with fallbacks until a value arrives. Taps on the card
 * go to `onPress`, while the helper buttons report to the handler passed down in `handler`.
 */
import { useCallback } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { isIOS } from '@/platform/operatingSystem';
import type { LastBackupState } from '@/services/storage/backupConfigPersistence';
import { Touchable } from '@/ui/accessibility/Touchable';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { SubheadEmphasized } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { ToolSurface } from '../parts/ToolCard';
import { BackUpInfo } from './BackUpInfo';
import { fetchSchedule, noBackup, noSchedule, retrieveLastBackup } from './backupTimes';
import type { HelperButtonProps } from './HelperButton';
import {
  BackgroundPhotoBackUpStatusiOS,
  NextBackUpStatusAndroid,
  RunBackUpDyamicCard,
  StatusRow,
} from './statusRows';

const label = localize('LABEL');
/**
 * Off iOS the `&&` stops at false and the SDK is never called.
 */
const readBackgroundPhotos = async () => isIOS && BackupSdk.isBackgroundBackupEnabled();

interface WidgetProps extends HelperButtonProps {
  /**
   * Null means that no backup is known, which selects the invitation.
   */
  lastBackupState: LastBackupState | null;
  onPress: () => void;
}

/** The card of a backup that is set up. All of it can be tapped, but only its head is a button: links lie in the rest. */
export function BackUpDyanamicCardWidget({ lastBackupState, onPress, ...handler }: WidgetProps) {
  const dateTime = lastBackupState?.dateTime;
  // `useCallback` gives one reader per `dateTime`, so a mere re-render doesn't look like a new
  // source, while a new backup time does.
  const lastBackup = useReadOnFocus(useCallback(() => retrieveLastBackup(dateTime), [dateTime])) ?? noBackup;
  // Read on iOS too, though only Android draws it, because `fetchSchedule` also passes the text to
  // the SDK. Until it arrives, the `noSchedule` fallback makes the Android section offer the
  // set-up button.
  const nextBackup = useReadOnFocus(fetchSchedule) ?? noSchedule;
  const backgroundPhotoBackUp = useReadOnFocus(readBackgroundPhotos) ?? false;

  // The outer Pressable is hidden from screen readers and keyboard focus, or it would swallow the
  // buttons inside it. The innermost touchable takes a tap, so the head doesn't fire `onPress`
  // twice and a helper button doesn't open the card.
  return (
    <ToolSurface>
      <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.card}>
        <Touchable onPress={onPress}>
          <BackUpInfo initialbackUp={lastBackupState !== null} />
        </Touchable>
        {lastBackupState ? (
          <View style={styles.status}>
            <SubheadEmphasized>
              {label('Last backup ') +
                (lastBackupState.isPartialBackup ? label('partial!') : label('was a success!'))}
            </SubheadEmphasized>
            <StatusRow glyph={lastBackupState.isPartialBackup ? 'FAILURE' : 'SUCCESS'} text={lastBackup} />
            <Line />
            <SubheadEmphasized>
              {isIOS ? label('Background Photo Backup') : label('Next scheduled backup')}
            </SubheadEmphasized>
            {isIOS ? (
              <BackgroundPhotoBackUpStatusiOS backgroundPhotoBackUp={backgroundPhotoBackUp} {...handler} />
            ) : (
              <NextBackUpStatusAndroid nextBackupDate={nextBackup} {...handler} />
            )}
          </View>
        ) : (
          <RunBackUpDyamicCard {...handler} />
        )}
      </Pressable>
    </ToolSurface>
  );
}

const Line = styled(View, {
  height: 1,
  marginVertical: 12,
  opacity: 0.15,
  backgroundColor: theme.colors.separatorColor,
});

const styles = StyleSheet.create({ card: { padding: 16 }, status: { marginTop: 8 } });
