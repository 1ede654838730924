/*
 * Holds the sections that make up the backup card's lower part. `StatusRow` pairs a cloud glyph
 * with a text; the iOS and Android sections show it alone when all is set up, and otherwise add a
 * `HelperButton` with the type of the missing step. The click handler is merely passed through by
 * spreading.
 */
import CloudAlert from 'lucide-react-native/icons/cloud-alert';
import CloudCheck from 'lucide-react-native/icons/cloud-check';
import CloudSync from 'lucide-react-native/icons/cloud-sync';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { noSchedule } from './backupTimes';
import { DynamicCardHelperBtnType, HelperButton, type HelperButtonProps } from './HelperButton';

const label = localize('LABEL');
/**
 * Created once at module level: a component made during rendering would be a new type each time,
 * and React would remount it.
 */
const glyphs = { SUCCESS: lineIcon(CloudCheck), FAILURE: lineIcon(CloudAlert), SYNC: lineIcon(CloudSync) };

/**
 * The capitalised `Glyph` is needed because JSX treats lowercase names as built-in elements.
 */
function SecureBackUpDyamicCardIcon({ name, color }: { name: keyof typeof glyphs; color: string }) {
  const Glyph = glyphs[name];
  return <Glyph width={30} height={30} fill={color} />;
}

/**
 * Only FAILURE gets the disabled colour; SYNC shares the enabled one with SUCCESS.
 */
export function StatusRow({ glyph, text }: { glyph: keyof typeof glyphs; text: string }) {
  const { CloudIconDisableColor, CloudIconEnableColor } = useTheme().colors;
  return (
    <View style={styles.row}>
      <SecureBackUpDyamicCardIcon
        name={glyph}
        color={glyph === 'FAILURE' ? CloudIconDisableColor : CloudIconEnableColor}
      />
      <Body1 style={styles.text}>{text}</Body1>
    </View>
  );
}

/**
 * `handler` is the whole props object, so spreading it hands `onbackUpHelperBtnClick` to the
 * button.
 */
export const RunBackUpDyamicCard = (handler: HelperButtonProps) => (
  <View style={styles.invitation}>
    <Body1>{label('You haven’t run a backup yet! Let’s change that and keep your memories safe.')}</Body1>
    <HelperButton text={label('Run a Backup')} type={DynamicCardHelperBtnType.RunBackUp} {...handler} />
  </View>
);

export function BackgroundPhotoBackUpStatusiOS({
  backgroundPhotoBackUp,
  ...handler
}: HelperButtonProps & { backgroundPhotoBackUp: boolean }) {
  // Once enabled, there is nothing left to set up and no button is drawn.
  if (backgroundPhotoBackUp) return <StatusRow glyph="SUCCESS" text={label('Enabled')} />;
  return (
    <>
      <StatusRow
        glyph="FAILURE"
        text={label('Background Photo Backup is disabled. Update to keep your memories safe.')}
      />
      <HelperButton
        text={label('Set Up Background Photo Backup Now')}
        type={DynamicCardHelperBtnType.BackgroundPhotoBackUp}
        {...handler}
      />
    </>
  );
}

export function NextBackUpStatusAndroid({
  nextBackupDate,
  ...handler
}: HelperButtonProps & { nextBackupDate: string }) {
  // The missing schedule is recognised by its text. This works because the card's fallback and
  // `fetchSchedule` use the same constant; a separately worded message would be shown as if it
  // were a date.
  if (nextBackupDate !== noSchedule) return <StatusRow glyph="SYNC" text={nextBackupDate} />;
  return (
    <>
      <StatusRow
        glyph="FAILURE"
        text={label('Auto backup is not scheduled. Update to keep your memories safe.')}
      />
      <HelperButton
        text={label('Set Up Auto Backup Now')}
        type={DynamicCardHelperBtnType.WhenToBackUp}
        {...handler}
      />
    </>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so long messages wrap inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 6 },
  text: { flex: 1 },
  invitation: { marginTop: 8 },
});
