/*
 * Presses the search bar twice, first with no measurement reported and then with one, to show that
 * the analytics event doesn't wait for it but the navigation does.
 */
import { View } from 'react-native';
import { currentRoute, draw, press, screen, tracked } from '@/testing/app';
import { ContentSearchBar } from './ContentSearchBar';

test('a tap is counted at once, and opens the search where the bar was measured, without a prompt', async () => {
  const measure = jest.spyOn(
    (View as unknown as { prototype: { measureInWindow(): void } }).prototype,
    'measureInWindow',
  ) as jest.Mock;
  const device = { brand: 'Aurel', model: 'Vista 55' };
  const style = { margin: 8 };
  await draw(<ContentSearchBar style={style} searchPrompt="Ask" from="Device tab screen" device={device} />);

  await press(screen.getByRole('search'));
  expect(tracked('Content search tapped')).toMatchObject([{ extras: { From: 'Device tab screen' } }]);
  // The position hasn't been reported yet, so no screen has opened.
  expect(currentRoute()?.name).toBe('Drawn');

  // Of x, y, width and height, the 300 is y, which becomes startingY.
  measure.mockImplementation((report) => report(0, 300, 390, 49));
  await press(screen.getByRole('search'));
  expect(currentRoute()?.params).toMatchObject({
    screen: 'FullScreenContentSearchBarScreen',
    params: { startingY: 300, searchPrompt: '', device, searchBarStyle: style },
  });
});
