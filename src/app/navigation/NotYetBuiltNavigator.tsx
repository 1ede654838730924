import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NotYetBuilt } from '@/ui/navigation/NotYetBuiltScreen';

const Stack = createNativeStackNavigator();

/** Stands in for a whole navigator that the app doesn't have yet. */
export function NotYetBuiltNavigator({ name }: { name: string }) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={name}>{() => <NotYetBuilt name={name} />}</Stack.Screen>
    </Stack.Navigator>
  );
}
