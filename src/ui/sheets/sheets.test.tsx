/*
 * Drives both kinds of sheet through opening and closing on fake timers, and checks what they
 * report and what stays drawn meanwhile. A rerender plays the owner changing the visibility, and
 * `settle` then lets the slide run out. A check placed between the two therefore sees the sheet in
 * mid-slide.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { BottomSheet } from './BottomSheet';
import { BottomSheetWrapper } from './BottomSheetWrapper';

beforeEach(() => {
  phone.reset('android');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The draggable sheet slides for 250 ms, so 1000 ms takes it past its end; `act` applies the state
 * that the end of the slide sets.
 */
const settle = () => act(async () => jest.advanceTimersByTime(1000));

test('a draggable sheet tells once that it has closed, whatever closed it', async () => {
  const onDismiss = jest.fn();
  const sheet = (isVisible: boolean, enablePanDownToClose = true) => (
    <BottomSheetWrapper
      isVisible={isVisible}
      onDismiss={onDismiss}
      enablePanDownToClose={enablePanDownToClose}
    >
      <Text>Content</Text>
    </BottomSheetWrapper>
  );
  await render(sheet(false), { wrapper: SafeAreaProviderCompat });
  await settle();
  expect(screen.queryByText('Content')).toBeNull();

  await screen.rerender(sheet(true));
  await settle();
  await fireEvent.press(screen.getByLabelText('Dismiss'));
  await settle();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  // The owner catches up after the sheet has closed itself. Nothing is drawn any more, so
  // `moveToRest` returns early and doesn't report a second time.
  await screen.rerender(sheet(false));
  await settle();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  await screen.rerender(sheet(true, false));
  await settle();
  // A sheet that can't be closed by hand gives `useDismissByBack` no handler, so the press is left
  // unhandled. Its owner can still lower it, which counts as a closing below.
  expect(phone.pressBack()).toBe(false);
  await screen.rerender(sheet(false, false));
  await settle();
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('a draggable sheet slides away with what it was about', async () => {
  const sheet = (isVisible: boolean, text: string) => (
    <BottomSheetWrapper isVisible={isVisible}>
      <Text>{text}</Text>
    </BottomSheetWrapper>
  );
  await render(sheet(true, 'Add'), { wrapper: SafeAreaProviderCompat });
  await settle();
  await screen.rerender(sheet(false, 'Edit'));
  // The children already say "Edit", but `Content` skips rendering while `isOpen` is false and
  // keeps "Add".
  expect(screen.getByText('Add', { includeHiddenElements: true })).toBeOnTheScreen();
  await settle();
  await screen.rerender(sheet(true, 'Edit'));
  expect(screen.getByText('Edit', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('the window of a sheet stays open while it slides away, and when it is shown again meanwhile', async () => {
  const sheet = (isVisible: boolean) => (
    <BottomSheet isVisible={isVisible}>
      <Text>Content</Text>
    </BottomSheet>
  );
  const isOpen = () => screen.queryByText('Content', { includeHiddenElements: true }) !== null;
  await render(sheet(true));
  await settle();
  await screen.rerender(sheet(false));
  expect(isOpen()).toBe(true);
  await screen.rerender(sheet(true));
  // Waits beyond the end of the slide that was interrupted, since that end must not close the
  // window any more.
  await settle();
  expect(isOpen()).toBe(true);
  await screen.rerender(sheet(false));
  await settle();
  expect(isOpen()).toBe(false);
});
