/*
 * Puts the dashboard together in one scrolling container: the greeting with the Quillor card
 * inside it, then the card stack. Scrolling feeds scrollPosition, which both the greeting and the
 * stack receive. Links reach the screen as route parameters, which go to useLiveHelpLink and to
 * the effect below.
 */
import { useEffect } from 'react';
import { actionOpenEConsent } from '@/config/linkActions';
import type { ScreenProps } from '@/config/routes';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useLiveHelpLink } from '@/techSupport/useLiveHelpLink';
import { Container } from '@/ui/screen/Container';
import { useScrollPosition } from '@/ui/screen/parallax';
import { Greeting } from '../greeting/Greeting';
import { QuillorCard } from '../quillor/QuillorCard';
import { DashboardCardStack } from './DashboardCardStack';

/** The first thing that a registered user sees. */
export function DashboardScreen({ route }: Pick<ScreenProps<'DashboardScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const [scrollPosition, onScroll] = useScrollPosition();
  // Without a signed-in user this is false, which hides the Quillor card.
  const isWhiteListed = useSignedInUser()?.whitelisted ?? false;

  // A link that is opened once more brings new parameters.
  const { params } = route;
  const fabRef = useLiveHelpLink(params);
  // Depends on the whole params object, because the same link opened twice brings an equal action;
  // with params.action as the dependency the second opening would do nothing.
  useEffect(() => {
    const action = params?.action;
    if (action === actionOpenEConsent) {
      navigation.navigate('SettingsStackNavigator', { screen: 'Settings', params: { action } });
    }
  }, [params, navigation]);

  return (
    <Container location="Dashboard" fabRef={fabRef} onScroll={onScroll}>
      <Greeting scrollPosition={scrollPosition}>
        <QuillorCard navigation={navigation} isWhiteListed={isWhiteListed} />
      </Greeting>
      <DashboardCardStack navigation={navigation} scrollPosition={scrollPosition} />
    </Container>
  );
}
