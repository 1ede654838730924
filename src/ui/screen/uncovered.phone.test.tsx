/*
 * Checks the padding under a page at rest and with a keyboard 300 points high, with and without a
 * tab bar.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Uncovered } from './Uncovered';

const insets = { top: 0, right: 0, bottom: 48, left: 0 };
const keyboard = { endCoordinates: { screenY: Dimensions.get('window').height - 300 } };

// Without a tab bar, the larger of inset and keyboard counts: 48, then 300. In a tab the inset
// drops out, and the page ends 104 higher, so the keyboard covers 300 - 104 = 196.
test.each([
  { tabBar: undefined, atRest: 48, onAndroid: 300 },
  { tabBar: 104, atRest: 0, onAndroid: 196 },
])('a page ends above what covers it (tab bar: $tabBar)', async ({ tabBar, atRest, onAndroid }) => {
  await render(
    <SafeAreaInsetsContext value={insets}>
      <BottomTabBarHeightContext value={tabBar}>
        <Uncovered testID="page" />
      </BottomTabBarHeightContext>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: atRest });

  await act(() => {
    for (const event of ['keyboardWillShow', 'keyboardDidShow']) DeviceEventEmitter.emit(event, keyboard);
  });
  expect(screen.getByTestId('page')).toHaveStyle({
    paddingBottom: Platform.OS === 'android' ? onAndroid : atRest,
  });
});
