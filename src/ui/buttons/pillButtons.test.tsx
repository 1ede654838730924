/*
 * Checks the pill buttons through what a user or a screen reader gets from them: role, name, busy
 * state, announcements and colours. Announcements are read from the shared `phone`, which is reset
 * before each test so that the lists start empty. The colour cases are rows of a table, each with
 * an element and the fill and border it must have.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { ThemeProvider } from '../theme/ThemeProvider';
import { themes } from '../theme/themes';
import { DarkButton, LightBorderedButton, LightButton } from './PillButtons';

beforeEach(() => phone.reset());

/**
 * Searches again at each call, so it gives the button of the latest render.
 */
const button = () => screen.getByRole('button');

test('a loading button keeps its name, takes no presses and says so once for each start', async () => {
  const onPress = jest.fn();
  const saving = (isLoading: boolean) => <DarkButton title="Save" onPress={onPress} isLoading={isLoading} />;
  await render(saving(true));
  // The visible title is gone while loading, so the name checked next can't come from that text.
  expect(screen.queryByText('Save')).toBeNull();
  expect(button()).toHaveAccessibleName('Save');
  expect(button()).toBeBusy();
  await fireEvent.press(button());
  expect(onPress).not.toHaveBeenCalled();

  // A repeated render with the same value must add no announcement. Only going to false and back
  // to true starts a new loading, which makes the second 'Loading' below.
  await screen.rerender(saving(true));
  await screen.rerender(saving(false));
  expect(phone.received.announcements).toEqual(['Loading']);
  await fireEvent.press(screen.getByText('Save'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await screen.rerender(saving(true));
  expect(phone.received.announcements).toEqual(['Loading', 'Loading']);
});

/**
 * The table's buttons are rendered without a `ThemeProvider`, so these expectations count on the
 * home theme being the one used then.
 */
const { primary, white, disabledGrey, disabledSubmitButton } = themes.home.colors;

// A disabled outlined button stays transparent unless it is a submit button, which gets a fill. In
// the row with a caller's style, the red must lose to the theme's white.
test.each([
  ['filled', <DarkButton key="" title="Go" onPress={jest.fn()} />, primary, primary],
  ['outlined', <DarkButton key="" title="Go" secondary onPress={jest.fn()} />, 'transparent', primary],
  [
    'outlined, disabled',
    <DarkButton key="" title="Go" secondary disabled onPress={jest.fn()} />,
    'transparent',
    disabledGrey,
  ],
  [
    'outlined submit button, disabled',
    <DarkButton key="" title="Go" secondary disabled submitType onPress={jest.fn()} />,
    disabledSubmitButton,
    disabledSubmitButton,
  ],
  [
    'styled by its caller',
    <LightButton key="" title="Go" onPress={jest.fn()} style={{ backgroundColor: 'red' }} />,
    white,
    white,
  ],
  [
    'bordered, disabled',
    <LightBorderedButton key="" title="Go" disabled onPress={jest.fn()} />,
    disabledGrey,
    primary,
  ],
])('colours: %s', async (_look, drawn, backgroundColor, borderColor) => {
  await render(drawn);
  expect(button()).toHaveStyle({ backgroundColor, borderColor });
});

test('a theme with a light header draws light buttons dark', async () => {
  await render(
    <ThemeProvider theme={themes.soltavi}>
      <LightBorderedButton title="Go" onPress={jest.fn()} />
    </ThemeProvider>,
  );
  expect(button()).toHaveStyle({ backgroundColor: '#E60000' });
});
