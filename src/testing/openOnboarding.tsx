import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, configure, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RouteName, RouteParams } from '@/config/routes';
import { OnboardingNavigator } from '@/Registration/OnboardingNavigator';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { startServices } from './openRoute';

/** The first test of a file also loads the script of its screens, which takes time on a busy machine. */
export function startOnboarding() {
  jest.setTimeout(30_000);
  configure({ asyncUtilTimeout: 5_000 });
  const { servers } = startServices();
  /** Until the app has drawn what the servers answered. */
  const settled = () => act(() => servers.idle());
  return { servers, settled };
}

/** Shows the screens of a first run, with this one in front. */
export async function openOnboarding(initialRoute?: RouteName, initialParams?: object): Promise<void> {
  const [store, client] = await Promise.all([storePromise, clientPromise]);
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <NavigationContainer ref={navigationRef}>
          <OnboardingNavigator initialRoute={initialRoute} initialParams={initialParams} />
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
}

export const goTo = <Name extends RouteName>(name: Name, params?: RouteParams[Name]) =>
  act(async () => navigate(name, params));

export const goBack = () => act(async () => navigationRef.goBack());

export const currentScreen = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name, params };
};
