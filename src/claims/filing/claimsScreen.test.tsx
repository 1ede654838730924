import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { ClaimsScreen } from './ClaimsScreen';

jest.mock('@/services/features/features', () => ({ useFeatures: () => ({ claimFilingFeature: null }) }));
jest.mock('@/ui/loading/LoadingSpinner', () => ({ LoadingSpinner: () => null }));

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Nothing = () => null;

const FirstTab = () => (
  <Stack.Navigator>
    <Stack.Screen name="DashboardScreen" component={Nothing} />
    <Stack.Screen name="ClaimsScreen" component={ClaimsScreen as never} />
  </Stack.Navigator>
);

const route = () => navigationRef.getCurrentRoute()?.name;
const press = (tab: string) => fireEvent.press(screen.getByRole('button', { name: new RegExp(tab) }));

test('a claim survives another tab, and a press on its own tab asks before it ends', async () => {
  phone.reset();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Tabs.Navigator screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="First" component={FirstTab} />
        <Tabs.Screen name="Second" component={Nothing} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('ClaimsScreen', { uri: 'https://claims.example/file' }));
  await press('Second');
  await press('First');
  expect(phone.showing).toBeUndefined();
  expect(route()).toBe('ClaimsScreen');

  await press('First');
  expect(phone.showing).toMatchObject({ title: 'Are you sure you want to quit?' });
  await act(async () => phone.press('Quit'));
  await waitFor(() => expect(route()).toBe('DashboardScreen'));
});
