/*
 * Puts the live help page and the booking page into one native stack that opens on the first. The
 * route names are what navigate calls refer to, as in TechSupportScreen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { localize } from '@/localization/localize';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { useDefaultTabScreenOptions } from '@/ui/header/useDefaultTabScreenOptions';
import { backButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { TechSupportScreen } from './TechSupportScreen';

const Stack = createNativeStackNavigator();
const title = localize('TITLE');

/**
 * Kept outside the component so that the lazy screen is made once; a new one at each render would
 * remount the page.
 */
const routes: RouteGroup = [
  {
    name: 'TechSupportScreen',
    component: TechSupportScreen,
    options: { title: title('Tech Support'), ...backButton },
  },
  {
    name: 'TechSupportWebView',
    component: lazyScreen(() => import('./TechSupportWebView'), 'TechSupportWebView'),
    options: { title: title('Schedule a Session'), ...backButton },
  },
];

export function TechSupportStackNavigator() {
  // Where both set the same option, the one for tabs wins.
  const options = { ...useDefaultScreenOptions(), ...useDefaultTabScreenOptions() };
  return (
    <Stack.Navigator initialRouteName="TechSupportScreen" screenOptions={options}>
      {routeScreens(Stack, routes)}
    </Stack.Navigator>
  );
}
