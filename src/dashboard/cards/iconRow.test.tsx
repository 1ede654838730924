/*
 * Checks when the plus sign leaves the icons' row, with 200 as the widest row that still wraps.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { IconRow } from './IconRow';

const icons = ['backup', 'antivirus', 'speed'].map((key) => ({ key, icon: <Text>{key}</Text> }));

test.each([
  { width: 216, canWrap: true, isInRow: true },
  { width: 200, canWrap: true, isInRow: false },
  { width: 180, canWrap: true, isInRow: false },
  { width: 180, canWrap: false, isInRow: true },
])('%j', async ({ width, canWrap, isInRow }) => {
  await render(<IconRow icons={icons} canWrap={canWrap} />);
  // Nothing is measured in a test, so the width is sent by hand.
  await fireEvent(screen.getByTestId('icon-row'), 'layout', { nativeEvent: { layout: { width } } });
  // Four children are three icons and the plus sign.
  expect(screen.getByTestId('icon-row').children).toHaveLength(isInRow ? 4 : 3);
  expect(screen.getByTestId('more-tools')).toBeOnTheScreen();
});
