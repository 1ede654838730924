import { findFocusedRoute, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { pathOf } from './linkTable';

/**
 * What the browser's address shows. Screens that a link can open show that link; every other one shows none, since
 * parameters can hold codes and passwords. Incoming links are opened by `openIncomingLinks`.
 */
export const linkingOptions: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  getStateFromPath: () => undefined,
  getPathFromState: (state) => `/${pathOf(findFocusedRoute(state)?.name ?? '') ?? ''}`,
};
