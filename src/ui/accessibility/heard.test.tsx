/*
 * Checks on a simulated iPhone and Android phone what the screen reader gets: messages from the
 * announced text, and the role that a menu entry is given. The phone is set to its system before
 * each render, since both results depend on it.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { Announced } from './Announced';
import { Touchable } from './Touchable';

test.each([
  ['ios', ['Wrong code.', 'Code expired.']],
  // It watches the text itself.
  ['android', []],
] as const)('on %s a message is said as it appears and as it changes, and once only', async (os, said) => {
  phone.reset(os);
  const error = (text?: string) => <Announced as={Text}>{text}</Announced>;
  await render(error());
  expect(screen.toJSON()).toBeNull();
  // The repeated text must add nothing: three renders give two announcements on iOS.
  for (const text of ['Wrong code.', 'Wrong code.', 'Code expired.']) await screen.rerender(error(text));
  expect(phone.received.announcements).toEqual(said);
  expect(screen.getByText('Code expired.').props.accessibilityLiveRegion).toBe('polite');
});

test.each([
  ['ios', 'button'],
  ['android', 'menuitem'],
] as const)('%s reads an entry of a menu as a control', async (os, role) => {
  phone.reset(os);
  await render(
    <Touchable accessibilityRole="menuitem">
      <Text>Rename</Text>
    </Touchable>,
  );
  screen.getByRole(role, { name: 'Rename' });
});
