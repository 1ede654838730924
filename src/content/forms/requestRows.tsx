/*
 * Decides which categories the request form offers and how they are named, from the tenant's
 * configuration and the isLegacy flag. InfoButton is the extra control for the one row that is
 * marked as needing an explanation.
 */
import Information from 'lucide-react-native/icons/info';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { CategoryRow } from './formFields';
import type { RequestCategory } from './useContentRequest';

const label = localize('LABEL');
const InfoIcon = lineIcon(Information);

export const InfoButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    testID="content-request-fillable-form-view-info-button"
    accessibilityLabel={label('Info')}
    accessibilityHint={label('Activate for more information on lifestyle content')}
    onPress={onPress}
  >
    <InfoIcon fill={useTheme().colors.primary} />
  </Touchable>
);

/** The kinds of content that this tenant's users can ask for. */
export function requestRows(isLegacy: boolean): CategoryRow<RequestCategory>[] {
  // Read on each call and not once at load, so a changed configuration shows in the next rows.
  const hasGuides = whiteLabelConfiguration.howToAndTroubleshootingContent;
  // The third row always has the key LIFESTYLE, and only its name and info mark vary. With guides,
  // isLegacy false gives "Tips & Tricks" and true gives "Lifestyle Content"; without guides the
  // flag changes nothing.
  const rows: CategoryRow<RequestCategory>[] = [
    { category: 'MANUALS', text: label('User Manuals') },
    { category: 'VIDEOS', text: label('Videos') },
    hasGuides && !isLegacy
      ? { category: 'LIFESTYLE', text: label('Tips & Tricks') }
      : { category: 'LIFESTYLE', text: label('Lifestyle Content'), infoButtonNeeded: true },
  ];
  if (!hasGuides) return rows;
  return [
    ...rows,
    { category: 'HOWTO', text: label('How-To Guides') },
    { category: 'TROUBLESHOOTING', text: label('Troubleshooting') },
  ];
}
