import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';

/** For a screen whose own ground lies behind the phone's clock. */
export const noHeader: NativeStackNavigationOptions = {
  headerShown: false,
  statusBarStyle: isDarkThemeEnable() ? 'light' : 'dark',
};
