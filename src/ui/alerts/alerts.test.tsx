/*
 * Tests both alerts on a simulated Android phone: the modal flag that they share, announcements,
 * what the screen reader can reach, the back button and the typed confirmation. The clock is a
 * fake one, so an alert finishes coming or going only when a test calls `settle`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { AccessibleView } from '../accessibility/AccessibleView';
import { ModalProvider, useModalContext } from '../modal/ModalContext';
import { ThemeProvider } from '../theme/ThemeProvider';
import { Alert } from './Alert';
import { ConfirmationAlert } from './ConfirmationAlert';

/**
 * Turns the provider's modal state into text that the tests can read.
 */
const Flag = () => <Text testID="flag">{useModalContext().isModalOpen ? 'open' : 'closed'}</Text>;
/**
 * An open alert hides what lies under it from ordinary queries, this text included.
 */
const flag = () => screen.getByTestId('flag', { includeHiddenElements: true }).children[0];

/**
 * Only records the calls. The `isVisible` that a test passed stays as it was, which shows what an
 * alert does by itself.
 */
const setIsVisible = jest.fn();
/**
 * Draws one alert for each argument, with its position as key: `screenWith(true, false)` has Alert
 * 0 open and Alert 1 hidden, and a shorter list unmounts those at the end.
 */
const screenWith = (...alerts: boolean[]) => (
  <ModalProvider>
    <Flag />
    {alerts.map((isVisible, index) => (
      <Alert key={String(index)} title={`Alert ${index}`} isVisible={isVisible} setIsVisible={setIsVisible} />
    ))}
  </ModalProvider>
);

beforeEach(() => {
  phone.reset('android');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** Lets an alert come or go: until then it takes no taps. */
const settle = () => act(async () => jest.advanceTimersByTime(300));

test('an alert that goes away while it is open takes the modal flag back', async () => {
  await render(screenWith(true));
  expect(flag()).toBe('open');
  // The alert is unmounted without ever being told to hide, so its flag has to be given back on
  // unmounting.
  await screen.rerender(screenWith());
  expect(flag()).toBe('closed');
});

test('an alert that is mounted hidden leaves the flag of another one alone', async () => {
  await render(screenWith(true));
  // If a hidden alert reported "closed" as it mounted, it would wipe out the flag of the open one.
  await screen.rerender(screenWith(true, false));
  expect(flag()).toBe('open');
});

test('an alert is announced when it opens, not when it is there from the start', async () => {
  await render(screenWith(true, false));
  expect(phone.received.announcements).toEqual([]);
  await screen.rerender(screenWith(true, true));
  // Draws the same state again, which must not repeat the announcement.
  await screen.rerender(screenWith(true, true));
  expect(phone.received.announcements).toEqual(['Alert. Alert 1']);
});

test('while an alert is open, a phone’s screen reader reaches nothing under it', async () => {
  const app = (isVisible: boolean) => (
    <ThemeProvider>
      <AccessibleView>
        <Text>Plan</Text>
        <Alert title="Sure?" isVisible={isVisible} setIsVisible={setIsVisible} />
      </AccessibleView>
    </ThemeProvider>
  );
  await render(app(true));
  screen.getByText('Sure?');
  expect(screen.queryByText('Plan')).toBeNull();
  await screen.rerender(app(false));
  screen.getByText('Plan');
});

test('only the exit button asks to close an alert; the back button goes on to the screen', async () => {
  await render(screenWith(true));
  // `false` means that nobody took the press.
  expect(phone.pressBack()).toBe(false);
  expect(setIsVisible).not.toHaveBeenCalled();
  await settle();
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(setIsVisible).toHaveBeenCalledWith(false);
  // The caller still says visible, so the flag can only have closed through the alert's own state.
  expect(flag()).toBe('closed');
});

test('something is removed only once its current name has been typed', async () => {
  const onCancel = jest.fn();
  const onConfirm = jest.fn();
  const dialog = (name: string, isVisible = true) => (
    <ConfirmationAlert
      isVisible={isVisible}
      title="Remove?"
      message="Type the name."
      checkValue={name}
      onCancel={onCancel}
      onConfirm={onConfirm}
    />
  );
  const remove = () => fireEvent.press(screen.getByText('Remove'));
  await render(dialog('Kitchen'));
  await settle();
  await remove();
  await fireEvent.changeText(screen.getByLabelText('Type the name.'), 'Kitchen');
  // The typed "Kitchen" stays in the field while the wanted name changes, so the next press must
  // do nothing.
  await screen.rerender(dialog('Garage'));
  await remove();
  expect(onConfirm).not.toHaveBeenCalled();
  await screen.rerender(dialog('Kitchen'));
  await remove();
  expect(onConfirm).toHaveBeenCalledTimes(1);

  // Closing and opening again must empty the field; if "Kitchen" were still there, the last press
  // would confirm a second time.
  await screen.rerender(dialog('Kitchen', false));
  await settle();
  await screen.rerender(dialog('Kitchen'));
  await settle();
  await remove();
  expect(onConfirm).toHaveBeenCalledTimes(1);

  // Unlike the other alert, this one takes the back button, as a cancel.
  expect(phone.pressBack()).toBe(true);
  expect(onCancel).toHaveBeenCalledTimes(1);
});
