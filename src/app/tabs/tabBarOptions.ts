import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

export const tabBarOptions = {
  tabBarHideOnKeyboard: false,
  // The font's own line is too low for its descenders, which a label of one line cuts.
  tabBarLabelStyle: { lineHeight: 14 },
  tabBarStyle: {
    borderTopWidth: 0,
    elevation: 15,
    shadowColor: 'grey',
    shadowOpacity: 0.8,
    shadowRadius: 3,
    shadowOffset: { width: 0, height: 3 },
  },
} as const satisfies BottomTabNavigationOptions;
