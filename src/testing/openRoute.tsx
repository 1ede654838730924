import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startStore } from '@/app/store/store';
import type { RouteName, RouteParams } from '@/config/routes';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { startClient } from '@/services/client/startClient';
import { navigationRef } from '@/services/navigation/navigationRef';
import { createOktaConfig } from '@/services/okta';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { connectLocalServers } from './localServers';
import { skipAnimations } from './skipAnimations';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

/** Starts what the screens stand on, with the local servers in place of the network. */
export function startServices() {
  const servers = connectLocalServers();
  beforeAll(async () => {
    // Tries that follow a lost connection come at once.
    jest.spyOn(Math, 'random').mockReturnValue(0);
    skipAnimations();
    await Promise.all([startStore(), startClient(), createOktaConfig()]);
  });
  /** Presses a text, and waits until the app has drawn what the servers answered. */
  const press = (text: string) =>
    act(async () => {
      await fireEvent.press(screen.getByText(text));
      await servers.idle();
    });
  return { servers, press };
}

/** Opens a route of the group over the welcome screen; routes that it leads to are empty. */
export async function openRoute<Name extends RouteName>(
  group: RouteGroup,
  name: Name,
  params: RouteParams[Name],
  ...nextRoutes: RouteName[]
): Promise<void> {
  const [store, client] = await Promise.all([storePromise, clientPromise]);
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator initialRouteName="WelcomeScreen">
            {routeScreens(Stack, group)}
            {['WelcomeScreen', ...nextRoutes].map((next) => (
              <Stack.Screen key={next} name={next} component={Nothing} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
  await act(async () => (navigationRef.navigate as (name: string, params: unknown) => void)(name, params));
}

export const currentRoute = () => navigationRef.getCurrentRoute();
