/*
 * Draws a tappable tip card if the stored flag is set and the schedule is "Never". This is decided
 * when the screen gains focus, and again when the flag is stored as 'true' meanwhile. Showing the
 * tip clears the flag, while the component's own state keeps the card in view until the next
 * decision.
 */
import { useFocusEffect } from '@react-navigation/native';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { useCallback, useState } from 'react';
import { ScheduleType } from '@/config/backupSchedule';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { onValueStored } from '@/services/storage/storedValues';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CardRow } from '../cards/HomeCard';

const TipIcon = lineIcon(Lightbulb);
/**
 * A fixed colour, which is why the text and the chevron on it take the theme's black.
 */
const paleOrange = '#FDEFDC';

/** Shown during one visit, to a user who has chosen never to back up. */
export function AutoBackUpTips({ autoBackupTipTapped }: { autoBackupTipTapped: () => void }) {
  const persistence = usePersistence();
  const [isVisible, setVisible] = useState(false);
  // `useFocusEffect` needs a stable callback; a new one at each render would decide again right
  // after the tip appeared, find the flag cleared and hide it.
  useFocusEffect(
    useCallback(() => {
      async function decide() {
        const [isArmed, schedule] = await Promise.all([
          persistence.shouldShowAutoBackupTips(),
          persistence.getSchedule(),
        ]);
        // With no schedule to judge by, the visibility and the flag stay as they are.
        if (!schedule) return;
        const isDue = isArmed && schedule.type === ScheduleType.Never;
        setVisible(isDue);
        // Cleared when the tip is due and not otherwise, so a flag that meets another schedule
        // stays set for a later visit.
        if (isDue) await persistence.setShowAutoBackupTips(false);
      }
      decide().catch(ignore);
      // A start that leads straight here arms the tip a moment later.
      return onValueStored(storageKeys.autoBackupTips, (isArmed) => {
        // `decide` stores this flag too when it clears it. Answering that change as well would
        // hide the tip that was just shown.
        if (isArmed === 'true') decide().catch(ignore);
      });
    }, [persistence]),
  );
  const title = localize('LABEL')('Tip: Set up auto backup for peace of mind.');
  return isVisible && <InfoView title={title} onInfoViewClick={autoBackupTipTapped} />;
}

function InfoView({ title, onInfoViewClick }: { title: string; onInfoViewClick: () => void }) {
  const { black, warning } = useTheme().colors;
  return (
    <Card onPress={onInfoViewClick} style={{ backgroundColor: paleOrange }}>
      <CardRow>
        <TipIcon width={30} height={30} fill={warning} />
        <Subhead style={{ flex: 1, color: black }}>{title}</Subhead>
        <Chevron size={30} color={black} />
      </CardRow>
    </Card>
  );
}
