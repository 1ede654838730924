import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteArguments, RouteName, RouteParams } from '@/config/routes';
import { type LibraryNavigate, openRoute } from './navigationRef';

export interface AppNavigation
  extends Pick<
    NavigationProp<RouteParams>,
    'goBack' | 'canGoBack' | 'setOptions' | 'addListener' | 'isFocused' | 'setParams' | 'reset' | 'dispatch'
  > {
  /** Opens a route, also one of another tab; when it is already open, goes back to it. */
  navigate<Name extends RouteName>(name: Name, ...params: RouteArguments<Name>): void;
  push<Name extends RouteName>(name: Name, ...params: RouteArguments<Name>): void;
  /** Of this screen, wherever it lies by now; once it has been left, nothing happens. */
  replace<Name extends RouteName>(name: Name, ...params: RouteArguments<Name>): void;
  pop(count?: number): void;
  popToTop(): void;
  /** Goes back to a route of this stack. Where it isn't open, it takes the place of the current one. */
  popTo<Name extends RouteName>(name: Name, ...params: RouteArguments<Name>): void;
}

type LibraryNavigation = Omit<AppNavigation, 'navigate'> & { navigate: LibraryNavigate };

export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation() as unknown as LibraryNavigation;
  return useMemo(
    () => ({
      ...navigation,
      navigate: (name, ...[params]) => openRoute(navigation.navigate, name, params),
      // Without a target, the library replaces the screen in front.
      replace: (name, ...[params]) =>
        navigation.dispatch(({ key: target }) => ({ ...StackActions.replace(name, params), target })),
    }),
    [navigation],
  );
}
