import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AppDataUse, AppPowerUse } from '@/diagnostics/appAlerts/appUse';
import type { HomeClaim } from '@/HomeTab/homeClaim';
import type { AuthRouteParams } from '@/Registration/account/authRouteParams';
import type { MfaCodeScreenParams, MfaContacts } from '@/Registration/codes/codeScreenParams';
import type { ConsentScreenParams } from '@/Registration/consent/consentScreenParams';
import type {
  ElectronicConsentOptInParams,
  ElectronicConsentScreenParams,
} from '@/Registration/paperless/paperlessParams';
import type { CustomerAddress, CustomerInfoCache } from '@/services/account/customerInfo';
import type { ProtectionPolicy } from '@/services/protection/useProtectionDetails';
import type { MfaVerificationCode } from '@/services/schemaEnums';
import type { CarrierConfiguration } from './tenantTypes';

/** Opens a screen inside a navigator that may not be mounted yet. */
type Nested = { screen?: RouteName; params?: object; initial?: boolean } | undefined;

/** An embedded claims page; a page that says it is done can be left without a question. */
export type ClaimsPageParams = { uri: string; hideBackButtonDialog?: boolean };

/** Every route of the app with the parameters that it takes. */
export type RouteParams = {
  // The flows over the tabs, and the tabs
  DefaultTabNavigator: Nested;
  QBHPortal: { uri: string };
  PickYourServices: Nested;
  SettingsStackNavigator: Nested;
  ContentSearchStackNavigator: Nested;
  DiagnosticsViewModalStack: Nested;
  DeviceDiagnosticsModalScreen: undefined;
  TechSupportStackNavigator: Nested;
  DashboardStackNavigator: Nested;
  DeviceStackNavigator: Nested;
  MyDevicesStackNavigator: Nested;
  ToolsStackNavigator: Nested;

  // Dashboards, plan and claims
  DashboardScreen: { action?: string } | undefined;
  Dashboard: { action?: string } | undefined;
  QuillorScreen: { trainings: { title: string; link: string }[] };
  HomeClaimDetailScreen: { claim: HomeClaim };
  MyBenefitsScreen: { url: string; analyticsIdentifier: string };
  ProtectionDetailsScreen: undefined;
  RepairOptionsScreen: undefined;
  PDFViewer: undefined;
  ProtectionScreen: { friendlyModelName?: string; policy: ProtectionPolicy };
  FeeDetailsScreen: undefined;
  CoverageDocumentsScreen: undefined;
  NotEnrolledProtectionScreen: undefined;
  ClaimsScreen: ClaimsPageParams;
  ClaimsPrimer: { uri: string; integration: string };
  ClaimTracking: ClaimsPageParams;
  NotEnrolledClaimScreen: undefined;
  ClaimsNPSEaseOfUseScreen: undefined;
  ClaimsNPSFeedbackScreen: undefined;
  ClaimsNPSRecommendScreen: { claimNumber: string; integration?: string };
  ClaimsNPSThankYouScreen: undefined;
  ClaimsNPSTimeSpentScreen: undefined;
  ClaimsSMSErrorScreen: undefined;
  ClaimsSMSRequestScreen: undefined;
  ClaimsSMSVerifyScreen: undefined;

  // Onboarding, accounts and consents
  CarrierSelectionScreen: undefined;
  /** Without a carrier it follows the stored choice. */
  WelcomeScreen: { carrier?: CarrierConfiguration } | undefined;
  PushNotificationPermission: { consentParams: RouteParams['ConsentScreen'] };
  ConsentScreen: ConsentScreenParams;
  PhoneNumberRegistration: undefined;
  OktaSignInScreen: {
    email: string;
    password?: string;
    hideBackButton?: boolean;
    onSuccess?: (result: { accessToken: string; resolveType: string }) => void;
  };
  ForgotPasswordWebView: { appBrandingKey: string };
  DeviceLockScreen: undefined;
  OnboardingHowToSteps1To3Screen: undefined;
  OnboardingHowToSteps4To5Screen: undefined;
  OnboardingScreenVistrel: undefined;
  TradeInRegistration: undefined;
  OnboardingAddressScreen: {
    /** Without an address on file, the customer types one. */
    mode: 'confirm' | 'input';
    address: CustomerAddress;
    email: string;
    lineNumber: { lineNumber: string };
    /** The customer token. */
    token: string;
  };
  OnboardingContactInfoScreen: { customerInfo: CustomerInfoCache };
  /** The e-mail address is the new one, the rest as for the address. */
  VerifyUpdatedEmailScreen: { email: string; lineNumber: string; address: CustomerAddress; token: string };
  OnboardingAccountCreationConfirmationScreen: { email: string };
  GettingStartedScreen: undefined;
  MFAOptionsScreen: {
    mfaType: MfaVerificationCode;
    providedContacts: MfaContacts;
    maskedContacts: MfaContacts;
  };
  Registration: AuthRouteParams | undefined;
  SignIn: AuthRouteParams | undefined;
  MFAPasswordScreen: { email: string; lineNumber?: string };
  MFACodeScreen: MfaCodeScreenParams;
  PasswordResetEmailSubmissionScreen: { appBrandingKey?: string } | undefined;
  PasswordResetSetNewPasswordScreen: { email: string; code: string };
  PasswordResetVerificationCodeScreen: { email: string; appBrandingKey: string };
  PWResetIntro: { appBrandingKey?: string } | undefined;
  PWResetSetPassword: { email: string; code: string };
  PWResetVerificationCode: { email: string; appBrandingKey: string };
  ElectronicConsentScreen: ElectronicConsentScreenParams;
  ElectronicConsentOptInScreen: ElectronicConsentOptInParams;
  EconsentAuthorisation: { eConsentLevel: string | null } | undefined;

  // Devices
  PostRegistrationScreen: undefined;
  CurrentDeviceScreen: undefined;
  MyDevicesScreen: undefined;
  DeviceChooserScreen: undefined;
  DeviceCarouselScreen: undefined;
  WifiScanScreen: undefined;
  WifiScanPromptScreen: undefined;
  ManualAddScreen: undefined;
  DeviceDetailsScreen: undefined;
  CategoryDevices: undefined;
  GuidesScreen: undefined;
  InventoryWebViewScreen: undefined;
  PurchaseReceiptScreen: undefined;
  PurchaseReceiptFullScreenPreview: undefined;
  PdfViewerScreen: undefined;
  PendingDiagonisticsScreen: undefined;
  HomeDeviceInventoryKorvelTroubleshootingContentItemScreen: undefined;
  AppBatteryConsumptionAlertScreen: AppPowerUse | undefined;
  AppDataUsageAlertScreen: AppDataUse | undefined;
  BatteryHealthAlertScreen: undefined;
  BatteryPerformanceAlertScreen: undefined;
  LowStorageAlertScreen: undefined;
  SetUpUsageAccessScreen: undefined;
  SetupCompleteScreen: undefined;

  // Self-help content
  LifestyleContentItemsScreen: undefined;
  ManualContentItemsScreen: undefined;
  VideoContentItemsScreen: undefined;
  HowToContentItemsScreen: undefined;
  TroubleshootingContentItemsScreen: undefined;
  FeedbackViewScreen: undefined;
  ContentRequestViewScreen: undefined;
  ContentWebViewScreen: undefined;
  KorvelHowToWebViewScreen: undefined;
  KorvelHowToSubCategoryItemsListScreen: undefined;
  ContentPdfViewerScreen: undefined;
  KorvelTroubleshootingContentItemScreen: undefined;

  // Tools
  ExtraScreen: undefined;
  SpeedTestScreen: undefined;
  ProtectionReportScreen: undefined;
  GetStarted: undefined;
  BackupHome: undefined;
  BackupWelcomeScreen: undefined;
  AndroidSMSAppResetScreen: undefined;
  UserAuthStackNavigator: Nested;
  ScanDevice: undefined;
  IssuesScreen: undefined;
  IgnoredIssuesScreen: undefined;
  AdditionalPermission: undefined;
  StoragePermissionView: undefined;
  WebShieldScreen: undefined;
  LocationPermissionScreen: undefined;
  WifiNetworkScanScreen: undefined;
  CyberAttackDetailsScreen: undefined;
  TrustedNetworksScreen: undefined;

  // Upgrade certification
  CongratulationsScreen: { showCongratulationsSplash: boolean; animationEnabled: boolean } | undefined;
  ExpiryScreen: undefined;

  // Coverages and bundles
  ReviewSelections: undefined;
  DynamicBundleLandingScreen: undefined;
  ExtrasDynamicBundlingLandingScreen: undefined;
  BundleSelectionScreen: undefined;
  BundleDetailsScreen: undefined;
  ServiceDetailsScreen: undefined;
  ServiceSelectionScreen: undefined;

  // Settings
  Settings: { isTabBarShown?: boolean; action?: string } | undefined;
  DeleteAccountScreen: undefined;
  CancelPlanScreen: undefined;
  OpenSourceAttributionScreen: { isTabBarShown: boolean };
  DirectoryScannerScreen: undefined;
  AccountSettings: { isTabBarShown: boolean };
  SendDiagnosticsScreen: { isTabBarShown: boolean };
  AccountVerification: undefined;
  WebViewScreen: { uri: string; hideLabel?: boolean };
  DevNavigator: undefined;
};

export type RouteName = keyof RouteParams;

export interface ScreenProps<Name extends RouteName> {
  navigation: NativeStackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
}
