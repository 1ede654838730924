import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AuthRouteParams } from '../Registration/account/authRouteParams';
import type { MfaCodeScreenParams, MfaContacts } from '../Registration/codes/codeScreenParams';
import type { MfaVerificationCode } from '../services/schemaEnums';
import type { CarrierConfiguration } from './tenantTypes';

/** Opens a screen inside a navigator that may not be mounted yet. */
type Nested = { screen?: RouteName; params?: object; initial?: boolean } | undefined;

/** Every route of the app with the parameters that it takes. */
export type RouteParams = {
  // The flows over the tabs, and the tabs
  DefaultTabNavigator: Nested;
  QBHPortal: undefined;
  PickYourServices: Nested;
  SettingsStackNavigator: Nested;
  ContentSearchStackNavigator: Nested;
  DiagnosticsViewModalStack: Nested;
  TechSupportStackNavigator: Nested;
  DashboardStackNavigator: Nested;
  DeviceStackNavigator: Nested;
  MyDevicesStackNavigator: Nested;
  ToolsStackNavigator: Nested;

  // Dashboards, plan and claims
  DashboardScreen: undefined;
  Dashboard: undefined;
  QuillorScreen: undefined;
  HomeClaimDetailScreen: undefined;
  MyBenefitsScreen: undefined;
  ProtectionDetailsScreen: undefined;
  RepairOptionsScreen: undefined;
  PDFViewer: undefined;
  ProtectionScreen: undefined;
  FeeDetailsScreen: undefined;
  CoverageDocumentsScreen: undefined;
  NotEnrolledProtectionScreen: undefined;
  ClaimsScreen: undefined;
  ClaimsPrimer: undefined;
  ClaimTracking: undefined;
  NotEnrolledClaimScreen: undefined;
  ClaimsNPSEaseOfUseScreen: undefined;
  ClaimsNPSFeedbackScreen: undefined;
  ClaimsNPSRecommendScreen: undefined;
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
  ConsentScreen: undefined;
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
  OnboardingAddressScreen: undefined;
  OnboardingContactInfoScreen: undefined;
  VerifyUpdatedEmailScreen: undefined;
  OnboardingAccountCreationConfirmationScreen: undefined;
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
  PasswordResetEmailSubmissionScreen: undefined;
  PasswordResetSetNewPasswordScreen: undefined;
  PasswordResetVerificationCodeScreen: undefined;
  PWResetIntro: undefined;
  PWResetSetPassword: undefined;
  PWResetVerificationCode: undefined;
  ElectronicConsentScreen: undefined;
  ElectronicConsentOptInScreen: undefined;
  EconsentAuthorisation: undefined;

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
  AppBatteryConsumptionAlertScreen: undefined;
  AppDataUsageAlertScreen: undefined;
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
  UserAuthStackNavigator: undefined;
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
  Settings: undefined;
  DeleteAccountScreen: undefined;
  CancelPlanScreen: undefined;
  OpenSourceAttributionScreen: undefined;
  DirectoryScannerScreen: undefined;
  AccountSettings: undefined;
  SendDiagnosticsScreen: undefined;
  AccountVerification: undefined;
  WebViewScreen: undefined;
  DevNavigator: undefined;
};

export type RouteName = keyof RouteParams;

export interface ScreenProps<Name extends RouteName> {
  navigation: NativeStackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
}
