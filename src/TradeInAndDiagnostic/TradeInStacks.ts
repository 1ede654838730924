/*
 * Defines the trade-in routes in three groups: up to the assessment, the device summary, and from
 * the offer to its end. Each export is a function made by `withParams`, which a navigator calls
 * with optional initial parameters to get its routes. Some titles depend on the kind of device and
 * are read from the route's parameters when the screen is shown; the texts themselves are looked
 * up once at module load.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { oneWay } from './parts/oneWay';
import { presenter } from './tradeIn/completed/completedTexts';

const title = localize('TITLE');

/** The parameters with which routes open, by route name. */
type InitialParams = Partial<RouteParams>;

/**
 * Returns a function that copies each route and gives it the parameters stored under its name.
 * Called with an entry for `EstimatedValueScreen` only, it leaves `initialParams` undefined on the
 * other routes, and with no argument on all of them. It would also replace parameters written in
 * the group itself, so they belong in the call. The cast vouches that name and parameters fit
 * together, which the compiler doesn't check here.
 */
const withParams = (group: RouteGroup) => (initialParams?: InitialParams) =>
  group.map((route) => ({ ...route, initialParams: initialParams?.[route.name] })) as RouteGroup;

/**
 * Needs an entry for each kind that can reach the screen; a kind without one would give an
 * undefined title.
 */
const identificationTitles = {
  [DeviceType.Phone]: title('IMEI'),
  [DeviceType.Tablet]: title('Identify Your Tablet'),
  [DeviceType.Watch]: title('Identify Your Device'),
};

/**
 * A watch gets this title both for the reset and in place of the one about Find My.
 */
const unpair = title('Unpair Your Smartwatch');

const resetTitles = {
  [DeviceType.Phone]: title('Reset Your Phone'),
  [DeviceType.Tablet]: title('Reset Your Tablet'),
  [DeviceType.Watch]: unpair,
};

/** From the kind of device to its assessment. */
export const TradeInScreens = withParams([
  {
    name: 'ImeiSerialCollectionScreen',
    component: lazyScreen(
      () => import('./tradeIn/identification/ImeiSerialCollectionScreen'),
      'ImeiSerialCollectionScreen',
    ),
    // The device type has no fallback here, so whoever opens the screen must pass it.
    options: ({ route }) => ({ title: identificationTitles[route.params.deviceType] }),
  },
  {
    name: 'EstimatedValueScreen',
    component: lazyScreen(() => import('./tradeIn/estimate/EstimatedValueScreen'), 'EstimatedValueScreen'),
    options: { title: title('Estimated Value') },
  },
  {
    name: 'GettingStartedScreen',
    component: lazyScreen(() => import('./tradeIn/deviceType/GettingStartedScreen'), 'GettingStartedScreen'),
    options: { title: title('Getting Started') },
  },
  {
    name: 'DeviceAssessmentScreen',
    component: lazyScreen(
      () => import('./tradeIn/assessment/DeviceAssessmentScreen'),
      'DeviceAssessmentScreen',
    ),
    options: { title: title('Device Assessment') },
  },
  {
    name: 'MakeAndModelSelectionScreen',
    component: lazyScreen(
      () => import('./tradeIn/makeAndModel/MakeAndModelSelectionScreen'),
      'MakeAndModelSelectionScreen',
    ),
    options: { title: title('Device Trade-In') },
  },
]);

/**
 * A group by itself, so its parameters go into a separate call from those of the other two.
 */
export const TradeInDeviceSummaryScreens = withParams([
  {
    name: 'DeviceSummaryScreen',
    component: lazyScreen(() => import('./tradeIn/summary/DeviceSummaryScreen'), 'DeviceSummaryScreen'),
    options: { title: title('Device Summary') },
  },
]);

/** From the offer to its end. */
export const TradeInOfferScreens = withParams([
  {
    name: 'ResetDeviceScreen',
    component: lazyScreen(() => import('./tradeIn/reset/ResetDeviceScreen'), 'ResetDeviceScreen'),
    // Without a device type the title is that for a phone, 'Reset Your Phone'. The parameters
    // object itself must still be there.
    options: ({ route }) => ({ title: resetTitles[route.params.deviceType ?? DeviceType.Phone] }),
  },
  {
    name: 'DeclineOfferScreen',
    component: lazyScreen(() => import('./tradeIn/decline/DeclineOfferScreen'), 'DeclineOfferScreen'),
    options: { title: title('Decline Offer') },
  },
  {
    name: 'ReturnMethodScreen',
    component: lazyScreen(() => import('./tradeIn/returnMethod/ReturnMethodScreen'), 'ReturnMethodScreen'),
    options: { title: title('Return Method') },
  },
  {
    name: 'FinalTradeInValueScreen',
    component: lazyScreen(
      () => import('./tradeIn/finalValue/FinalTradeInValueScreen'),
      'FinalTradeInValueScreen',
    ),
    options: { title: title('Final Trade-In Value') },
  },
  {
    name: 'TradeInCompletedScreen',
    component: lazyScreen(
      () => import('./tradeIn/completed/TradeInCompletedScreen'),
      'TradeInCompletedScreen',
    ),
    options: { title: presenter.screenTitleText, ...oneWay },
  },
  {
    name: 'TurnOffFindMyiOSDeviceScreen',
    component: lazyScreen(
      () => import('./tradeIn/findMy/TurnOffFindMyiOSDeviceScreen'),
      'TurnOffFindMyiOSDeviceScreen',
    ),
    // Only a watch is told to unpair. A phone, a tablet or a missing type gets the title about
    // Find My.
    options: ({ route }) => ({
      title: route.params.deviceType === DeviceType.Watch ? unpair : title('Turn Off ‘Find My’'),
    }),
  },
]);
