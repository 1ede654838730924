/*
 * Chooses between the invitation card and the status widget for cloud backup. Each focus reads the
 * set-up flag and the last backup side by side, and the widget appears only when the set-up is
 * complete and the backup state has been read.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Benefit } from '@/config/benefits';
import { ignore } from '@/services/helpers/ignore';
import { type LastBackupState, usePersistence } from '@/services/storage/backupConfigPersistence';
import { useHold } from '@/ui/loading/Together';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BackUpDyanamicCardWidget } from '../backupCard/BackUpDyanamicCardWidget';
import type { HelperButtonProps } from '../backupCard/HelperButton';
import { CallOut, ToolCard } from '../parts/ToolCard';
import { BenefitRow } from './BenefitRow';
import { benefitAdditionalDescription } from './benefitLooks';

interface SecureBackUpCardProps extends HelperButtonProps {
  benefit: Benefit;
  onPress: () => void;
}

/** Invites to the backup until it is set up, and from then on tells how it stands. */
export function SecureBackUpCard({ benefit, ...handlers }: SecureBackUpCardProps) {
  const { colors } = useTheme();
  const persistence = usePersistence();
  // Moves only from false to true: a later read of false doesn't bring the invitation back while
  // this card stays mounted.
  const [isBackupSetupComplete, setSetupComplete] = useState(false);
  // Undefined means not read yet, null means read with no backup found.
  const [lastBackup, setLastBackup] = useState<LastBackupState | null>();
  useFocusEffect(
    useCallback(() => {
      persistence.isBackupSetupComplete().then((isComplete) => isComplete && setSetupComplete(true), ignore);
      // If a later read finds nothing, the state already known is kept; null is stored only when
      // there was none.
      persistence
        .getLastBackupState()
        .then((state) => setLastBackup((known) => state ?? known ?? null), ignore);
    }, [persistence]),
  );

  const isLoaded = lastBackup !== undefined;
  useHold(!isLoaded);
  if (isBackupSetupComplete && isLoaded)
    return <BackUpDyanamicCardWidget lastBackupState={lastBackup} {...handlers} />;
  // The call-out below waits for loading, so it can't flash up just before the widget takes over.
  // The chevron depends on the set-up flag, overriding the row's default.
  const additionalDesc = benefitAdditionalDescription(benefit);
  return (
    <ToolCard onPress={handlers.onPress}>
      <BenefitRow benefit={benefit} hasChevron={isBackupSetupComplete} />
      {isLoaded && additionalDesc !== undefined && <CallOut text={additionalDesc} color={colors.primary} />}
    </ToolCard>
  );
}
