/*
 * Shows a card that leads to the trainings, or nothing when the user is not whitelisted or the
 * feature is absent. A tap is tracked first and then opens either a web page or QuillorScreen,
 * depending on the number of trainings.
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { QuillorCardTappedEvent } from './quillorEvents';
import { TrainingCard } from './TrainingCard';

const title = localize('TITLE')('Korvel Quillor');

interface QuillorCardProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  isWhiteListed: boolean;
}

/** The way to the maker's trainings, for the users whom it has invited. */
export function QuillorCard({ navigation, isWhiteListed }: QuillorCardProps) {
  const analytics = useAnalytics();
  const { quillorTrainingFeature } = useFeatures();
  // Must stay below the hooks, as React needs the same hooks to run in each render.
  if (!isWhiteListed || !quillorTrainingFeature) return null;

  const { trainings } = quillorTrainingFeature;
  const open = () => {
    analytics.trackEvent(QuillorCardTappedEvent());
    // A single training opens its link at once. With none, or with two or more, the list screen
    // takes over; it has a sentence for the empty list.
    const [first, ...others] = trainings;
    if (!first || others.length > 0) return navigation.navigate('QuillorScreen', { trainings });
    openWebUrl(first.link).catch(ignore);
  };
  return <QuillorCardView title={title} onPress={open} />;
}

const QuillorCardView = (props: { title: string; onPress: () => void }) => (
  <View style={styles.place}>
    <TrainingCard {...props} />
  </View>
);

const styles = StyleSheet.create({ place: { marginTop: 36, marginHorizontal: 16 } });
