import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** For screens that can't be left backwards. Browsers draw their own button, which only `headerLeft` replaces. */
export const noBackButton: NativeStackNavigationOptions = {
  headerBackVisible: false,
  headerLeft: () => null,
};
