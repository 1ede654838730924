import { localize } from '@/localization/localize';
import { backButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
const noSettingsButton = { headerRight: () => null };

/** For the stack in which a phone takes the screen tests. */
export const ScreenTestResultStack: RouteGroup = [
  {
    name: 'HardwareTestResultScreen',
    component: lazyScreen(() => import('./screenTest/HardwareTestResultScreen'), 'HardwareTestResultScreen'),
    options: { title: title('Screen Test Results'), ...noSettingsButton },
  },
];

/** It stands beside the dashboard, which offers it too. */
export const RepairOptionsStack: RouteGroup = [
  {
    name: 'RepairOptionsScreen',
    component: lazyScreen(
      () => import('./screenTest/repairOptions/RepairOptionsScreen'),
      'RepairOptionsScreen',
    ),
    options: { title: title('Repair Options'), ...backButton, ...noSettingsButton },
  },
];
