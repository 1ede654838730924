import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

export const tabBarOptions = {
  tabBarHideOnKeyboard: false,
  tabBarStyle: {
    borderTopWidth: 0,
    elevation: 15,
    shadowColor: 'grey',
    shadowOpacity: 0.8,
    shadowRadius: 3,
    shadowOffset: { width: 0, height: 3 },
  },
} as const satisfies BottomTabNavigationOptions;
