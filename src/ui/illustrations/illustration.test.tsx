/*
 * Checks `Illustration` from both sides: drawings that load fill their room, and one that fails
 * leaves it empty but at full size.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import type { IllustrationName } from '@/config/illustrationNames';
import { Illustration } from './Illustration';
import { homeLogos } from './logos/homeLogos';
import { mobileLogos } from './logos/mobileLogos';
import { scenes } from './scenes/scenes';

const room = { width: 40, height: 30 };
const names = Object.keys({ ...scenes, ...homeLogos, ...mobileLogos }) as IllustrationName[];

test('every picture draws itself once it is loaded', async () => {
  await render(
    <View>
      {names.map((name) => (
        <Illustration key={name} name={name} {...room} />
      ))}
    </View>,
  );
  // Counts what each room holds: 0 while its drawing loads, 1 once it is there.
  const rooms = () =>
    screen.root?.children.map((child) => typeof child !== 'string' && child.children.length);
  await waitFor(() => expect(rooms()).toEqual(names.map(() => 1)));
});

// Jest hoists this mock, but the factory throws only when the module is first required, which
// `drawings.ts` does for `secureBackup` alone.
jest.mock('./SecureBackup', () => {
  throw new Error('offline');
});

test('a picture that cannot be loaded leaves its room empty', async () => {
  await render(<Illustration name="secureBackup" {...room} />);
  // Lets the failed import settle before the checks.
  await act(async () => undefined);
  expect(screen.root).toHaveStyle(room);
  expect(screen.root?.children).toEqual([]);
});
