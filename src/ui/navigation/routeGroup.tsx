import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, JSX } from 'react';
import type { RouteName, RouteParams, ScreenProps } from '@/config/routes';
import { guardScreen } from './guardScreen';
import type { Preloadable } from './lazyScreen';

type Options<Name extends RouteName> =
  NativeStackNavigationOptions | ((props: ScreenProps<Name>) => NativeStackNavigationOptions);

type RouteDefinition<Name extends RouteName> = {
  name: Name;
  component: ComponentType<ScreenProps<Name>> & Preloadable;
  options?: Options<Name>;
  initialParams?: Partial<RouteParams[Name]>;
};

/** The routes that a feature offers; every tab that shows the feature mounts the whole group. */
export type RouteGroup = readonly { [Name in RouteName]: RouteDefinition<Name> }[RouteName][];

// biome-ignore lint/suspicious/noExplicitAny: stacks of every route list take groups
type AnyStack = { Screen: ComponentType<any> };

export function routeScreens(Stack: AnyStack, group: RouteGroup): JSX.Element[] {
  return group.map((route) => <Stack.Screen key={route.name} layout={guardScreen} {...route} />);
}
