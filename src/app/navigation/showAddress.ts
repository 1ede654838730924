import { showAppAddress } from '@/platform/appAddress';
import { navigationRef } from '@/services/navigation/navigationRef';
import { pathOf } from './linkTable';

/**
 * Screens that a link can open show that link; every other one shows none, since parameters can hold codes and
 * passwords.
 */
export const showAddress = (): void =>
  showAppAddress(`/${pathOf(navigationRef.getCurrentRoute()?.name ?? '') ?? ''}`);
