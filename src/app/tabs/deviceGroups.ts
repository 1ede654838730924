import { ClaimsStack } from '@/claims/ClaimsStack';
import { TechSupportStack } from '@/content/TechSupportStack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { AlertsStack } from '@/diagnostics/AlertsStack';
import { HomeScreenStack } from '@/HomeTab/HomeScreenStack';
import { HomeDevicesStack, WifiScanPromptScreenStack } from '@/homeDevices/HomeDevicesStack';
import { ProtectionStack } from '@/protection/ProtectionStack';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { HomeTabStack } from './HomeTabStack';
import { MyDevicesStack, PostRegistrationScreenStack } from './PostRegistrationScreen';

/** The routes that every kind of device tab has. */
export const deviceGroups = [
  HomeTabStack,
  MyDevicesStack,
  HomeDevicesStack,
  HomeScreenStack,
  TechSupportStack,
  WebviewStack,
  WifiScanPromptScreenStack,
  AlertsStack,
  ProtectionStack,
  ClaimsStack,
  DynamicBundleStack,
  PostRegistrationScreenStack,
];
