/*
 * Keeps in the Redux store which navigator the app shows and where that one opens. Each action
 * replaces the whole state through a reducer made by `show`. `firstScreenShown` polls the result:
 * it waits while the navigator is 'Initial', and for 'Tabs' also until the tabs are there.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RouteName } from '@/config/routes';

/** The navigators of which the app shows one at a time. */
export type NavigatorName =
  | 'Initial'
  | 'PreRegistration'
  | 'DynamicBundle'
  | 'Tabs'
  | 'DeviceCertification'
  | 'ServiceRepairDiagnostic'
  | 'TradeIn'
  | 'TradeInDeviceSummary'
  | 'TradeInOffer'
  | 'WifiScan'
  | 'Sundrel';

interface Start {
  /** Opened first inside the navigator; for "Tabs", the tab. */
  initialRoute?: RouteName;
  /** Their shape belongs to the navigator. */
  initialParams?: object;
}

export interface NavigationState extends Start {
  navigator: NavigatorName;
}

const initialState: NavigationState = { navigator: 'Initial' };

/**
 * The former state is ignored, so a route or parameters that the payload leaves out become
 * undefined instead of staying from the navigator before.
 */
const show =
  (navigator: NavigatorName) =>
  (_: NavigationState, { payload }: PayloadAction<Start>): NavigationState => ({
    navigator,
    initialRoute: payload.initialRoute,
    initialParams: payload.initialParams,
  });

export const navigationSlice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    initial: show('Initial'),
    preRegistration: show('PreRegistration'),
    dynamicBundle: show('DynamicBundle'),
    tabs: show('Tabs'),
    deviceCertification: show('DeviceCertification'),
    serviceRepairDiagnostic: show('ServiceRepairDiagnostic'),
    tradeIn: show('TradeIn'),
    tradeInDeviceSummary: show('TradeInDeviceSummary'),
    tradeInOffer: show('TradeInOffer'),
    wifiScan: show('WifiScan'),
    sundrel: show('Sundrel'),
  },
});

export const navigationActions = navigationSlice.actions;
