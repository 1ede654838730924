/*
 * Builds the list of routes for certifying a device for an upgrade, from the overview to the
 * outcome. Titles and lazy components are made once, when the module loads, and each call of the
 * exported function puts the congratulations route in front of the same shared steps. Of the
 * parameters handed in, only `showCongratulationsSplash` is passed on, and it is undefined when
 * the caller gives none.
 */
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { noTitle } from '@/ui/header/noTitle';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { isVistrel } from './certification/isVistrel';
import { oneWay } from './parts/oneWay';

const title = localize('TITLE');
const programme = title('YELTO NEXT');
/**
 * Heads the overview and the iPad rejection, whereas congratulations and expiry keep the
 * programme's name in both cases.
 */
const edition = isVistrel ? title('Vistrel Diagnostics') : programme;

/**
 * Kept outside the function, so that repeated calls give the same component; React would remount a
 * screen whose component type changed.
 */
const CongratulationsScreen = lazyScreen(
  () => import('./certification/outcome/CongratulationsScreen'),
  'CongratulationsScreen',
);

/** Stands behind the screens of the hardware tests. */
const NavigationPlaceholderScreen = () => null;

/**
 * These routes take no initial parameters, so one array can serve all calls. The spread options
 * come after the title and would win over it if they held one too.
 */
const steps: RouteGroup = [
  {
    name: 'IPadRejectionScreen',
    component: lazyScreen(() => import('./certification/outcome/IPadRejectionScreen'), 'IPadRejectionScreen'),
    options: { title: edition, ...oneWay },
  },
  {
    name: 'ImeiCollectionScreen',
    component: lazyScreen(() => import('./certification/imei/ImeiCollectionScreen'), 'ImeiCollectionScreen'),
    options: { title: title('IMEI') },
  },
  {
    name: 'FindMyIPhoneScreen',
    component: lazyScreen(() => import('./certification/findMy/FindMyIPhoneScreen'), 'FindMyIPhoneScreen'),
    options: { title: title('Find My'), ...noBackButton },
  },
  {
    name: 'ResultScreen',
    component: lazyScreen(() => import('./certification/result/ResultScreen'), 'ResultScreen'),
    options: { title: title('Test Result'), ...oneWay },
  },
  {
    name: 'UpgradeOverviewScreen',
    component: lazyScreen(
      () => import('./certification/overview/UpgradeOverviewScreen'),
      'UpgradeOverviewScreen',
    ),
    options: { title: edition, ...noBackButton },
  },
  {
    name: 'ExpiryScreen',
    component: lazyScreen(() => import('./certification/outcome/ExpiryScreen'), 'ExpiryScreen'),
    options: { title: programme, ...oneWay },
  },
  {
    name: 'NavigationPlaceholderScreen',
    component: NavigationPlaceholderScreen,
    options: { ...noTitle, ...noBackButton },
  },
];

/** From the overview through the tests to the approval of an upgrade, and its expiry. */
export const DeviceCertificationStack = (
  initialParams?: Partial<Pick<RouteParams, 'CongratulationsScreen'>>,
): RouteGroup => [
  {
    name: 'CongratulationsScreen',
    component: CongratulationsScreen,
    options: { title: programme, ...oneWay },
    initialParams: {
      showCongratulationsSplash: initialParams?.CongratulationsScreen?.showCongratulationsSplash,
    },
  },
  ...steps,
];
