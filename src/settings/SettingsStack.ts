import { localize } from '@/localization/localize';
import { CoverageDocumentsStack } from '@/protection/ProtectionStack';
import { UserAuthStackScreen } from '@/Registration/UserAuthStackScreen';
import { backButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { WebviewStack } from '@/ui/web/WebviewStack';

const title = localize('TITLE');

/** The settings, and every screen that they lead to. */
export const SettingsStack: RouteGroup = [
  {
    name: 'Settings',
    component: lazyScreen(() => import('./list/Settings'), 'Settings'),
    options: {
      title: title('Settings'),
      headerBackTitle: localize('BUTTON')('Back'),
      headerRight: undefined,
      ...backButton,
    },
  },
  {
    name: 'AccountSettings',
    component: lazyScreen(() => import('./account/AccountSettings'), 'AccountSettings'),
    options: { title: title('Account'), ...backButton },
  },
  {
    name: 'CancelPlanScreen',
    component: lazyScreen(() => import('./account/CancelPlanScreen'), 'CancelPlanScreen'),
    options: { title: title('Cancel Plan') },
  },
  ...CoverageDocumentsStack,
  {
    name: 'DeleteAccountScreen',
    component: lazyScreen(() => import('./deletion/DeleteAccountScreen'), 'DeleteAccountScreen'),
    options: { title: title('Delete App Account') },
  },
  {
    name: 'OpenSourceAttributionScreen',
    component: lazyScreen(
      () => import('./attributions/OpenSourceAttributionScreen'),
      'OpenSourceAttributionScreen',
    ),
    options: { title: 'Open Source Attributions' },
  },
  {
    name: 'DirectoryScannerScreen',
    component: lazyScreen(
      () => import('./directoryScanner/DirectoryScannerScreen'),
      'DirectoryScannerScreen',
    ),
  },
  {
    name: 'SendDiagnosticsScreen',
    component: lazyScreen(() => import('./sendDiagnostics/SendDiagnosticsScreen'), 'SendDiagnosticsScreen'),
    options: { title: title('Settings') },
  },
  {
    name: 'AccountVerification',
    component: lazyScreen(() => import('./verification/AccountVerification'), 'AccountVerification'),
    options: { title: title('Account Verification'), ...backButton },
  },
  ...UserAuthStackScreen,
  ...WebviewStack,
];
