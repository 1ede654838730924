/*
 * Lists the trainings that come with the route's parameters, or shows a sentence when there are
 * none. A tap tracks the link and the title, then opens the link on the web.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { Container } from '@/ui/screen/Container';
import { Body } from '@/ui/text/typography';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { QuillorScreenUrlTappedEvent } from './quillorEvents';
import { TrainingCard } from './TrainingCard';

export function QuillorScreen({ route }: Pick<ScreenProps<'QuillorScreen'>, 'route'>) {
  const analytics = useAnalytics();
  // Handed over by the card that navigates here; this screen does not read the features itself.
  const { trainings } = route.params;
  const open = (link: string, title: string) => {
    analytics.trackEvent(QuillorScreenUrlTappedEvent(link, title));
    // Not awaited, so the catch is what keeps a failed opening from becoming an unhandled
    // rejection.
    openWebUrl(link).catch(ignore);
  };
  // The link is the React key of a row, so two trainings in one list need different links.
  return (
    <Container contentContainerStyle={styles.content}>
      {trainings.length === 0 && (
        <Body style={styles.empty}>{localize('LABEL')('There are no trainings at the moment.')}</Body>
      )}
      {trainings.map(({ title, link }) => (
        <TrainingCard key={link} title={title} onPress={() => open(link, title)} />
      ))}
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  empty: { marginTop: 48, textAlign: 'center' },
});
