/*
 * Builds the backup picture at two fixed sizes, from the image name the tenant's configuration
 * gives. That name is read at each render, not at module load, and a falsy one skips ground and
 * picture alike.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { Illustration } from '../illustrations/Illustration';
import { BrandIconGround } from './BrandIconGround';

const drawnAt = (size: number) => () => {
  const { extrasBackupIconImage } = whiteLabelConfiguration;
  return (
    extrasBackupIconImage && (
      <BrandIconGround>
        <Illustration name={extrasBackupIconImage} width={size} height={size} />
      </BrandIconGround>
    )
  );
};

/** Nothing where the tenant has no backup. */
export const BackupIcon = drawnAt(44);
export const SecurebackUpDynamicCardBackupIcon = drawnAt(50);
