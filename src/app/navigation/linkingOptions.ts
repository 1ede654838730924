import { findFocusedRoute, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { showAppAddress } from '@/platform/appAddress';
import { navigationRef } from '@/services/navigation/navigationRef';
import { pathOf } from './linkTable';

/** Incoming links are opened by `openIncomingLinks`, and the browser's Back is the phone's. */
export const noLinking = { enabled: false, prefixes: [] };

const addressOf = (screen = '') => `/${pathOf(screen) ?? ''}`;

/**
 * What the browser's address and its links show. Screens that a link can open show that link; every other one shows none,
 * since parameters can hold codes and passwords.
 */
export const links: { options: LinkingOptions<ParamListBase> } = {
  options: { prefixes: [], getPathFromState: (state) => addressOf(findFocusedRoute(state)?.name) },
};

export const showAddress = (): void => showAppAddress(addressOf(navigationRef.getCurrentRoute()?.name));
