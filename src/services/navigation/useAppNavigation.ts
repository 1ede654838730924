import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { RouteName, RouteParams } from '../../config/routes';

export interface AppNavigation
  extends Pick<
    NavigationProp<RouteParams>,
    'goBack' | 'canGoBack' | 'setOptions' | 'addListener' | 'isFocused' | 'setParams' | 'reset' | 'dispatch'
  > {
  /** Opens a route; when it is already in the stack, goes back to it. */
  navigate<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  push<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  replace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void;
  pop(count?: number): void;
  popToTop(): void;
}

type LibraryNavigation = Omit<AppNavigation, 'navigate'> & {
  navigate(name: string, params?: object, options?: { pop: boolean }): void;
};

export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation() as unknown as LibraryNavigation;
  return useMemo(
    () => ({
      ...navigation,
      navigate: (name, params) => navigation.navigate(name, params, { pop: true }),
    }),
    [navigation],
  );
}
