/*
 * Declares the Wi-Fi security routes, whose four screens come from one module that is imported on
 * demand.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
const screens = () => import('./wifi/screens');
const backTitle = localize('BUTTON')('Back');
/**
 * Shared by the two screens that carry the feature's own title; the other two name their subject
 * instead and set no back title.
 */
const options = { title: title('Wi-Fi Security'), headerBackTitle: backTitle };

export const WifiSecurityStack: RouteGroup = [
  { name: 'LocationPermissionScreen', component: lazyScreen(screens, 'LocationPermissionScreen'), options },
  { name: 'WifiNetworkScanScreen', component: lazyScreen(screens, 'WifiNetworkScanScreen'), options },
  {
    name: 'CyberAttackDetailsScreen',
    component: lazyScreen(screens, 'CyberAttackDetailsScreen'),
    options: { title: title('Types of cyber attacks') },
  },
  {
    name: 'TrustedNetworksScreen',
    component: lazyScreen(screens, 'TrustedNetworksScreen'),
    options: { title: title('Trusted Networks') },
  },
];
