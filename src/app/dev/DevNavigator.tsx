/*
 * Builds a native stack with one route per developer screen, opening on the menu; a screen's own
 * route name wins over its key.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { Screens } from './Screens';

const Stack = createNativeStackNavigator();

const Nothing = () => <View />;
/**
 * The spread comes last so that the real screen replaces the empty one on Android; elsewhere the
 * route still exists.
 */
const routes: typeof Screens = { Android_Intents: { component: Nothing }, ...Screens };

export const DevNavigator = () => (
  <Stack.Navigator initialRouteName="Menu">
    {Object.entries(routes).map(([key, { route = key, component, title }]) => (
      <Stack.Screen key={key} name={route} component={component} options={{ title }} />
    ))}
  </Stack.Navigator>
);
