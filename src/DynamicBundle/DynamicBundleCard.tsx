/*
 * Draws one pressable card whose wording and target both depend on whether the features hold any
 * selected services. It draws nothing when the feature is absent or the user is outside the
 * experiment. With a selection a press leads to the tools screen, without one to the landing
 * screen of the choice. The features come from a hook, so the card follows a changed selection
 * without any state of its own.
 */
import Shapes from 'lucide-react-native/icons/shapes';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { useFeatures } from '@/services/features/features';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { lineIcon } from '@/ui/icons/icon';
import { Body, Headline, Overline } from '@/ui/text/typography';
import { VpnPicture } from './parts/pictures';

const label = localize('LABEL');
/**
 * Made once at module level: a component type created during a render would be a new one each
 * time, and React would mount the icon afresh.
 */
const ServicesMark = lineIcon(Shapes);

interface DynamicBundleCardProps {
  /**
   * Asking for `navigate` alone lets a caller pass any object that has it.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  style?: StyleProp<ViewStyle>;
}

/** Invites the experiment group to choose its services, or to use the chosen ones. */
export function DynamicBundleCard({ navigation, style }: DynamicBundleCardProps) {
  const feature = useFeatures().dynamicBundleFeature;
  // The hook above has already run, so leaving here keeps the order of hooks the same in every
  // render.
  if (!feature?.experiment) return null;
  const hasSelection = feature.selectedServices.length > 0;
  // This landing route shows the same component as the one of the first run; `existingUserFlow`
  // tells the two ways in apart.
  const open = () =>
    hasSelection
      ? navigation.navigate('ExtraScreen')
      : navigation.navigate('ExtrasDynamicBundlingLandingScreen', { existingUserFlow: true });

  return (
    <Card onPress={open} style={[styles.card, style]}>
      <View accessibilityIgnoresInvertColors style={styles.picture}>
        <VpnPicture width="100%" height="100%" />
      </View>
      <View style={styles.row}>
        <ServicesMark width={34} height={34} fill="white" />
        <View style={styles.texts}>
          <Overline style={[styles.white, styles.overline]}>{localize('TITLE')('YOUR SERVICES')}</Overline>
          <Headline style={[styles.white, styles.headline]}>
            {hasSelection
              ? label('Your Custom Selections Are Ready For You!')
              : label('Select The Perks That Are Right For You!')}
          </Headline>
          <Body style={styles.white}>
            {hasSelection
              ? label('View and start using your selected Services now')
              : label(
                  'Choose from one of our pre-bundled options or customize your bundle to create your own.',
                )}
          </Body>
        </View>
        <Chevron color="white" />
      </View>
    </Card>
  );
}

/**
 * The picture is positioned absolutely and takes no part in the layout, so the row gives the card
 * its height. The row's half-transparent black lies over the picture and under the white text.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, backgroundColor: '#1b243a' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    paddingRight: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // The drawing has more contrast than the text in front of it can bear.
  picture: { ...StyleSheet.absoluteFill, opacity: 0.6 },
  texts: { flex: 1 },
  white: { color: 'white' },
  overline: { marginBottom: 8 },
  headline: { marginBottom: 4 },
});
