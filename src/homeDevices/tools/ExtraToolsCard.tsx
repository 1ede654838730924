/*
 * Points to the tools with a card while useExtraToolsCardStatus says so, and opens them on a tap.
 * Two things then keep the card away: the day stored by the scheduler for later mounts, and
 * wasTapped for this one, as the tap doesn't make the status hook ask again.
 */
import { useState } from 'react';
import { BackupToolsCardViewTappedEvent } from '@/backup/backupEvents';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useExtraToolsCardScheduler } from './ExtraToolsCardScheduler';
import { ToolsCard } from './ToolsCard';
import { useExtraToolsCardStatus } from './useExtraToolsCardStatus';

const title = localize('TITLE');

export function ExtraToolsCard({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const scheduler = useExtraToolsCardScheduler();
  const isShown = useExtraToolsCardStatus();
  const [wasTapped, setTapped] = useState(false);
  if (!isShown || wasTapped) return null;

  function openTools() {
    // Not awaited, and a failed write is ignored: the tap must open the tools in any case. Without
    // a stored day the card is simply due again at a later mount.
    scheduler.setScheduleExtraToolsCard().catch(ignore);
    navigation.navigate('ToolsStackNavigator', { screen: 'ExtraScreen' });
    setTapped(true);
    analytics.trackEvent(BackupToolsCardViewTappedEvent());
  }

  return (
    <ToolsCard
      title={title('TOOLS')}
      subTitle={title('Learn About Included Tools')}
      description={
        isAndroid
          ? title(
              'Keep your device and data safe with Secure Backup, Antivirus, Wi-Fi Security, and Speed Check.',
            )
          : title('Access Secure Backup, Speed Check, and more on the Tools tab.')
      }
      onPress={openTools}
    />
  );
}
