import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { skipAnimations } from '@/testing/skipAnimations';
import { DropDownField } from './DropDownField';

const onValueChange = jest.fn();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

const field = (props: Partial<Parameters<typeof DropDownField>[0]> = {}) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <DropDownField
      accessible
      title="Brand"
      hint="Choose one"
      menuList={['Orbelin', 'Nortelia']}
      onValueChange={onValueChange}
      {...props}
    />
  </SafeAreaProvider>
);

beforeEach(skipAnimations);

async function pick(entry: string) {
  await fireEvent.press(screen.getByRole('button', { name: 'Brand' }));
  await fireEvent.press(screen.getByText(entry));
}

test('keeps a choice until it is told to forget it', async () => {
  await render(field());
  await pick('Nortelia');
  expect(onValueChange).toHaveBeenCalledWith('Nortelia');
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Nortelia');
  await screen.rerender(field({ reset: true }));
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Choose one');
});

test('shows the caller’s value whatever the user picks', async () => {
  await render(field({ prefilledValue: 'Orbelin' }));
  await pick('Nortelia');
  expect(onValueChange).toHaveBeenLastCalledWith('Nortelia');
  expect(screen.getByRole('button', { name: 'Brand' })).toHaveTextContent('Orbelin');
});
