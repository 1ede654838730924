import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { isDarkThemeEnable } from '@/ui/theme/isDarkThemeEnable';

const title = localize('TITLE');

export const toolsTitle = whiteLabelConfiguration.isEnrolledBenefitsEnabled
  ? title('Extras')
  : title('Tools');

export const ExtrasStack: RouteGroup = [
  {
    name: 'ExtraScreen',
    component: lazyScreen(() => import('./hub/ExtraScreen'), 'ExtraScreen'),
    options: {
      title: toolsTitle,
      headerBackTitle: localize('BUTTON')('Back'),
    },
  },
  {
    name: 'SpeedTestScreen',
    component: lazyScreen(() => import('./speedCheck/SpeedTestScreen'), 'SpeedTestScreen'),
    options: { title: title('Speed Check') },
  },
  {
    name: 'ProtectionReportScreen',
    component: lazyScreen(() => import('./report/ProtectionReportScreen'), 'ProtectionReportScreen'),
    options: {
      title: title('Protection Report'),
      headerShown: false,
      // Behind the phone's clock lies the primary colour, which is pale among the dark colours.
      ...(isDarkThemeEnable() && { statusBarStyle: 'dark' }),
    },
  },
];
