/*
 * Runs a made screen inside a real stack navigator, so that focus, leaving and coming back happen
 * as they do in the app. The tests look at which text a finished or failed action leaves under the
 * fields, and at when the form takes another press.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from '@/services/navigation/navigationRef';
import { skipAnimations } from '@/testing/skipAnimations';
import { makeFormScreen } from './makeFormScreen';

const Stack = createNativeStackNavigator();
const onContinue = jest.fn();
const connectionText = 'An error occurred, please check your connection and try again';

const Screen = makeFormScreen({
  title: 'Title',
  // Also shows that a prompt may be worked out from the route.
  prompt: (_, route) => `Opened as ${route.name}`,
  inputs: [],
  onContinue,
  secondaryButton: { title: 'Other', onPress: () => Promise.reject(new Error('Invalid line number')) },
});

beforeAll(skipAnimations);

beforeEach(async () => {
  // A reset also drops the implementation that a test has given the mock, where merely clearing it
  // would carry that over to the next test.
  onContinue.mockReset();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="PhoneNumberRegistration" component={Screen as never} />
        <Stack.Screen name="WelcomeScreen">{() => <Text>Next</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

/**
 * The form stays mounted beneath the next screen. Hidden elements are included so that its button
 * can still be found and pressed there.
 */
const submit = () => fireEvent.press(screen.getByTestId('continue-btn', { includeHiddenElements: true }));

// The second press in each case shows that neither a text nor a failure locks the form.
test.each([
  ['the text that the action answers with', async () => 'Not today', 'Not today'],
  ['a lost connection', () => Promise.reject(new Error('Network request failed')), connectionText],
  [
    'a refused phone number',
    () => Promise.reject(new Error('Invalid line number')),
    'Please enter the phone number in a valid format.',
  ],
])('shows %s and can be sent again', async (_, action, text) => {
  onContinue.mockImplementation(action);
  await submit();
  expect(screen.getByText(text)).toBeOnTheScreen();
  await submit();
  expect(onContinue).toHaveBeenCalledTimes(2);
});

// The action fails with the very message that the continue button would explain as a bad phone
// number; here the general text is expected.
test('a failed second action says so, whatever its reason', async () => {
  await fireEvent.press(screen.getByText('Other'));
  expect(screen.getByText(connectionText)).toBeOnTheScreen();
});

// The second press comes while the next screen is in front and is ignored, so the count stays at
// 1. Going back unlocks the form, and the third press makes it 2.
test('a form that has led on takes no press until the user is back', async () => {
  onContinue.mockImplementation(async () => navigationRef.navigate('WelcomeScreen'));
  await submit();
  await submit();
  expect(onContinue).toHaveBeenCalledTimes(1);
  await act(async () => navigationRef.goBack());
  await submit();
  expect(onContinue).toHaveBeenCalledTimes(2);
});
