/*
 * Draws the home card that leads to the companion app: a press anywhere on it calls the shared
 * alert function, and a remote configuration value picks the description.
 */
import Images from 'lucide-react-native/icons/images';
import { View } from 'react-native';
import { localize } from '@/localization/localize';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Body1, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CompanionAppAlertFromCompanionAppWidget } from '../../status/companionApp';
import { CardRow, HomeCard } from './HomeCard';
import { COMPANION_APP_DESCRIPTION_CONFIG_KEY, useRemoteConfig } from './useRemoteConfig';

const label = localize('LABEL');
/**
 * Made once, outside the component. A component type created during rendering would be new each
 * time, and React would mount the icon again.
 */
const MemoriesIcon = lineIcon(Images);

export function CompanionAppWidget() {
  const { colors } = useTheme();
  // Only the number 1 selects the longer text; any other value, undefined included, gives the
  // shorter one.
  const { config } = useRemoteConfig(COMPANION_APP_DESCRIPTION_CONFIG_KEY);
  return (
    <HomeCard onPress={CompanionAppAlertFromCompanionAppWidget}>
      <CardRow>
        <MemoriesIcon width={36} height={36} fill={colors.primary} />
        <View style={{ flex: 1, gap: 4 }}>
          <Headline>{localize('TITLE')('Quenby Cloud')}</Headline>
          <Body1>
            {config === 1
              ? label(
                  'Access the free Quenby Cloud app to view your memories and manage your backed-up content',
                )
              : label('View your memories and manage your backed up content')}
          </Body1>
        </View>
        <Chevron />
      </CardRow>
    </HomeCard>
  );
}
