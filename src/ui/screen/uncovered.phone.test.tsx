import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Platform } from 'react-native';
import { Uncovered } from './Uncovered';

jest.mock('../modal/insets', () => ({ insets: { bottom: 48 } }));

const keyboard = { endCoordinates: { screenY: Dimensions.get('window').height - 300 } };

test.each([
  { tabBar: undefined, atRest: 48, onAndroid: 300 },
  { tabBar: 104, atRest: 0, onAndroid: 196 },
])('a page ends above what covers it (tab bar: $tabBar)', async ({ tabBar, atRest, onAndroid }) => {
  await render(
    <BottomTabBarHeightContext value={tabBar}>
      <Uncovered testID="page" />
    </BottomTabBarHeightContext>,
  );
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: atRest });

  await act(() => {
    for (const event of ['keyboardWillShow', 'keyboardDidShow']) DeviceEventEmitter.emit(event, keyboard);
  });
  expect(screen.getByTestId('page')).toHaveStyle({
    paddingBottom: Platform.OS === 'android' ? onAndroid : atRest,
  });
});
