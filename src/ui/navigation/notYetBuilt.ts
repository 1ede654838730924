/*
 * Names the routes and navigators that have no screen of their own yet, and turns chosen groups of
 * route names into definitions that share one placeholder component. A caller passes group keys to
 * `notYetBuilt` and gets the shape that `routeScreens` mounts, so placeholders can stand beside
 * finished routes in a stack. `satisfies` checks the names against `RouteName` but keeps the
 * literal keys, from which the parameter type of `notYetBuilt` is taken: a misspelt group or route
 * fails the type check. `missingNavigators` is a separate list, which that function doesn't read.
 */
import type { RouteName } from '@/config/routes';
import type { NavigatorName } from '@/services/navigation/navigationState';
import { NotYetBuiltScreen } from './NotYetBuiltScreen';
import type { RouteGroup } from './routeGroup';

/** What the app doesn't have yet. Opening one of these routes says so on the screen; the list shrinks to nothing. */
const missing = {
  PickYourServices: ['PickYourServices'],
  SettingsStack: [
    'DeleteAccountScreen',
    'CancelPlanScreen',
    'OpenSourceAttributionScreen',
    'DirectoryScannerScreen',
    'SendDiagnosticsScreen',
    'AccountVerification',
  ],
  ContentSearchStackNavigator: ['ContentSearchStackNavigator'],
  DiagnosticsViewModalStack: ['DiagnosticsViewModalStack'],
  TechSupportStackNavigator: ['TechSupportStackNavigator'],
  ProtectionStack: [
    'ProtectionScreen',
    'FeeDetailsScreen',
    'CoverageDocumentsScreen',
    'NotEnrolledProtectionScreen',
  ],
  ClaimsStack: [
    'ClaimsNPSEaseOfUseScreen',
    'ClaimsNPSFeedbackScreen',
    'ClaimsNPSRecommendScreen',
    'ClaimsNPSThankYouScreen',
    'ClaimsNPSTimeSpentScreen',
    'NotEnrolledClaimScreen',
    'ClaimsSMSErrorScreen',
    'ClaimsSMSRequestScreen',
    'ClaimsSMSVerifyScreen',
  ],
  HomePolicyStack: ['MyBenefitsScreen', 'ProtectionDetailsScreen'],
  QBHPlusMobileStack: ['RepairOptionsScreen'],
  SundrelTabBarStack: ['ReviewSelections'],
  DevMenuScreen: ['DevNavigator'],
  MyDevicesStack: ['MyDevicesScreen'],
  HomeDevicesStack: ['DeviceCarouselScreen', 'WifiScanScreen', 'ManualAddScreen', 'DeviceChooserScreen'],
  TechSupportStack: [
    'LifestyleContentItemsScreen',
    'ManualContentItemsScreen',
    'VideoContentItemsScreen',
    'HowToContentItemsScreen',
    'TroubleshootingContentItemsScreen',
    'FeedbackViewScreen',
    'ContentRequestViewScreen',
    'ContentWebViewScreen',
    'KorvelHowToWebViewScreen',
    'KorvelHowToSubCategoryItemsListScreen',
    'ContentPdfViewerScreen',
    'KorvelTroubleshootingContentItemScreen',
  ],
  WifiScanPromptScreenStack: ['WifiScanPromptScreen'],
  AlertsStack: [
    'BatteryHealthAlertScreen',
    'BatteryPerformanceAlertScreen',
    'LowStorageAlertScreen',
    'SetUpUsageAccessScreen',
    'SetupCompleteScreen',
  ],
  DynamicBundleStack: [
    'DynamicBundleLandingScreen',
    'ExtrasDynamicBundlingLandingScreen',
    'BundleSelectionScreen',
    'BundleDetailsScreen',
    'ServiceDetailsScreen',
    'ServiceSelectionScreen',
  ],
  HomeDeviceInventoryRootStack: [
    'DeviceDetailsScreen',
    'CategoryDevices',
    'GuidesScreen',
    'InventoryWebViewScreen',
    'PurchaseReceiptScreen',
    'PurchaseReceiptFullScreenPreview',
    'PdfViewerScreen',
    'PendingDiagonisticsScreen',
    'HomeDeviceInventoryKorvelTroubleshootingContentItemScreen',
  ],
  ExtrasStack: ['ExtraScreen', 'SpeedTestScreen', 'ProtectionReportScreen'],
  CloudBackupStack: ['GetStarted', 'BackupHome', 'BackupWelcomeScreen', 'AndroidSMSAppResetScreen'],
  AntivirusStack: [
    'ScanDevice',
    'IssuesScreen',
    'IgnoredIssuesScreen',
    'AdditionalPermission',
    'StoragePermissionView',
  ],
  WebShieldStack: ['WebShieldScreen'],
  WifiSecurityStack: [
    'LocationPermissionScreen',
    'WifiNetworkScanScreen',
    'CyberAttackDetailsScreen',
    'TrustedNetworksScreen',
  ],
} satisfies Record<string, RouteName[]>;

/** Navigators that stand at the root in place of the tabs. */
export const missingNavigators: readonly NavigatorName[] = [
  'DynamicBundle',
  'DeviceCertification',
  'ServiceRepairDiagnostic',
  'TradeIn',
  'TradeInDeviceSummary',
  'TradeInOffer',
  'WifiScan',
  'Sundrel',
];

/**
 * Gives one route for each name, in the order of the arguments and then of each list:
 * `notYetBuilt('HomePolicyStack', 'WebShieldStack')` gives `MyBenefitsScreen`,
 * `ProtectionDetailsScreen` and `WebShieldScreen`. Without arguments the result is empty.
 * Duplicates stay in, and a navigator throws on two screens of the same name, so a route that gets
 * its real screen in a stack must leave the list that the stack mounts.
 */
export function notYetBuilt(...groups: (keyof typeof missing)[]): RouteGroup {
  // `RouteGroup` is a union with one member for each route name, and the compiler can't tell which
  // member an object with a plain `RouteName` belongs to; hence the cast.
  return groups
    .flatMap((group): RouteName[] => missing[group])
    .map((name) => ({ name, component: NotYetBuiltScreen }) as RouteGroup[number]);
}
