/*
 * Draws the navigator that the store's navigation state names and hands it the first route and
 * parameters from the same state. At `Initial`, InitialScreen asks determineNextScreen, whose
 * dispatched action changes that state and so swaps the navigator here. Many of the navigators are
 * imported inside functions given to lazyScreen, so loading this module doesn't load theirs. The
 * tabs take one step more, because they also need the carrier.
 */
import { type ComponentType, useEffect, useState } from 'react';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { OnboardingNavigator } from '@/Registration/OnboardingNavigator';
import { useAppSelector } from '@/services/appStore';
import { getCarrier } from '@/services/carrier';
import type { NavigationState, NavigatorName } from '@/services/navigation/navigationState';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { InitialScreen } from './InitialScreen';

export const DefaultTabNavigator = lazyScreen(
  () => import('../tabs/DefaultTabNavigator'),
  'DefaultTabNavigator',
);
const DeviceCertification = lazyScreen(
  () => import('./hardwareTestNavigators'),
  'DeviceCertificationStackNavigator',
);
const ServiceRepairDiagnostic = lazyScreen(
  () => import('./hardwareTestNavigators'),
  'ServiceRepairDiagnosticStackNavigator',
);

/**
 * The table is partial: a name without an entry draws nothing. It is filled while the module
 * loads, so the lazy constants it reads must stand above it, whereas Tabs is a hoisted function
 * and may follow.
 */
const navigators: Partial<Record<NavigatorName, ComponentType<Omit<NavigationState, 'navigator'>>>> = {
  Initial: InitialScreen,
  PreRegistration: (start) => <OnboardingNavigator {...start} otherRoutes={DevMenuScreen} />,
  DynamicBundle: lazyScreen(() => import('./DynamicBundleNavigator'), 'DynamicBundleNavigator'),
  Tabs: Tabs,
  Sundrel: lazyScreen(() => import('@/Sundrel/SundrelNavigators'), 'SundrelOnboardingNavigator'),
  WifiScan: lazyScreen(() => import('./WifiScanStackNavigator'), 'WifiScanStackNavigator'),
  DeviceCertification,
  ServiceRepairDiagnostic,
  TradeIn: lazyScreen(() => import('./tradeInNavigators'), 'TradeInStackNavigator'),
  TradeInDeviceSummary: lazyScreen(() => import('./tradeInNavigators'), 'TradeInDeviceSummaryStackNavigator'),
  TradeInOffer: lazyScreen(() => import('./tradeInNavigators'), 'TradeInOfferStackNavigator'),
};

/** Shows the one navigator that the `navigation` slice names. */
export function RootNavigator() {
  const { navigator, initialRoute, initialParams } = useAppSelector((state) => state.navigation);
  const Navigator = navigators[navigator];
  // While the name stays the same, React keeps the mounted navigator, so a new initialRoute alone
  // doesn't reopen it.
  return Navigator ? <Navigator initialRoute={initialRoute} initialParams={initialParams} /> : null;
}

/** The tabs depend on the user's carrier, so they wait until it has been read. */
function Tabs({ initialRoute }: Omit<NavigationState, 'navigator'>) {
  const [carrier, setCarrier] = useState<CarrierConfiguration>();
  // Runs once per mount, so a carrier chosen later shows only when the tabs are mounted anew.
  useEffect(() => {
    void getCarrier().then(setCarrier);
  }, []);
  if (!carrier) return null;
  return (
    <DefaultTabNavigator
      tabConfiguration={whiteLabelConfiguration.tabs}
      tabBarType={carrier.tabBarType}
      initialTab={initialRoute}
    />
  );
}
