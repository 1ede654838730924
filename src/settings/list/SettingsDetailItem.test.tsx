/*
 * Checks that a row without onPress isn't a button. getByRole throws on more than one match, so
 * finding "Account" also proves that "Version" has no such role.
 */
import { render, screen } from '@testing-library/react-native';
import { SettingsDetailItem } from './SettingsDetailItem';

test('only a row that leads somewhere is announced as a button', async () => {
  await render(
    <>
      <SettingsDetailItem title="Version" description="1.0" />
      <SettingsDetailItem title="Account" onPress={jest.fn()} />
    </>,
  );
  expect(screen.getByText('Version')).toBeOnTheScreen();
  expect(screen.getByRole('button')).toHaveTextContent('Account');
});
