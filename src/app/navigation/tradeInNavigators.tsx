/*
 * Builds three navigators that differ only in their group of screens and the screen they open on.
 * Each passes `initialParams` to its group's function and hands the result to `Stage`, which
 * preloads the components and draws them in a `TabStack` with the settings, the developer menu and
 * a common header.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RouteName } from '@/config/routes';
import type { NavigationState } from '@/services/navigation/navigationState';
import { SettingsNavigatorScreen } from '@/settings/SettingsNavigatorScreen';
import {
  TradeInDeviceSummaryScreens,
  TradeInOfferScreens,
  TradeInScreens,
} from '@/TradeInAndDiagnostic/TradeInStacks';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { BackButton } from '@/ui/navigation/backButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { usePreloading } from '@/ui/navigation/usePreloading';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { TabStack } from '../tabs/tabStack';

// For the trade-in tenant, one of these stacks is the whole app.

type Start = Omit<NavigationState, 'navigator'>;

/** The header's buttons hide from the screen reader behind an alert, like the screen. */
const ScreenOptionsWithAccessibleView: NativeStackNavigationOptions = {
  // `canGoBack` is taken out of the props, so `BackButton` gets only the rest. On the first screen
  // of the stack it is false, and nothing is drawn.
  headerLeft: ({ canGoBack, ...look }) =>
    canGoBack && (
      <AccessibleView>
        <BackButton {...look} />
      </AccessibleView>
    ),
  headerRight: () => (
    <AccessibleView>
      <SettingsButton />
    </AccessibleView>
  ),
};

/**
 * A component rather than a plain function, because `usePreloading` is a hook. It gets the
 * components of this stage's own screens, not those of the settings or the developer menu.
 */
function Stage({ initialRoute, screens }: { initialRoute: RouteName; screens: RouteGroup }) {
  usePreloading(screens.map(({ component }) => component));
  return (
    <TabStack
      initialRoute={initialRoute}
      groups={[screens, SettingsNavigatorScreen, DevMenuScreen]}
      screenOptions={ScreenOptionsWithAccessibleView}
    />
  );
}

/**
 * The default replaces only an undefined route; a null would be passed on as it is.
 */
export const TradeInStackNavigator = ({ initialRoute = 'GettingStartedScreen', initialParams }: Start) => (
  <Stage initialRoute={initialRoute} screens={TradeInScreens(initialParams)} />
);

export const TradeInDeviceSummaryStackNavigator = ({
  initialRoute = 'DeviceSummaryScreen',
  initialParams,
}: Start) => <Stage initialRoute={initialRoute} screens={TradeInDeviceSummaryScreens(initialParams)} />;

export const TradeInOfferStackNavigator = ({
  initialRoute = 'FinalTradeInValueScreen',
  initialParams,
}: Start) => <Stage initialRoute={initialRoute} screens={TradeInOfferScreens(initialParams)} />;
