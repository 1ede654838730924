/*
 * Sets up the stack in which a search and the content it finds are shown. The search screen comes
 * first and goes without a header; the viewer routes and the troubleshooting page open over it, so
 * going back returns to the search.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { noHeader } from '@/ui/header/noHeader';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { troubleshootingPageRoute, ViewerRoutes } from '../viewerRoutes';
import { FullScreenContentSearchBarScreen } from './FullScreenContentSearchBarScreen';

const Stack = createNativeStackNavigator();

/**
 * The search screen navigates to the last route by this exact name, so the two must change
 * together.
 */
const ContentSearchStack: RouteGroup = [
  {
    name: 'FullScreenContentSearchBarScreen',
    component: FullScreenContentSearchBarScreen,
    options: noHeader,
  },
  ...ViewerRoutes,
  { name: 'ContentSearchKorvelTroubleshootingContentItemScreen', ...troubleshootingPageRoute },
];

/** What the search finds opens above it, without the tabs and their settings button. */
export const ContentSearchStackNavigator = () => (
  <Stack.Navigator
    initialRouteName="FullScreenContentSearchBarScreen"
    screenOptions={useDefaultScreenOptions()}
  >
    {routeScreens(Stack, ContentSearchStack)}
  </Stack.Navigator>
);
