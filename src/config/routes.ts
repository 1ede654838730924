import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { BackupRoutes } from './routes/backup';
import type { BundlesRoutes } from './routes/bundles';
import type { ContentRoutes } from './routes/content';
import type { CoverageRoutes } from './routes/coverage';
import type { DiagnosticsRoutes } from './routes/diagnostics';
import type { EnrolmentRoutes } from './routes/enrolment';
import type { ExtrasRoutes } from './routes/extras';
import type { HardwareTestsRoutes } from './routes/hardwareTests';
import type { HomeDevicesRoutes } from './routes/homeDevices';
import type { InventoryRoutes } from './routes/inventory';
import type { Nested } from './routes/nested';
import type { OnboardingRoutes } from './routes/onboarding';
import type { PlanRoutes } from './routes/plan';
import type { SecurityRoutes } from './routes/security';
import type { SettingsRoutes } from './routes/settings';
import type { ShellRoutes } from './routes/shell';
import type { TechSupportRoutes } from './routes/techSupport';
import type { TradeInRoutes } from './routes/tradeIn';

interface Areas
  extends ShellRoutes,
    OnboardingRoutes,
    PlanRoutes,
    TechSupportRoutes,
    ContentRoutes,
    DiagnosticsRoutes,
    HardwareTestsRoutes,
    EnrolmentRoutes,
    TradeInRoutes,
    BackupRoutes,
    SecurityRoutes,
    ExtrasRoutes,
    InventoryRoutes,
    HomeDevicesRoutes,
    BundlesRoutes,
    CoverageRoutes,
    SettingsRoutes {}

export type RouteName = keyof Areas;

/** Every route of the app with the parameters that it takes. A new route goes into its area's file. */
export type RouteParams = {
  [Name in RouteName]: Areas[Name] extends Nested ? NestedParams | undefined : Areas[Name];
};

/** What follows a route's name in a call: its parameters, which may be left out only where the route allows it. */
export type RouteArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

interface NestedScreen<Name extends RouteName> {
  screen: Name;
  params?: RouteParams[Name];
  /** False keeps the navigator's first screen beneath this one. */
  initial?: boolean;
  pop?: boolean;
}

interface NestedScreenWithParams<Name extends RouteName> extends NestedScreen<Name> {
  params: RouteParams[Name];
}

/** The parameters of a navigator: the screen to open inside it, though it may not be mounted yet. */
export type NestedParams = {
  [Name in RouteName]: Extract<Areas[Name], Nested | undefined> extends never
    ? NestedScreenWithParams<Name>
    : NestedScreen<Name>;
}[RouteName];

export interface ScreenProps<Name extends RouteName> {
  navigation: NativeStackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
}
