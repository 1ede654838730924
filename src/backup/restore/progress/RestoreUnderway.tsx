/*
 * Shows a heading and two tips below the progress of a restore, and draws nothing in the states
 * where no restore is under way. It keeps no state: RestoreInProgress passes the current one in.
 */
import Cloud from 'lucide-react-native/icons/cloud';
import Power from 'lucide-react-native/icons/power';
import { StyleSheet, View } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { Body, Title } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { RestoreState } from '../useRestoreState';

const label = localize('LABEL');
/**
 * Created once per module: made during a render, each would be a new component type and React
 * would mount the icon anew every time.
 */
const PowerIcon = lineIcon(Power);
const CloudIcon = lineIcon(Cloud);

/**
 * Names the states without tips, so INPROGRESS, PAUSED and COMPLETE show them, and so would a
 * state added later. The wide array type lets `includes` accept those other states.
 */
const notUnderway: RestoreState[] = ['NONE', 'FAILED', 'CANCELLED'];

/** Tips for a long restore. */
export const RestoreUnderway = ({ restoreState }: { restoreState: RestoreState }) =>
  !notUnderway.includes(restoreState) && (
    <View style={styles.column}>
      <Title accessibilityRole="header">{label('Restore is underway!')}</Title>
      <Body>
        {label(
          'This restore may take some time if you are restoring a lot of content. Use these tips to ensure success...',
        )}
      </Body>
      <Tip Icon={PowerIcon} text={label('Keep your device powered on')} />
      <Tip Icon={CloudIcon} text={label('Keep {{appName}} open and visible', { appName: longName })} />
    </View>
  );

function Tip({ Icon, text }: { Icon: IconComponent; text: string }) {
  const { primary, buttonTextColor } = useTheme().colors;
  return (
    <View style={styles.tip}>
      <View style={[styles.badge, { backgroundColor: primary }]}>
        <Icon width={18} height={18} fill={buttonTextColor} />
      </View>
      <Body style={styles.text}>{text}</Body>
    </View>
  );
}

/**
 * The badge is a circle because its radius of 15 is half of 30; change them together.
 */
const styles = StyleSheet.create({
  column: { padding: 16, paddingTop: 24, gap: 16 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
