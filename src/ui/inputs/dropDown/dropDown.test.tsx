/*
 * Checks through the rendered field which value it shows after a pick, after a reset and beside a
 * value set by the caller. Both tests go through `pick`, which works the field as a user would.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { skipAnimations } from '@/testing/skipAnimations';
import { DropDownField } from './DropDownField';

const onValueChange = jest.fn();

/**
 * Later props win, so a test names only what differs from these defaults.
 */
const field = (props: Partial<Parameters<typeof DropDownField>[0]> = {}) => (
  <DropDownField
    accessible
    title="Brand"
    hint="Choose one"
    menuList={['Orbelin', 'Nortelia']}
    onValueChange={onValueChange}
    {...props}
  />
);

beforeEach(skipAnimations);

/**
 * The entry is looked up by its text, which must be on the screen exactly once. Picking an entry
 * that the field already shows would find two.
 */
async function pick(entry: string) {
  await fireEvent.press(screen.getByRole('button', { name: 'Brand' }));
  await fireEvent.press(screen.getByText(entry));
}

test('keeps a choice until it is told to forget it', async () => {
  await render(field(), { wrapper: SafeAreaProviderCompat });
  await pick('Nortelia');
  expect(onValueChange).toHaveBeenCalledWith('Nortelia');
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Nortelia');
  // Renders the same mounted field again, so its choice is still there and `reset` turns from
  // false to true, the change that clears it.
  await screen.rerender(field({ reset: true }));
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Choose one');
});

test('shows the caller’s value whatever the user picks', async () => {
  await render(field({ prefilledValue: 'Orbelin' }), { wrapper: SafeAreaProviderCompat });
  await pick('Nortelia');
  expect(onValueChange).toHaveBeenLastCalledWith('Nortelia');
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Orbelin');
});
