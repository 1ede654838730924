import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The enrolment's last step, which the developer menu shows too. */
export const NameYourDeviceStack: RouteGroup = [
  {
    name: 'NameYourDeviceScreen',
    component: lazyScreen(() => import('./enrolment/nickname/NameYourDeviceScreen'), 'NameYourDeviceScreen'),
    options: { title: 'Phone Nickname', headerRight: () => null },
  },
];
