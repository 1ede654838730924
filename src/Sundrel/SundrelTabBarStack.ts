import { isSundrelEnabled } from '@/config/buildSwitches';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The tabs fetch the scripts of their routes ahead of time, so a build without the programme mounts none. */
const ifEnabled = (group: RouteGroup): RouteGroup => (isSundrelEnabled ? group : []);

const tabbedScreenOptions = { title: 'Sundrel', headerRight: () => null };

/** The saved selection, for the dashboard's stack. */
export const SundrelTabBarStack = ifEnabled([
  {
    name: 'ReviewSelections',
    component: lazyScreen(() => import('./review/ReviewSelectionsScreen'), 'ReviewSelectionsScreen'),
    options: tabbedScreenOptions,
    initialParams: { canModifySelections: false },
  },
]);

/** For the stack around the tabs. */
export const SundrelModifyServicesScreen = ifEnabled([
  {
    name: 'PickYourServices',
    component: lazyScreen(() => import('./SundrelNavigators'), 'SundrelModifyServicesNavigator'),
    options: { headerShown: false },
  },
]);
