import { whitelabel } from '@/config/nativeTenantValues';
import { colorSchemeAtStart } from './colorTokens';

/** Whether dark colours show. Only one tenant follows the device's colour scheme. */
export const isDarkThemeEnable = (): boolean => whitelabel === 'qb3' && colorSchemeAtStart === 'dark';
