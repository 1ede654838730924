/*
 * Draws the tenant's backup illustration as a square of 44 or 50, and reads the configuration on
 * each render rather than at load.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { Illustration } from '@/ui/illustrations/Illustration';

const drawnAt = (size: number) => () => {
  const { extrasBackupIconImage } = whiteLabelConfiguration;
  return extrasBackupIconImage && <Illustration name={extrasBackupIconImage} width={size} height={size} />;
};

/** Nothing where the tenant has no backup. */
export const BackupIcon = drawnAt(44);
export const SecurebackUpDynamicCardBackupIcon = drawnAt(50);
