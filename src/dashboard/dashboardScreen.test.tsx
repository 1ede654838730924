import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { DashboardScreen } from './DashboardScreen';
import { dayTimeAt } from './greeting/greeting';
import { QuillorScreen } from './quillor/QuillorScreen';

jest.mock('@/services/features/features', () => ({ useFeatures: jest.fn() }));
jest.mock('@/services/protection/protectionInfo', () => ({ useProtectionInfo: () => null }));

test.each([
  [0, 'morning'],
  [11, 'morning'],
  [12, 'afternoon'],
  [15, 'afternoon'],
  [16, 'evening'],
  [23, 'evening'],
])('at %d o’clock it is %s', (hour, dayTime) => {
  expect(dayTimeAt(hour)).toBe(dayTime);
});

const Stack = createNativeStackNavigator();

async function openDashboard({ whitelisted = false, action }: { whitelisted?: boolean; action?: string }) {
  phone.reset();
  const registration = { registered: true, level: 'user', appInstall: {}, user: { whitelisted } };
  const store = configureStore({ reducer: () => ({ registration }) });
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen
            name="DashboardScreen"
            component={DashboardScreen as never}
            initialParams={{ action }}
          />
          <Stack.Screen name="QuillorScreen" component={QuillorScreen as never} />
          <Stack.Screen name="SettingsStackNavigator">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const offer = (trainings?: { title: string; link: string }[]) => {
  const quillorTrainingFeature: Features['quillorTrainingFeature'] = trainings ? { trainings } : null;
  jest.mocked(useFeatures).mockReturnValue({ ...noFeatures, quillorTrainingFeature });
};
const phoneTraining = { title: 'Your phone', link: 'https://training.example/phone' };
const photoTraining = { title: 'Photos', link: 'https://training.example/photos' };
const card = 'Korvel Quillor';

test('a link opens the paperless consent in the settings, each time that it is opened', async () => {
  offer();
  await openDashboard({ action: 'openEConsent' });
  const settings = { screen: 'Settings', params: { action: 'openEConsent' } };
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'SettingsStackNavigator', params: settings });

  await act(async () => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('DashboardScreen');
  await act(async () => navigate('DashboardScreen', { action: 'openEConsent' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('SettingsStackNavigator');
});

test('trainings show to invited users only, and only where there are any', async () => {
  offer([phoneTraining]);
  await openDashboard({});
  expect(screen.queryByText(card)).toBeNull();
  offer();
  await openDashboard({ whitelisted: true });
  expect(screen.queryByText(card)).toBeNull();
});

test('a single training opens in the browser at once', async () => {
  offer([phoneTraining]);
  await openDashboard({ whitelisted: true });
  await fireEvent.press(screen.getByText(card));
  expect(phone.showing).toMatchObject({ kind: 'browser', url: phoneTraining.link });
  expect(navigationRef.getCurrentRoute()?.name).toBe('DashboardScreen');
});

test('several trainings stand in a list', async () => {
  const trackEvent = jest.spyOn(analytics, 'trackEvent');
  offer([phoneTraining, photoTraining]);
  await openDashboard({ whitelisted: true });
  await fireEvent.press(screen.getByText(card));
  await fireEvent.press(screen.getByText('Photos'));
  expect(phone.showing).toMatchObject({ kind: 'browser', url: photoTraining.link });
  expect(trackEvent.mock.calls.slice(-2)).toEqual([
    [{ name: 'Quillor card tapped' }],
    [{ name: 'Quillor screen - URL tapped', extras: { url: photoTraining.link, title: 'Photos' } }],
  ]);
});
