/*
 * Puts the greeting, the Quillor card and the card stack into one scrolling container, whose
 * scroll position drives both the sky and the cards' pictures. The route's parameters go to the
 * live help link and to an effect that forwards the paperless consent action to the settings.
 */
import { useEffect } from 'react';
import { linkActions } from '@/config/linkPaths';
import type { ScreenProps } from '@/config/routes';
import { useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useLiveHelpLink } from '@/techSupport/useLiveHelpLink';
import { Container } from '@/ui/screen/Container';
import { useScrollPosition } from '@/ui/screen/parallax';
import { DashboardCardStack } from './DashboardCardStack';
import { Greeting } from './greeting/Greeting';
import { QuillorCard } from './quillor/QuillorCard';

/** The first thing that a registered user sees. */
export function DashboardScreen({ route }: Pick<ScreenProps<'DashboardScreen'>, 'route'>) {
  const navigation = useAppNavigation();
  const [scrollPosition, onScroll] = useScrollPosition();
  // Only a registration of level 'user' is asked for its whitelisted flag; anyone else gives false
  // or another falsy value.
  const isWhiteListed = useAppSelector(
    ({ registration }) =>
      registration.registered && registration.level === 'user' && registration.user.whitelisted,
  );

  // A link that is opened once more brings new parameters.
  const { params } = route;
  const fabRef = useLiveHelpLink(params);
  // Depends on the params object, not on the action's text: the same action in a new object
  // navigates again.
  useEffect(() => {
    const action = params?.action;
    if (action === linkActions.openEConsent) {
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
