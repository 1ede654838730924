import { draw, press, screen } from '@/testing/app';
import { AccentButton, BasicButton, TabButton } from './buttons';

test.each([BasicButton, AccentButton, TabButton])(
  'a button of the kit takes a press unless it is disabled (%#)',
  async (Button) => {
    const onPress = jest.fn();
    await draw(
      <>
        <Button testID="on" onPress={onPress} />
        <Button testID="off" onPress={onPress} disabled />
      </>,
    );
    await press('on');
    await press('off');
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);

test.each([
  [false, '#E37500'],
  [true, 'rgba(227, 117, 0, 0.6)'],
])('an accent button with disabled %p is filled with %s', async (disabled, backgroundColor) => {
  await draw(<AccentButton disabled={disabled} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
});
