// Never run: the type check fails when one of these mistakes is let through.
import type { ComponentType } from 'react';
import type { ScreenProps } from '@/config/routes';
import { navigate } from '@/services/navigation/navigationRef';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { lazyScreen } from './lazyScreen';
import type { RouteGroup } from './routeGroup';

declare const navigation: AppNavigation;
declare const load: () => Promise<{ ClaimsScreen: ComponentType<ScreenProps<'ClaimsScreen'>> }>;

navigate('ClaimsScreen', { uri: 'https://example.com' });
// @ts-expect-error the screen needs its page
navigate('ClaimsScreen');
// @ts-expect-error the screen needs its page
navigation.navigate('ClaimsScreen');
// @ts-expect-error the screen needs its page
navigation.replace('ClaimsScreen');

navigation.navigate('SettingsStackNavigator', { screen: 'Settings', params: { action: 'openEConsent' } });
// @ts-expect-error a misspelt parameter
navigation.navigate('SettingsStackNavigator', { screen: 'Settings', params: { acton: 'openEConsent' } });
// @ts-expect-error the nested screen needs its page
navigation.navigate('DeviceStackNavigator', { screen: 'ClaimsScreen' });

[{ name: 'ClaimsScreen', component: lazyScreen(load, 'ClaimsScreen') }] satisfies RouteGroup;
// @ts-expect-error another route's screen
[{ name: 'Settings', component: lazyScreen(load, 'ClaimsScreen') }] satisfies RouteGroup;
