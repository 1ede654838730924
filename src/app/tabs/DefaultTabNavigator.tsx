/*
 * Shows the bottom tab bar inside a native stack, so that some flows can cover the whole screen,
 * bar included. The tenant's tab configuration and the tab bar type decide on the tabs, and the
 * initial tab on the one that opens first. The outer component turns these props into a screen
 * component, and the inner one picks the tabs, preloads them and draws the bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RouteName } from '@/config/routes';
import type { TabConfiguration } from '@/config/tenantTypes';
import { ContentSearchNavigatorScreen } from '@/content/ContentSearchNavigatorScreen';
import { QBHPortalStack } from '@/HomeTab/QBHPortalStack';
import { SundrelModifyServicesScreen } from '@/Sundrel/SundrelTabBarStack';
import { SettingsNavigatorScreen } from '@/settings/SettingsNavigatorScreen';
import { EnrolmentNavigatorScreen } from '@/TradeInAndDiagnostic/EnrolmentNavigatorScreen';
import { TechSupportNavigatorScreen } from '@/techSupport/TechSupportNavigatorScreen';
import { useDefaultScreenOptions } from '@/ui/header/useDefaultScreenOptions';
import { routeScreens } from '@/ui/navigation/routeGroup';
import { usePreloading } from '@/ui/navigation/usePreloading';
import { TabHeight } from '@/ui/screen/supportButton';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { TabIcon } from './TabIcon';
import { tabBarOptions } from './tabBarOptions';
import { preloadTab, tabsFor } from './tabSets';
import { useRenewedFeatures } from './useRenewedFeatures';

const Root = createNativeStackNavigator();
const Bar = createBottomTabNavigator();

interface TabsProps {
  tabConfiguration: TabConfiguration;
  tabBarType?: string;
  initialTab?: RouteName;
}

const overTheTabs = [
  // With its contract: opened in a tab, that would close the portal and what the user has begun there.
  ...QBHPortalStack,
  ...SettingsNavigatorScreen,
  ...ContentSearchNavigatorScreen,
  ...TechSupportNavigatorScreen,
  ...EnrolmentNavigatorScreen,
  ...SundrelModifyServicesScreen,
];

/** The tab bar, and the full-screen flows that open over it. */
export function DefaultTabNavigator(props: TabsProps) {
  const options = useDefaultScreenOptions();
  const { tabConfiguration, tabBarType, initialTab } = props;
  // The stack takes a component, not an element, so the props are bound in a closure. It must be
  // memoized: a new function on each render would be a new component type to React, which would
  // remount the bar and lose the state of every tab.
  const TabBar = useMemo(
    () => () => <Tabs tabConfiguration={tabConfiguration} tabBarType={tabBarType} initialTab={initialTab} />,
    [tabConfiguration, tabBarType, initialTab],
  );
  return (
    <Root.Navigator screenOptions={options}>
      {/* With another first tab, everything starts anew. */}
      <Root.Group navigationKey={initialTab ?? 'first'}>
        <Root.Screen name="DefaultTabNavigator" component={TabBar} options={{ headerShown: false }} />
        {routeScreens(Root, overTheTabs)}
      </Root.Group>
    </Root.Navigator>
  );
}

/**
 * All hooks come before the early return below, so their order stays the same even when there are
 * no tabs.
 */
function Tabs({ tabConfiguration, tabBarType, initialTab }: TabsProps) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  useRenewedFeatures();
  const tabs = tabsFor(tabConfiguration, tabBarType);
  // Loads the screens behind the tabs ahead of the first tap, and the settings with them.
  usePreloading([
    ...tabs.map((tab) => ({ preload: () => preloadTab(tab) })),
    // Every header has their button.
    ...SettingsNavigatorScreen.map(({ component }) => component),
  ]);
  // An initial tab that this configuration doesn't have falls back to the first in the list.
  const first = tabs.find(({ name }) => name === initialTab) ?? tabs[0];
  // Without any tab there is no route to begin with, so nothing is drawn.
  if (!first) return null;
  // Going back from another tab leads to the first one shown, not through the tabs visited before.
  // The bar's height includes the bottom inset: with an inset of 34 it is 34 higher than
  // TabHeight, which keeps the labels clear of the system's area.
  return (
    <Bar.Navigator
      initialRouteName={first.name}
      backBehavior="initialRoute"
      screenOptions={{
        ...tabBarOptions,
        headerShown: false,
        tabBarActiveTintColor: colors.primary,
        tabBarInactiveTintColor: colors.inactiveTintColor,
        tabBarStyle: [
          tabBarOptions.tabBarStyle,
          { height: TabHeight + bottom, backgroundColor: colors.tabBarBackgroundColor },
        ],
        tabBarAllowFontScaling: false,
      }}
    >
      {tabs.map(({ name, label, icon, component }) => (
        <Bar.Screen
          key={name}
          name={name}
          component={component}
          options={{
            tabBarLabel: label,
            title: label,
            // The navigator passes the active or inactive tint from the options above, so the icon
            // follows the selection by itself.
            tabBarIcon: ({ color }) => <TabIcon name={icon} color={color} />,
          }}
        />
      ))}
    </Bar.Navigator>
  );
}
