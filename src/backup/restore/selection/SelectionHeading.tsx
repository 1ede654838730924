/*
 * Draws the heading above the restore choices, speaking of media on iOS and of a general choice
 * elsewhere.
 */
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { SectionHeader } from '../../settings/SectionHeader';

const label = localize('LABEL');

export const SelectionHeading = () => (
  <SectionHeader
    title={isIOS ? label('Select media to restore:') : label('Select what to restore')}
    intentSeparator={false}
  />
);
